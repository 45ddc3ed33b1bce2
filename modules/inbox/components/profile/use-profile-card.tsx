import { useState } from 'react';
import { useAccount } from 'modules/auth/use-account';
import { ProfileCompletionWizard } from './ProfileCompletionWizard';
import { stepsFor } from './profile-completion-steps';

/** The card above the lists of the inbox, for those whose profile lacks something when the page opens. It stays until the page is left. */
export function useProfileCard() {
  const { account } = useAccount();
  const [isShown] = useState(() => !!account && stepsFor(account).length > 0);
  return isShown && account && <ProfileCompletionWizard account={account} />;
}
