import { createHash } from 'node:crypto';
import { readFileSync, readdirSync } from 'node:fs';
import { join } from 'node:path';
import type { Plugin, ResolvedConfig } from 'vite';

/** A setting, with its default up to the next one. */
const SETTING = /import\.meta\.env\.(VITE_\w+)((?:(?!import\.meta\.env\.VITE_)[^])*)/g;
const COMMENT = /^\s*\/[/*].*$/gm;
/**
 * What only the sandbox serves or knows (addresses on this machine, pictures, the ids of its accounts, its key for cards), and
 * addresses, apps and phone numbers that nobody has.
 */
const STAND_IN = /\bownOrigin\b|sandbox|example|'\/cloudinary\/|'[ac]0{7}-|'10001\||'10{9}'|'\+\d/i;

/** The settings that lead nowhere for as long as they aren't set. */
function standIns() {
  const files = ['settings.ts', ...readdirSync('core/settings').map((file) => `settings/${file}`)];
  const sources = files.map((file) => readFileSync(`core/${file}`, 'utf8').replace(COMMENT, ''));
  const found = sources.flatMap((source) => [...source.matchAll(SETTING)]);
  return new Set(found.filter(([, , rest]) => STAND_IN.test(rest!)).map(([, name]) => name!));
}

const originOf = (address?: string) => (address?.startsWith('http') ? [new URL(address).origin] : []);

/** What a strict Content-Security-Policy has to name, as the start page brings scripts and a style of its own. */
function policyFor(startPage: string) {
  const hashes = (tag: string) =>
    [...startPage.matchAll(new RegExp(`<${tag}>([^]*?)</${tag}>`, 'g'))]
      .map(([, content]) => `'sha256-${createHash('sha256').update(content!).digest('base64')}'`)
      .join(' ');
  return `script-src ${hashes('script')}; style-src ${hashes('style')}`;
}

/** For a build that has an address of its own: early connections to its hosts, and a word on what its server has to know. */
export function liveSite(): Plugin {
  let config: ResolvedConfig;
  return {
    name: 'live-site',
    configResolved(resolved) {
      config = resolved;
      const { command, env } = config;
      if (command !== 'build' || !env.VITE_PRODUCT_ORIGIN) return;
      const missing = [...standIns()].filter((name) => !env[name]);
      if (missing.length)
        config.logger.warn(
          `Without these settings the site leads to a sandbox and to addresses that aren't there: ${missing.join(', ')}`,
        );
    },
    transformIndexHtml: () =>
      [...new Set([config.env.VITE_PRODUCT_ORIGIN, config.env.VITE_PICTURES].flatMap(originOf))].map((href) => ({
        tag: 'link',
        attrs: { rel: 'preconnect', href },
        injectTo: 'head-prepend',
      })),
    writeBundle({ dir }) {
      if (!config.env.VITE_PRODUCT_ORIGIN) return;
      const policy = policyFor(readFileSync(join(dir!, 'index.html'), 'utf8'));
      config.logger.info(`The start page's own part of a Content-Security-Policy: ${policy}`);
    },
  };
}
