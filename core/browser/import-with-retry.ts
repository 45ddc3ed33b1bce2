import { reloadOnce } from './reload-once';

const SECOND = 1000;

/** Until some time is over, or the line is back. */
const rest = (milliseconds: number) =>
  new Promise((resolve) => {
    setTimeout(resolve, milliseconds);
    window.addEventListener('online', resolve, { once: true });
  });

const isSiteThere = () =>
  fetch('/', { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  );

/** The bundler asks for each style sheet once. One that was lost stands in the head, without effect. */
async function askAgainForStyles() {
  const links = document.querySelectorAll<HTMLLinkElement>('link[rel="stylesheet"][href^="/assets/"]');
  const lost = [...links].filter(({ sheet }) => !sheet);
  const asked = lost.map((link) => {
    const again = link.cloneNode() as HTMLLinkElement;
    link.replaceWith(again);
    return new Promise((resolve, reject) => {
      again.onload = resolve;
      again.onerror = () => reject(new Error(`Lost: ${again.href}`));
    });
  });
  await Promise.all(asked);
}

/**
 * Fetches a part of the program's code. Where it can't be had although the site can, a newer build has taken its place or
 * the browser remembers that it was lost once: then the page is loaded anew. Without a line it gives up after some seconds.
 */
export async function fetchPart<Part>(load: () => Promise<Part>, pause = 0): Promise<Part> {
  try {
    if (pause > 0) await askAgainForStyles();
    return await load();
  } catch (failure) {
    if (pause > 0 && (await isSiteThere())) {
      if (reloadOnce(String(failure))) return new Promise(() => {});
      throw failure;
    }
    if (pause > 3 * SECOND) throw failure;
    await rest(pause);
    return fetchPart(load, pause + SECOND);
  }
}

/** The same, again and again while the network is bad. */
export const importWithRetry = <Part>(load: () => Promise<Part>): Promise<Part> =>
  fetchPart(load).catch(async () => {
    await rest(5 * SECOND);
    return importWithRetry(load);
  });
