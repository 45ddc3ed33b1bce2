import { expect, test, vi } from 'vitest';
import { Store, StoreSet } from './store-set';

declare module './store-set' {
  interface ActionPayloads {
    'TEST:ADD': number;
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
  set.dispatch('ACCOUNT_LEFT');
  expect([set.store('a').count, seen]).toEqual([2, [2]]);
});

test('a dispatch inside a dispatch is refused, and the next one works again', () => {
  const set = new StoreSet({ counter: new Counter() });
  const again = vi.fn(() => set.dispatch('TEST:ADD', 1));
  set.store('counter').on('change', again);
  expect(() => set.dispatch('TEST:ADD', 1)).toThrow('"TEST:ADD" was dispatched while "TEST:ADD"');
  set.store('counter').off('change', again);
  set.dispatch('TEST:ADD', 1);
  expect(set.store('counter').count).toBe(2);
});
