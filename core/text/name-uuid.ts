import { sha1 } from './sha1';

/** The same id for the same name, on every device: a version 5 UUID of the name alone. */
export function nameToUuid(name: string) {
  const bytes = sha1(name).slice(0, 16);
  bytes[6] = (bytes[6]! & 0x0f) | 0x50;
  bytes[8] = (bytes[8]! & 0x3f) | 0x80;
  const text = Array.from(bytes, (byte) => byte.toString(16).padStart(2, '0')).join('');
  return text.replace(/^(.{8})(.{4})(.{4})(.{4})/, '$1-$2-$3-$4-');
}
