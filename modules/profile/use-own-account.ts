import { useAccount } from 'modules/auth/use-account';

/** The host whose profile it is. The pages of the profile are drawn for nobody else. */
export function useOwnAccount() {
  const { account } = useAccount();
  if (!account) throw new Error('Nobody is logged in');
  return account;
}
