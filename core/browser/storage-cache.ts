import { deviceStorage } from './device-storage';

interface Entry {
  value: unknown;
  /** Milliseconds since 1970; kept until removed when missing. */
  expires?: number;
}

const cacheUnder = (prefix: string) => ({
  get<Value>(key: string): Value | null {
    const entry = deviceStorage.readJson<Entry>(prefix + key);
    if (!entry || (entry.expires !== undefined && entry.expires <= Date.now())) return null;
    return entry.value as Value;
  },
  set(key: string, value: unknown, minutes?: number) {
    const entry: Entry = { value, ...(minutes !== undefined && { expires: Date.now() + minutes * 60_000 }) };
    deviceStorage.writeJson(prefix + key, entry);
  },
  remove(key: string) {
    deviceStorage.remove(prefix + key);
  },
  clear() {
    deviceStorage.removeAll((key) => key.startsWith(prefix));
  },
});

/** Values kept on the device for a number of minutes. */
export const storageCache = cacheUnder('cache.');
/** The same for what belongs to an account: all of it goes when another one comes, or when the person logs out. */
export const accountCache = cacheUnder('own.');
