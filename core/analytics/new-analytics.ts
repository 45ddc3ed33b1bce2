let accountId: string | null = null;

/** The newer reports, which carry the account. */
export const NewAnalytics = {
  setAccount(account: { id: string }) {
    accountId = account.id;
  },
  resetAccount() {
    accountId = null;
  },
  get accountId() {
    return accountId;
  },
};
