const SECRET_SEGMENT = /(\/(?:reset|activate)\/)[^/?#]+/;
const SECRET_VALUES = ['logintoken', 'token', 'tokenId'];

/** An address without the one-time keys that it may carry, for everything that is logged or reported. */
export function withoutSecrets(address: string) {
  const [path = '', query] = address.replace(SECRET_SEGMENT, '$1…').split('?');
  if (query === undefined) return path;
  const values = new URLSearchParams(query);
  for (const name of SECRET_VALUES) values.delete(name);
  const rest = values.toString();
  return rest ? `${path}?${rest}` : path;
}
