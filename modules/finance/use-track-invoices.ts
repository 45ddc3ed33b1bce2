import { Analytics } from 'core/analytics/analytics';
import { useAccount } from 'modules/auth/use-account';

export const trackInvoices = (action: string, label: string) => Analytics.track('Invoice overview', action, label);

/** For what is counted by the person who is logged in. */
export function useTrackInvoices() {
  const { realAccountId = '' } = useAccount();
  return (action: string) => trackInvoices(action, realAccountId.replaceAll('-', ''));
}
