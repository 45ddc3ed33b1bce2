/*
 * Tests the `saving` part of `usePayoutChanges` against a backend that is just an array.
 * `openForm` replaces `fetch`, renders the hook for a logged-in account and hands back `saving`,
 * while the test keeps the array to see what ended up in it. Sends within one test share the
 * hook's memory of earlier tries, which is what these cases depend on.
 */
import { renderHook } from '@testing-library/react';
import { createElement, type ReactNode } from 'react';
import { afterEach, expect, test, vi } from 'vitest';
import { provideServices } from 'core/hub';
import type { Account } from 'core/records/account';
import type { PayoutAccount } from 'core/records/payout';
import type { Flux } from 'core/store/flux';
import { StoreSet } from 'core/store/store-set';
import { AccountContext } from 'modules/auth/use-account';
import { usePayoutChanges } from './use-payouts';

afterEach(() => vi.unstubAllGlobals());

const withIban = (bankIBAN: string): PayoutAccount => ({
  id: '1',
  isPreferred: true,
  details: { type: 'BankAccount', billingCountry: 'NL', bankIBAN },
});

/** The form of a host whose accounts the backend keeps, but never says so of the IBAN "NEW". */
function openForm(stored: PayoutAccount[]) {
  provideServices({ flux: new StoreSet({}) as unknown as Flux });
  vi.stubGlobal('fetch', async (_url: string, { method, body }: RequestInit) => {
    if (method === 'GET') return Response.json({ data: stored });
    // An id in the body overrides the '2'. A new account has an undefined id, which JSON leaves
    // out, so the '2' stands.
    const account = { id: '2', ...(JSON.parse(body as string) as Omit<PayoutAccount, 'id'>) };
    const others = stored.filter(({ id }) => id !== account.id);
    // The array is changed in place because the test holds the same one. The saved account moves
    // to the end, and if it is preferred the others lose that.
    stored.splice(
      0,
      Infinity,
      ...others.map((one) => ({ ...one, isPreferred: one.isPreferred && !account.isPreferred })),
      account,
    );
    // The status is chosen after storing, so a 500 here means a change that did take effect.
    return new Response('', { status: account.details.bankIBAN === 'NEW' ? 500 : 200 });
  });
  const wrapper = ({ children }: { children: ReactNode }) =>
    createElement(AccountContext, { value: { loading: false, account: { id: 'giulia' } as Account } }, children);
  // A copy, since `stored` changes with each save while `known` must remain what the form started
  // from.
  const known = [...stored];
  return renderHook(() => usePayoutChanges(known), { wrapper }).result.current.saving;
}

test('a host who puts the old IBAN back, after another one was stored without an answer, is paid to the old one', async () => {
  const stored = [withIban('OLD')];
  const { send } = openForm(stored);
  await expect(send(withIban('NEW'))).rejects.toBeDefined();
  // By now the backend holds NEW. Compared with the known account alone, OLD would look untouched
  // and NEW would stay; the remembered try shows that the IBAN has to be put back.
  await send(withIban('OLD'));
  expect(stored).toEqual([withIban('OLD')]);
});

test('a new account that was stored without an answer, and is then put right, stays one', async () => {
  const stored: PayoutAccount[] = [];
  const { send } = openForm(stored);
  const { id: _id, ...draft } = withIban('NEW');
  await expect(send(draft)).rejects.toBeDefined();
  // The second send finds account 2, which wasn't known and matches the failed draft, and so takes
  // over its id.
  await send({ ...draft, details: withIban('RIGHT').details });
  expect(stored).toEqual([{ ...withIban('RIGHT'), id: '2' }]);
});

test('an account that was preferred is so again once another one, which took its place without an answer, gives that up', async () => {
  const [usual, other] = [withIban('USUAL'), { ...withIban('NEW'), id: '3', isPreferred: false }];
  const stored = [usual, other];
  const { send } = openForm(stored);
  await expect(send({ ...other, isPreferred: true })).rejects.toBeDefined();
  // The usual account is saved as preferred first, which succeeds; then the other one is stored
  // without the preference. That last save still carries the IBAN "NEW", so this send rejects too
  // although both accounts are right.
  await expect(send(other)).rejects.toBeDefined();
  expect(stored).toEqual([usual, other]);
});
