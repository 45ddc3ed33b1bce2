import { differenceInDays } from 'date-fns';
import { deviceStorage } from './device-storage';

interface Pause {
  timeoutInDays: number;
  /** ISO time from which the days count. */
  date: string;
}

/** Lets something rest for some days, on this device. */
export const StorageTimeout = {
  create: (key: string) => {
    const setTimeoutForDays = (timeoutInDays: number) =>
      deviceStorage.writeJson(key, { timeoutInDays, date: new Date().toISOString() } satisfies Pause);
    return {
      setTimeoutForDays,
      /** Whether the rest is over. What has never rested is ready, or else rests for a day first. */
      check(defaultWhenUnset = true) {
        const pause = deviceStorage.readJson<Pause>(key);
        if (pause) return differenceInDays(new Date(), new Date(pause.date)) >= pause.timeoutInDays;
        if (!defaultWhenUnset) setTimeoutForDays(1);
        return defaultWhenUnset;
      },
    };
  },
};
