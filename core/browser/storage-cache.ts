import { deviceStorage } from './device-storage';

interface Entry {
  value: unknown;
  /** Milliseconds since 1970; kept until removed when missing. */
  expires?: number;
}

const PREFIX = 'cache.';

/** Values kept on the device for a number of minutes. */
export const storageCache = {
  get<Value>(key: string): Value | null {
    const entry = deviceStorage.readJson<Entry>(PREFIX + key);
    if (!entry || (entry.expires !== undefined && entry.expires <= Date.now())) return null;
    return entry.value as Value;
  },
  set(key: string, value: unknown, minutes?: number) {
    const entry: Entry = { value, ...(minutes !== undefined && { expires: Date.now() + minutes * 60_000 }) };
    deviceStorage.writeJson(PREFIX + key, entry);
  },
  remove(key: string) {
    deviceStorage.remove(PREFIX + key);
  },
  removeAll(prefix: string) {
    deviceStorage.removeAll(PREFIX + prefix);
  },
};
