import { getRequestListener } from '@hono/node-server';
import type { Connect, Plugin, PreviewServer, ViteDevServer } from 'vite';
import { sandboxOf } from './bundle.ts';

/** The addresses of the outside. Everything else on this port is the program. */
const OUTSIDE = /^\/((api|cloudinary|sandbox|content|impersonate|invite|pdfs|v4)\/|phone\.js$)/;
/** The product's other web site, on the same host: the program links to it and serves none of it. */
const OTHER_SITE = /^(\/(de|es|fr|it|nl))?\/(manage\/profile|dashboard\/(listings|hosts)|admin|partners|about\/press)\//;
/** Where the realtime service's client opens its web socket; the development server has one of its own on this port. */
const REALTIME = /^\/app\//;
const isOutside = ({ url = '', method }: Connect.IncomingMessage) =>
  OUTSIDE.test(url) || OTHER_SITE.test(url) || (method === 'POST' && url === '/reset/');

/** Answers the outside's addresses in this process. */
function serve({ config, httpServer, middlewares }: ViteDevServer | PreviewServer) {
  const sandbox = sandboxOf(config);
  if (httpServer) {
    // Made before anybody asks, so that the first page needn't wait; the first request tells what is wrong.
    sandbox.prepare().catch(() => {});
    httpServer.once('listening', () => sandbox.load().catch(() => {}));
  }
  middlewares.use((request, response, next) => {
    if (!isOutside(request)) return next();
    sandbox
      .load()
      .then(({ app }) => getRequestListener(app.fetch, { overrideGlobalObjects: false })(request, response))
      .catch(next);
  });
  httpServer?.on('upgrade', (request, stream, head) => {
    if (!REALTIME.test(request.url ?? '')) return;
    sandbox.load().then(
      ({ connect }) => connect(request, stream, head),
      () => stream.destroy(),
    );
  });
  return sandbox;
}

export function sandbox(build: 'web' | 'app'): Plugin {
  return {
    name: 'sandbox',
    configureServer(server) {
      const { forget } = serve(server);
      server.watcher.on('all', (_, file) => {
        if (forget(file)) server.environments.client.hot.send({ type: 'full-reload' });
      });
    },
    configurePreviewServer: (server) => void serve(server),
    /** The phone's shell serves this script, its bridge to the plug-ins; on this machine the sandbox does. */
    transformIndexHtml: {
      order: 'post',
      handler: () => (build === 'app' ? [{ tag: 'script', attrs: { src: '/phone.js' }, injectTo: 'body-prepend' }] : []),
    },
  };
}
