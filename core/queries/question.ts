import deepEqual from 'fast-deep-equal';
import { LOADING_STATUS, type LoadingStatus } from 'core/constants/loading-status';
import { isMissing } from 'core/http/api-client';
import { hub } from 'core/hub';
import type { LoadEntry } from 'core/store/load-entry';

const { LOADING, LOADED, FAILED, NOT_FOUND } = LOADING_STATUS;
const UNASKED: LoadEntry<undefined> = { status: LOADING, data: undefined };

/** Something that views ask the backend, with the answer that they share. */
export class Question<Data> {
  entry: LoadEntry<Data | undefined> = UNASKED;
  private answeredAt = -Infinity;
  private running?: Promise<void>;
  private isAsked = false;
  /** Grows with every account and every answer from elsewhere: what was asked before is dropped. */
  private epoch = 0;
  /** Grows with every account: the answer to a change of another one is dropped. */
  private account = 0;
  /** How the last request ended, which a failed change goes back to. */
  private lastStatus: LoadingStatus = LOADING;
  private readonly views = new Set<() => void>();

  constructor(private readonly ask: () => Promise<Data>) {}

  readonly subscribe = (view: () => void) => {
    this.views.add(view);
    return () => void this.views.delete(view);
  };

  isAnswered = (withinMilliseconds: number) => Date.now() - this.answeredAt < withinMilliseconds;
  isAnsweredSince = (time: number) => this.answeredAt >= time;

  /** Asks, unless the answer is on its way. What was there stays meanwhile, and when the request fails. */
  send() {
    this.isAsked = true;
    this.running ??= this.run();
    return this.running;
  }

  /** Takes an answer that came another way, as that of a change. One that is still on its way is older and gets dropped. */
  hold(data: Data) {
    this.epoch += 1;
    this.running = undefined;
    this.answeredAt = Date.now();
    this.settle({ status: LOADED, data });
  }

  /**
   * Carries out a change whose answer is what there is to read from then on. Until then all views see it as loading; a failed
   * one leaves everything as it was.
   */
  async change(send: () => Promise<Data>) {
    const { account } = this;
    this.settle({ ...this.entry, status: LOADING });
    try {
      const data = await send();
      if (account === this.account) this.hold(data);
    } catch (failure) {
      if (account === this.account && !this.running) this.settle({ ...this.entry, status: this.lastStatus });
      throw failure;
    }
  }

  /** Forgets the answer; who still shows it asks anew. */
  forget() {
    this.epoch += 1;
    this.account += 1;
    this.lastStatus = LOADING;
    this.running = undefined;
    this.answeredAt = -Infinity;
    this.settle(UNASKED);
    if (this.views.size > 0 && this.isAsked) void this.send();
  }

  private async run() {
    const { epoch } = this;
    if (this.entry.status !== LOADED) this.settle({ ...this.entry, status: LOADING });
    const entry = await (async () => this.ask())().then(
      (data) => ({ status: LOADED, data: deepEqual(data, this.entry.data) ? this.entry.data : data }),
      (failure: unknown) =>
        isMissing(failure) ? { status: NOT_FOUND, data: undefined } : { status: FAILED, data: this.entry.data },
    );
    if (epoch !== this.epoch) return;
    this.running = undefined;
    if (entry.status === LOADED) this.answeredAt = Date.now();
    this.settle(entry);
  }

  private settle(entry: LoadEntry<Data | undefined>) {
    this.entry = entry;
    if (entry.status !== LOADING) this.lastStatus = entry.status;
    for (const view of this.views) view();
  }
}

const questions = new Set<Question<unknown>>();

/**
 * Declares a read: `const guestTrip = question(getGuestTrip)`. Called with what is to be read, `guestTrip(id)`, it gives the
 * question, the same for everybody who asks with equal arguments. Another account gets answers of its own.
 */
export function question<Key extends readonly unknown[], Data>(ask: (...key: Key) => Promise<Data>) {
  const asked = new Map<string, Question<Data>>();
  return (...key: Key): Question<Data> => {
    if (questions.size === 0) {
      hub.flux.on('dispatch', (type) => {
        if (type === 'ACCOUNT_LEFT') for (const one of questions) one.forget();
      });
    }
    const id = JSON.stringify(key);
    const one = asked.get(id) ?? new Question(() => ask(...key));
    asked.set(id, one);
    questions.add(one as Question<unknown>);
    return one;
  };
}
