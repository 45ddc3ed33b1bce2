import { useRef } from 'react';
import { deletePayoutDetails, fetchPayoutDetails, getPayoutMethods, savePayoutDetails } from 'core/api/finance';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { PayoutAccount, PayoutDraft } from 'core/records/payout';
import { useAccount } from 'modules/auth/use-account';
import { withDraft } from './payout-wizard';

/** The preferred one before the others. */
async function readAccounts(accountId: string) {
  const { data } = await fetchPayoutDetails({ accountId });
  return data.toSorted((a, b) => Number(b.isPreferred) - Number(a.isPreferred));
}

const payoutAccounts = question(readAccounts);
const payoutMethods = question(async (country: string) => (await getPayoutMethods(country)).data);

/** Where the money of the account in use goes. */
export function usePayoutAccounts({ fresh = false } = {}) {
  const accountId = useAccount().account?.id ?? '';
  return useLoad(payoutAccounts(accountId), { enabled: !!accountId, fresh });
}

/** The ways to be paid in a country. */
export const usePayoutMethods = (country = '') => useLoad(payoutMethods(country), { enabled: !!country });

/** The accounts as they are now, also for whoever looks next. */
async function readNow(accountId: string) {
  const accounts = await readAccounts(accountId);
  payoutAccounts(accountId).hold(accounts);
  return accounts;
}

/** Whether nothing differs between what has been filled in and what is stored. */
function isSame({ details: one }: PayoutDraft, { details: other }: PayoutDraft) {
  return Object.keys({ ...one, ...other }).every((name) => (one[name] || '') === (other[name] || ''));
}

const find = (accounts: readonly PayoutAccount[], id?: string) => accounts.find((account) => account.id === id);

/** What can be done to the accounts, for `useChange`. `known` are those that were there when the form was filled in. */
export function usePayoutChanges(known: readonly PayoutAccount[]) {
  const accountId = useAccount().account?.id ?? '';
  /** What was sent may be stored although nobody said so. */
  const tried = useRef<PayoutDraft[]>([]);
  /** A new account that an earlier try has made, although its answer got lost, is changed by the next one. */
  const findMade = (accounts: readonly PayoutAccount[]) =>
    accounts.find((account) => !find(known, account.id) && tried.current.some((one) => isSame(account, one)));
  /** The backend replaces an account as a whole. */
  function toStore(accounts: readonly PayoutAccount[], draft: PayoutDraft) {
    const [now, before] = [accounts, known].map((list) => find(list, draft.id));
    if (now && before) return withDraft(now, [before, ...tried.current], draft);
    return { ...draft, id: draft.id ?? findMade(accounts)?.id };
  }
  /** The account whose place as the preferred one a lost try has taken: it gets it back when the host thinks better of that. */
  function findOusted(accounts: readonly PayoutAccount[], { id, isPreferred }: PayoutDraft) {
    if (isPreferred || !find(accounts, id)?.isPreferred) return undefined;
    return find(accounts, known.find((one) => one.isPreferred && one.id !== id)?.id);
  }
  /** Those who can't read the accounts after a change read them when they look next. */
  const readChanged = () => readNow(accountId).catch(() => undefined);
  return {
    saving: {
      async send(draft: PayoutDraft) {
        const accounts = await readNow(accountId);
        const payoutAccount = toStore(accounts, draft);
        const ousted = findOusted(accounts, payoutAccount);
        tried.current.push(draft);
        if (ousted) await savePayoutDetails({ accountId, payoutAccount: { ...ousted, isPreferred: true } });
        await savePayoutDetails({ accountId, payoutAccount });
        await readChanged();
      },
      async hasArrived(draft: PayoutDraft) {
        const accounts = await readNow(accountId);
        const wanted = toStore(accounts, draft);
        const now = find(accounts, wanted.id);
        return !!now && now.isPreferred === wanted.isPreferred && isSame(now, wanted);
      },
    },
    removal: {
      async send(id: string) {
        await deletePayoutDetails({ accountId, id });
        await readChanged();
      },
      hasArrived: async (id: string) => !find(await readNow(accountId), id),
    },
  };
}
