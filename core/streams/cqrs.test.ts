/*
 * Runs a tiny service from command to event to summed state, on real timers. Delivery is put off
 * until after the call, so the tests wait between steps. What `states` has collected then shows
 * the sums in their order.
 */
import { EMPTY, of, Subject } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { CQRS, ProcessManagerContainer, QueryProcessor, type Handler } from './cqrs';

class Add {
  constructor(readonly by: number) {}
}
class Added {
  constructor(readonly by: number) {}
}
class Actions extends ProcessManagerContainer<Add, Added> {
  /**
   * Works only once a service has been made with this container, since that sets the queue.
   */
  readonly add = (by: number) => this.queue(new Add(by));
}
class Queries extends QueryProcessor<Added> {
  readonly sum$ = this.reduce<number>(
    ({ by }, sum) => {
      if (by === 13) throw new Error('unlucky');
      return by === 100 ? of(sum + 1, sum + 100) : sum + by;
    },
    0,
    EMPTY,
  );
}
const soon = () => new Promise((resolve) => setTimeout(resolve, 5));

beforeEach(() => {
  for (const level of ['log', 'debug', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
});

function start(...handlers: Handler<Add, Added>[]) {
  const service = new CQRS(new Actions(), new Queries(), ...handlers);
  const states: number[] = [];
  service.queries.sum$.subscribe((sum) => states.push(sum));
  return { service, states };
}

test('commands become events, and events states; a reducer that fails keeps the state', async () => {
  const { service, states } = start(
    ({ by }) => of(new Added(by)),
    () => EMPTY,
  );
  expect(states).toEqual([]); // nothing is delivered during the call
  // The wait comes before each command. The first needs the queries to be listening, as a plain
  // Subject keeps nothing for late subscribers; a later one needs the previous sum to be settled.
  for (const by of [1, 13, 100, 2]) {
    await soon();
    service.actions.add(by);
  }
  await soon();
  // The seed 0, then 1; 13 throws and repeats 1; 100 yields 1 + 1 and 1 + 100; 2 is added to the
  // last of these.
  expect(states).toEqual([0, 1, 1, 2, 101, 103]);
});

test('a handler that fails ends its own command only', async () => {
  const { service, states } = start(({ by }) => {
    if (by === 1) throw new Error('broken');
    return of(new Added(by));
  });
  const failed = vi.fn();
  // The throw becomes a failing stream for this caller, while the queue's own subscription just
  // logs it, so the event bus stays open for the next command.
  service.actions.add(1).subscribe({ error: failed });
  await soon();
  service.actions.add(2);
  await soon();
  expect(failed).toHaveBeenCalledOnce();
  expect(states.at(-1)).toBe(2);
});

test('events without a command reach the states too, until the service is disposed', async () => {
  const { service, states } = start();
  const more = new Subject<Added>();
  service.subscribeTo(more);
  await soon();
  service.bus.next(new Added(3));
  await soon();
  more.next(new Added(4));
  await soon();
  // Cuts the subscription that carries the bus to the queries, so 5 isn't added and 7 stays the
  // last sum.
  service.dispose();
  service.bus.next(new Added(5));
  await soon();
  expect(states).toEqual([0, 3, 7]);
});
