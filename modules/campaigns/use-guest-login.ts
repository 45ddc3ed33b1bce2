import { useCallback, useState } from 'react';
import { tabStorage } from 'core/browser/device-storage';

const KEY = 'loggedAsGuest';

/** Whether a partner's visitor goes on without an account. The choice holds on every partner's page, as long as the tab is open. */
export function useGuestLogin() {
  const [isGuest, setIsGuest] = useState(() => tabStorage.read(KEY) === 'true');
  const loginAsGuest = useCallback(() => {
    tabStorage.write(KEY, 'true');
    setIsGuest(true);
  }, []);
  return { isGuest, loginAsGuest };
}
