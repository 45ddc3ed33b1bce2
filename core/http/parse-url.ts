/** An address in its parts; nothing where a text is none. */
export function parseUrl(text: string, base?: string) {
  try {
    return new URL(text, base);
  } catch {
    return undefined;
  }
}
