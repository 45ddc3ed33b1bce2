interface Entry {
  value: unknown;
  /** Milliseconds since 1970; kept until removed when missing. */
  expires?: number;
}

const PREFIX = 'cache.';

/** Values kept on the device for a number of minutes. Storage that can't be used reads as empty. */
export const storageCache = {
  get<Value>(key: string): Value | null {
    try {
      const entry = JSON.parse(localStorage.getItem(PREFIX + key) ?? 'null') as Entry | null;
      if (!entry || (entry.expires !== undefined && entry.expires <= Date.now())) return null;
      return entry.value as Value;
    } catch {
      return null;
    }
  },
  set(key: string, value: unknown, minutes?: number) {
    const entry: Entry = { value, ...(minutes !== undefined && { expires: Date.now() + minutes * 60_000 }) };
    try {
      localStorage.setItem(PREFIX + key, JSON.stringify(entry));
    } catch {
      // Storage is full or switched off: the value is asked for again next time.
    }
  },
  remove(key: string) {
    try {
      localStorage.removeItem(PREFIX + key);
    } catch {
      // Nothing was kept.
    }
  },
};
