import { wait } from 'core/time/wait';

/** Sends what does no harm twice until it is taken, `attempts` times at most, with growing pauses. */
export async function retry<Answer>(attempts: number, send: () => Promise<Answer>) {
  for (let attempt = 1; ; attempt += 1) {
    try {
      return await send();
    } catch (failure) {
      if (attempt === attempts) throw failure;
      await wait(attempt * 300);
    }
  }
}
