const scripts = new Map<string, Promise<void>>();

/** Adds somebody else's script to the page, once. After a failure the next call tries again. */
export function loadScript(src: string): Promise<void> {
  const known = scripts.get(src);
  if (known) return known;
  const loaded = new Promise<void>((resolve, reject) => {
    const script = Object.assign(document.createElement('script'), { src, async: true });
    script.onload = () => resolve();
    script.onerror = () => {
      script.remove();
      scripts.delete(src);
      reject(new Error(`SCRIPT_NOT_LOADED ${src}`));
    };
    document.head.append(script);
  });
  scripts.set(src, loaded);
  return loaded;
}
