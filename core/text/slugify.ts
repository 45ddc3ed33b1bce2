/** A text as a path word. Letters with accents are dropped, as the backend's slugs have it. */
export const slugify = (text: unknown = '') =>
  String(text)
    .toLowerCase()
    .replace(/\s+/g, '-')
    .replace(/[^a-z0-9_-]/g, '')
    .replace(/-{2,}/g, '-')
    .replace(/^-|-$/g, '');

/** A name in lower case with dashes for its blanks. Unlike in a slug, all its letters stay. */
export const dashed = (name: string) => name.toLowerCase().replaceAll(' ', '-');
