const hex = (byte: number) => byte.toString(16).padStart(2, '0');

/** The same id for the same name, on every device: a version 5 UUID of the name alone. */
export async function nameToUuid(name: string) {
  const digest = await crypto.subtle.digest('SHA-1', new TextEncoder().encode(name));
  const bytes = new Uint8Array(digest, 0, 16);
  bytes[6] = (bytes[6]! & 0x0f) | 0x50;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const text = [...bytes].map(hex).join('');
  return text.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
