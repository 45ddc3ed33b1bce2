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

const payoutAccounts = question('payout accounts', readAccounts);
const payoutMethods = question('payout methods', async (country: string) => (await getPayoutMethods(country)).data);

/** Where the money of the account in use goes. */
export function usePayoutAccounts() {
  const accountId = useAccount().account?.id ?? '';
  return useLoad(payoutAccounts(accountId), { enabled: !!accountId });
}

/** The ways to be paid in a country. */
export const usePayoutMethods = (country = '') => useLoad(payoutMethods(country), { enabled: !!country });

/** Whoever looks next finds the accounts as a change has left them. When they can't be read now, they are read then. */
async function readChanged(accountId: string) {
  const accounts = await readAccounts(accountId).catch(() => undefined);
  if (accounts) payoutAccounts(accountId).hold(accounts);
}

/** Whether an account holds everything that has been filled in. */
const isSame = (filledIn: PayoutDraft) => (account: PayoutAccount) =>
  Object.entries(filledIn.details).every(([name, value]) => (value || '') === (account.details[name] || ''));

/** Both reject when the change was refused or got lost. */
export function usePayoutChanges() {
  const accountId = useAccount().account?.id ?? '';
  return {
    async save(payoutAccount: PayoutDraft) {
      // A new account may be there already: the answer to an earlier try can get lost on its way.
      const id = payoutAccount.id ?? (await readAccounts(accountId)).find(isSame(payoutAccount))?.id;
      await savePayoutDetails({ accountId, payoutAccount: { ...payoutAccount, id } });
      await readChanged(accountId);
    },
    async remove(id: string) {
      await deletePayoutDetails({ accountId, id });
      await readChanged(accountId);
    },
  };
}
