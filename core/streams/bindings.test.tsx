/*
 * Renders small views over hand-fed subjects to check how streamed fields reach the page, and
 * steps a poller through 400 seconds of fake time. The subjects let a test choose when an answer
 * or a failure comes. `act` has React draw the result before the text is read.
 */
import { act, render } from '@testing-library/react';
import { ReplaySubject, Subject } from 'rxjs';
import { beforeEach, expect, test, vi } from 'vitest';
import { withQuery, withStream } from './bindings';
import { foregroundPoller } from './foreground-poller';

interface Weather {
  sky?: string;
  wind?: string;
}
const Report = ({ sky, wind }: Weather) => `${sky}, ${wind}`;

beforeEach(() => void vi.spyOn(console, 'error').mockReturnValue());

test('a view has the latest fields of its stream from the first drawing on, and keeps them when the stream fails', () => {
  const weather$ = new ReplaySubject<Weather>(1);
  const Shown = withStream(weather$, { sky: 'unknown', wind: 'unknown' })(Report);
  // Nothing has subscribed yet: the replayed value enters the holder when the first render opens
  // it.
  weather$.next({ sky: 'clear', wind: 'calm' });
  const { container } = render(<Shown />);
  expect(container.textContent).toBe('clear, calm');
  act(() => weather$.next({ sky: 'grey' }));
  act(() => weather$.error(new Error('storm')));
  expect(container.textContent).toBe('grey, calm');
  // The new view shares the failed holder, whose `value` now throws, so it starts from the initial
  // fields; the old one kept its own copy.
  expect(render(<Shown />).container.textContent).toBe('unknown, unknown');
});

test('a query is asked once for equal arguments, and only its latest answer counts', () => {
  const answers: Subject<Weather>[] = [];
  const ask = vi.fn((_place: { city: string }) => (answers[answers.length] = new Subject<Weather>()));
  const Shown = withQuery(({ city }: { city: string; unit?: string }) => ({ city }), ask)(Report);
  const { container, rerender } = render(<Shown city="rome" />);
  expect(container.textContent).toBe('');
  // `toArguments` drops the unit, so { city: 'rome' } comes a second time and is taken for a
  // repeat.
  rerender(<Shown city="rome" unit="knots" />);
  expect(ask).toHaveBeenCalledOnce();
  rerender(<Shown city="paris" />);
  act(() => answers[0]!.next({ sky: 'clear' }));
  act(() => answers[1]!.next({ sky: 'grey', wind: 'calm' }));
  expect(container.textContent).toBe('grey, calm');
});

// Resuming at 30 gives a tick at once and the next one 120 seconds later, at 150, in place of the
// one at 120.
test.each([
  ['left alone', {}, [0, 120]],
  ['brought back after 30 seconds', { 30: 'resume' }, [0, 30, 150]],
  ['put away after 60 seconds', { 60: 'pause' }, [0]],
])('a page that is %s is polled at %o', (_name, events: Record<number, string>, ticks) => {
  vi.useFakeTimers();
  const seen: number[] = [];
  let second = 0;
  const poll = foregroundPoller().subscribe(() => seen.push(second));
  // `second` moves before the clock does, so a tick is noted under the second it falls in. The one
  // at 0 has to come during `subscribe`.
  for (second = 1; second <= 400; second++) {
    vi.advanceTimersByTime(1000);
    if (events[second]) document.dispatchEvent(new Event(events[second]!));
  }
  poll.unsubscribe();
  vi.useRealTimers();
  expect(seen).toEqual(ticks);
});
