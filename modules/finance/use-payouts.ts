import { deletePayoutDetails, fetchPayoutDetails, getPayoutMethods, savePayoutDetails } from 'core/api/finance';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { PayoutAccount, PayoutDraft } from 'core/records/payout';
import { useAccount } from 'modules/auth/use-account';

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

/** Whoever looks next finds the accounts as a change has left them. When they can't be read now, they are read then. */
async function readChanged(accountId: string) {
  const accounts = await readAccounts(accountId).catch(() => undefined);
  if (accounts) payoutAccounts(accountId).hold(accounts);
}

/** Whether nothing differs between what has been filled in and what is stored. */
function isSame({ details: one }: PayoutDraft, { details: other }: PayoutDraft) {
  return Object.keys({ ...one, ...other }).every((name) => (one[name] || '') === (other[name] || ''));
}

/** What can be done to the accounts, for `useChange`. `known` are those that were there before. */
export function usePayoutChanges(known: readonly PayoutAccount[]) {
  const accountId = useAccount().account?.id ?? '';
  const isKnown = ({ id }: PayoutAccount) => known.some((account) => account.id === id);
  return {
    saving: {
      async send(payoutAccount: PayoutDraft) {
        await savePayoutDetails({ accountId, payoutAccount });
        await readChanged(accountId);
      },
      async hasArrived(payoutAccount: PayoutDraft) {
        const { id, isPreferred } = payoutAccount;
        const isMeant = (account: PayoutAccount) =>
          id === undefined ? !isKnown(account) : account.id === id && account.isPreferred === isPreferred;
        return (await readAccounts(accountId)).some((account) => isMeant(account) && isSame(account, payoutAccount));
      },
    },
    removal: {
      async send(id: string) {
        await deletePayoutDetails({ accountId, id });
        await readChanged(accountId);
      },
      hasArrived: async (id: string) => !(await readAccounts(accountId)).some((account) => account.id === id),
    },
  };
}
