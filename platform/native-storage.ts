/** The phone's key-value store with promises. Values come back as they were written. */
export class NativeStorageWrapper {
  /**
   * Looked up at each use, so the class can be created where there is no phone. Within the
   * promises below, the error becomes a rejection.
   */
  private get store() {
    if (!window.phone) throw new Error("The phone's storage is only there in the app");
    return window.phone.storage;
  }

  async get<Value>(key: string) {
    const text = await new Promise<string>((resolve, reject) => this.store.getItem(key, resolve, reject));
    // Text that isn't JSON rejects here, just as a failed read does.
    return JSON.parse(text) as Value;
  }

  async getOrElse<Value>(key: string, otherwise: Value): Promise<Value> {
    try {
      // The await matters: without it a rejection would pass by the catch and reach the caller.
      return await this.get<Value>(key);
    } catch (failure) {
      console.debug('getOrElse, promise rejected', failure);
      return otherwise;
    }
  }

  /**
   * Values are stored as JSON text, which get() parses again.
   */
  set(key: string, value: unknown) {
    return new Promise<unknown>((resolve, reject) => this.store.setItem(key, JSON.stringify(value), resolve, reject));
  }

  remove(key: string) {
    return new Promise<void>((resolve, reject) => this.store.remove(key, resolve, reject));
  }

  clear() {
    return new Promise<void>((resolve, reject) => this.store.clear(resolve, reject));
  }

  keys() {
    return new Promise<string[]>((resolve, reject) => this.store.keys(resolve, reject));
  }
}
