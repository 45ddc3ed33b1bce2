/*
 * Presses a change with scripted endings for `send` and `hasArrived`, and counts how often the
 * work is sent. The doubt that a lost answer leaves lives in a ref of the hook, so all presses of
 * a test go through one rendered hook.
 */
import { act, renderHook } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { useChange } from './use-change';

beforeEach(() => Translator.setLanguageCode('en'));

const lost = new TypeError('Failed to fetch');
const refused = { status: 409, responseText: 'Taken', responseJson: { message: 'Taken' } };

// In the second row the first press can't find out whether the work arrived and stays in doubt;
// the next one looks first, finds it and doesn't send. In the third row the look says no, which
// ends the doubt, so the next press sends again.
test.each([
  // how sending ends, what looking for it brings, how often it is sent in two presses, how each press ends
  ['the answer gets lost after the work', [lost], [true], 1, [true, true]],
  ['the line is gone for both', [lost, undefined], [lost, true], 1, [false, true]],
  ['the line breaks before the work', [lost, undefined], [false], 2, [false, true]],
  ['it is refused', [refused, undefined], [false], 2, [false, true]],
  ['it is refused as done already', [refused], [true], 1, [true, true]],
])('a change is made once when %s', async (_, sendings, looks, times, ends) => {
  const answer = (outcomes: readonly unknown[]) => {
    const left = [...outcomes];
    return async () => {
      const outcome = left.shift();
      if (outcome === lost || outcome === refused) throw outcome;
      return outcome;
    };
  };
  const send = vi.fn<() => Promise<unknown>>(answer(sendings));
  const hasArrived = answer(looks) as () => Promise<boolean>;
  const { result } = renderHook(() => useChange({ send, hasArrived }));
  const press = () => act(() => result.current.run());
  const first = await press();
  expect(result.current.error === undefined).toBe(first);
  expect([first, first || (await press())]).toEqual(ends);
  expect(send).toHaveBeenCalledTimes(times);
});

test('the same change can be wished for again, once the first one is known to have arrived', async () => {
  const send = vi.fn<() => Promise<unknown>>().mockRejectedValueOnce(lost).mockResolvedValue(undefined);
  const hasArrived = vi.fn<() => Promise<boolean>>().mockRejectedValueOnce(lost).mockResolvedValue(true);
  const { result } = renderHook(() => useChange({ send, hasArrived }));
  // The second press only looks and clears the doubt, so the third counts as a new change and is
  // sent.
  for (const sent of [1, 1, 2]) {
    await act(() => result.current.run());
    expect(send).toHaveBeenCalledTimes(sent);
  }
});

test('what a change leads to happens only while its page still shows', async () => {
  let finish!: () => void;
  const leadOn = vi.fn<() => void>();
  const { result } = renderHook(() => useChange({ send: () => new Promise<void>((resolve) => (finish = resolve)), leadOn }));
  const change = async (meanwhile: () => void) => {
    const running = result.current.run();
    // Nothing is awaited before `send`, so `finish` is set by now. Both presses come from the same
    // render: the ref turns this one away, not the state.
    expect(await result.current.run()).toBe(false);
    meanwhile();
    finish();
    await running;
  };
  await act(() => change(() => browserHistory.push('/elsewhere/')));
  expect(leadOn).not.toHaveBeenCalled();
  // This run notes anew on which page it begins, so the earlier move doesn't count against it.
  await act(() => change(() => {}));
  expect(leadOn).toHaveBeenCalledOnce();
});
