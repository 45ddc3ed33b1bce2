import { productOrigin } from 'core/settings';
import { encodeText } from 'core/text/encode-text';

/** A lone "." or ".." would climb out of its place even when encoded, and names nothing. */
const segment = (value: string | number) => encodeText(value).replace(/^\.{1,2}$/, '-');

type Value = string | number | boolean | null | undefined;

/**
 * Puts an address of the backend together. Every segment and every value is encoded, so text from outside can't
 * leave its place: address`/api/v3/experience/${id}`.
 */
export const address = (parts: TemplateStringsArray, ...values: (string | number)[]) =>
  productOrigin + parts.reduce((path, part, at) => path + segment(values[at - 1]!) + part);

/** Adds a query to an address. Missing values are left out; a list gives its name once per value. */
export function withQueryValues(url: string, values: Record<string, Value | readonly Value[]>) {
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(values)) {
    for (const one of [value].flat()) if (one !== null && one !== undefined && one !== '') query.append(name, String(one));
  }
  const text = query.toString();
  return text ? `${url}${url.includes('?') ? '&' : '?'}${text}` : url;
}
