import { getRequestListener } from '@hono/node-server';
import type { Server } from 'node:http';
import {
  createServer,
  type Connect,
  type Plugin,
  type PreviewServer,
  type RunnableDevEnvironment,
  type ViteDevServer,
} from 'vite';

type Sandbox = typeof import('./server');

/** The sandbox's code, in its latest state. It is read as soon as the server listens, so that the first page needn't wait. */
function loaderOf({ environments }: ViteDevServer, httpServer: PreviewServer['httpServer'] | ViteDevServer['httpServer']) {
  const { runner } = environments.ssr as RunnableDevEnvironment;
  const load = () => runner.import<Sandbox>('/sandbox/server.ts');
  httpServer?.once('listening', () => load().catch(() => {})); // the first request tells what is wrong
  return load;
}

/** The addresses of the outside. Everything else on this port is the program. */
const OUTSIDE = /^\/((api|cloudinary|sandbox|content)\/|phone\.js$)/;
/** The product's other web site, on the same host: the program links to it and serves none of it. */
const OTHER_SITE =
  /^(\/(de|es|fr|it|nl))?\/(manage\/profile|dashboard\/(listings|hosts)|admin|partners|about\/press|info\/contact)\//;
const isOutside = ({ url = '', method }: Connect.IncomingMessage) =>
  OUTSIDE.test(url) || OTHER_SITE.test(url) || (method === 'POST' && url === '/reset/');

/** Answers the outside's addresses in the same process, in development and in preview. */
export function sandbox(build: 'web' | 'app'): Plugin {
  const answer =
    (load: () => Promise<Sandbox>): Connect.NextHandleFunction =>
    (request, response, next) => {
      if (!isOutside(request)) return next();
      load()
        .then(({ app }) => getRequestListener(app.fetch, { overrideGlobalObjects: false })(request, response))
        .catch(next);
    };
  return {
    name: 'sandbox',
    configureServer(server) {
      server.middlewares.use(answer(loaderOf(server, server.httpServer)));
    },
    hotUpdate({ modules, server }) {
      if (this.environment.name !== 'ssr' || modules.length === 0) return; // not a file of the sandbox
      (this.environment as RunnableDevEnvironment).runner.clearCache(); // all of it anew, data too
      this.environment.moduleGraph.invalidateAll();
      server.environments.client.hot.send({ type: 'full-reload' });
      return [];
    },
    async configurePreviewServer(server) {
      const { root, resolve } = server.config;
      const loader = await createServer({
        root,
        configFile: false,
        appType: 'custom',
        logLevel: 'error',
        resolve: { tsconfigPaths: resolve.tsconfigPaths, extensions: resolve.extensions },
        server: { middlewareMode: true, ws: false, watch: null },
        optimizeDeps: { noDiscovery: true },
      });
      (server.httpServer as Server).on('close', () => void loader.close());
      server.middlewares.use(answer(loaderOf(loader, server.httpServer)));
    },
    /** The phone's shell serves this script, its bridge to the plug-ins; on this machine the sandbox does. */
    transformIndexHtml: {
      order: 'post',
      handler: () => (build === 'app' ? [{ tag: 'script', attrs: { src: '/phone.js' }, injectTo: 'body-prepend' }] : []),
    },
  };
}
