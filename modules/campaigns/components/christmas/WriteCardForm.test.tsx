/*
 * Runs the card form through a failed attempt and a second, successful one, with fetch replaced by
 * prepared answers and the account handed in through its context. The order matters: each prepared
 * answer serves one call, so the second has to be queued before the second click.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import type { Account } from 'core/records/account';
import { AccountContext } from 'modules/auth/use-account';
import { CHRISTMAS_RECIPIENTS } from 'modules/campaigns/christmas/recipients';
import { WriteCardForm } from './WriteCardForm';

test('thanks for a card only once it is stored, and loses no word of one that is not', async () => {
  const request = vi.spyOn(globalThis, 'fetch').mockResolvedValueOnce(new Response(null, { status: 503 }));
  const account = { id: 'writer' } as Account;
  render(
    <AccountContext value={{ loading: false, account }}>
      <WriteCardForm title="Write a card" />
    </AccountContext>,
  );
  // The cast to a one-element tuple tells the compiler that a first recipient exists.
  const [{ id: to, name }] = CHRISTMAS_RECIPIENTS as [(typeof CHRISTMAS_RECIPIENTS)[number]];
  const send = () => screen.getByRole('button', { name: 'Send Message' });
  const message = screen.getByLabelText<HTMLTextAreaElement>('Message');
  fireEvent.change(screen.getByLabelText('Dear'), { target: { value: to } });
  // A recipient alone isn't enough: the button stays disabled until there is a message too.
  expect(send().getAttribute('aria-disabled')).toBe('true');
  // Blanks and a line break count as a message, and they have to come through unchanged, neither
  // trimmed nor refused.
  fireEvent.change(message, { target: { value: ' \n ' } });

  fireEvent.click(send());
  await screen.findByRole('alert');
  expect(message.value).toBe(' \n ');

  request.mockResolvedValueOnce(Response.json({}));
  fireEvent.click(send());
  await screen.findByText(`Your message will be sent to ${name}`);
  // Collects the bodies of both attempts, the failed one included, to show that the retry sends
  // the same card.
  const sent = request.mock.calls.map(([, options]) => JSON.parse(String(options?.body)) as object);
  expect(new Set(request.mock.calls.map(([url]) => url)).size).toBe(1); // under one key, so that it arrives once
  expect(sent).toEqual(Array(2).fill({ from: 'writer', to, content: ' \n ', status: 'UNREAD' }));
});
