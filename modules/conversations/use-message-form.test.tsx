/*
 * Follows one letter through two forms for the same contact: typed in the first, sent from the
 * second, with the network failing after the message was taken.
 */
import { act, renderHook } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { drafts } from './unsent-words';
import { useMessageForm } from './use-message-form';

test('a letter stays when its form is closed, until it has arrived, of which the conversation knows though it went on', async () => {
  const sent: { body: string }[] = [];
  vi.stubGlobal('fetch', async (_url: string, { method, body }: RequestInit) => {
    // Reversing puts "Hello?" ahead of the letter, so a look at the newest entry alone would miss
    // it.
    const hits = [...sent, { to: 'emma', body: 'Hello?' }].reverse().map((entry) => ({ ...entry, created_at: Date.now() }));
    if (method === 'GET') return Response.json({ hits, total: hits.length });
    sent.push(JSON.parse(body as string) as (typeof sent)[number]);
    throw new TypeError('Failed to fetch');
  });
  // Reads second only when called, after it is assigned; the form thus closes during its own
  // submit, and the draft must still end up empty.
  const leadOn = () => second.unmount();
  const open = () => renderHook(() => useMessageForm('giulia', { compose: (message) => `${message}!`, leadOn }));
  const first = open();
  act(() => first.result.current.change({ message: 'May my parrot come' }));
  first.unmount();

  const second = open();
  expect(second.result.current.values.message).toBe('May my parrot come');
  expect(await act(() => second.result.current.submit())).toBe(true);
  expect(sent).toEqual([{ to: 'giulia', body: 'May my parrot come!' }]);
  expect(drafts.read('giulia')).toBe('');
});
