/*
 * Sends actions through real store sets and looks at what the stores and their listeners saw. Each
 * test builds its own set, so no count carries over to the next. The last test goes through
 * `load`, where an exception in a handler has to come out as the failed action.
 */
import { expect, test, vi } from 'vitest';
import { load } from './load';
import { Store, StoreSet } from './store-set';

declare module './store-set' {
  // `load` accepts TEST:COUNT because a _SUCCESS type stands beside it, and the _FAILED one spares
  // the caller an ending.
  interface ActionPayloads {
    'TEST:ADD': number;
    'TEST:COUNT': void;
    'TEST:COUNT_SUCCESS': number[];
    'TEST:COUNT_FAILED': void;
  }
}

class Counter extends Store {
  count = 0;
  constructor() {
    super();
    this.bind('TEST:ADD', this.add);
  }
  add(by: number) {
    this.count += by;
    this.changed();
  }
}

test('an action reaches every store that bound it, and its listeners see the new state', () => {
  const set = new StoreSet({ a: new Counter(), b: new Counter() });
  const seen: number[] = [];
  set.store('b').on('change', () => seen.push(set.store('b').count));
  set.dispatch('TEST:ADD', 2);
  // No store binds this type, so `seen` gets no second entry.
  set.dispatch('ACCOUNT_LEFT');
  expect([set.store('a').count, seen]).toEqual([2, [2]]);
});

test('a dispatch inside a dispatch is refused, and the next one works again', () => {
  const set = new StoreSet({ counter: new Counter() });
  const again = vi.fn(() => set.dispatch('TEST:ADD', 1));
  set.store('counter').on('change', again);
  // The listener throws after the addition, so the count is already 1; `finally` frees the set for
  // the dispatch that makes it 2.
  expect(() => set.dispatch('TEST:ADD', 1)).toThrow('"TEST:ADD" was dispatched while "TEST:ADD"');
  set.store('counter').off('change', again);
  set.dispatch('TEST:ADD', 1);
  expect(set.store('counter').count).toBe(2);
});

test('an answer that a store can not take counts as a failure', async () => {
  vi.spyOn(console, 'error').mockReturnValue();
  const told: string[] = [];
  const set = new StoreSet({
    sum: new (class extends Store {
      constructor() {
        super();
        this.bind('TEST:COUNT_SUCCESS', (numbers) => told.push(numbers.map((number) => number.toFixed()).join()));
        this.bind('TEST:COUNT_FAILED', () => told.push('failed'));
      }
    })(),
  });
  await load(set.dispatch, 'TEST:COUNT', null, Promise.resolve([1, 2]));
  // `toFixed` on null throws before `push` runs, so this answer leaves only "failed" behind.
  await load(set.dispatch, 'TEST:COUNT', null, Promise.resolve([1, null] as number[]));
  expect(told).toEqual(['1,2', 'failed']);
});
