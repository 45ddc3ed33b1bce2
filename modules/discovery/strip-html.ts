/** A text with markup as one plain line, for head tags and structured data: there, quotes need a backslash. */
export const stripHtml = (text?: string | null) =>
  (text ?? '')
    .replace(/<[^>]*>/g, '')
    .replaceAll('\n', ' ')
    .replaceAll('"', '\\"');
