import { tabStorage } from 'core/browser/device-storage';
import { useLocation } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';

const STAYS = 'no-host-redirect';

/**
 * Whether a host is to be led on to the host's own home. Whoever asked to see the page as guests do stays for as long as the
 * tab is open.
 */
export function useHostRedirect() {
  const { search } = useLocation();
  const { account } = useAccount();
  if (search.includes('?noHostRedirect')) tabStorage.write(STAYS, 'true');
  return !!account?.is_host && tabStorage.read(STAYS) !== 'true';
}
