/** One of the browser's storages. Closed or full, it reads as empty and keeps nothing; text that is no JSON reads as null. */
const safeStorage = (open: () => Storage) => ({
  read(key: string) {
    try {
      return open().getItem(key);
    } catch {
      return null;
    }
  },
  write(key: string, text: string) {
    try {
      open().setItem(key, text);
    } catch {
      this.remove(key); // The value lasts as long as whoever wrote it, and an older one would be wrong.
    }
  },
  remove(key: string) {
    try {
      open().removeItem(key);
    } catch {
      // Nothing was kept.
    }
  },
  /** Removes every value with such a key. */
  removeAll(isMeant: (key: string) => boolean) {
    try {
      const storage = open();
      for (const key of Object.keys(storage)) if (isMeant(key)) storage.removeItem(key);
    } catch {
      // Nothing was kept.
    }
  },
  readJson<Value>(key: string): Value | null {
    try {
      return JSON.parse(this.read(key) ?? 'null') as Value | null;
    } catch {
      return null;
    }
  },
  writeJson(key: string, value: unknown) {
    this.write(key, JSON.stringify(value));
  },
});

/** Kept on the device until it is removed. */
export const deviceStorage = safeStorage(() => localStorage);
/** Kept for as long as the tab is open. */
export const tabStorage = safeStorage(() => sessionStorage);
