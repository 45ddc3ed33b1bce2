import { lazy, Suspense, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useAccount } from 'modules/auth/use-account';
import { stepsFor } from 'modules/inbox/profile-steps';
import styles from './ProfileCard.module.css';

/** Most have a complete profile. */
const ProfileCompletionWizard = lazy(async () => ({
  default: (await importWithRetry(() => import('./ProfileCompletionWizard'))).ProfileCompletionWizard,
}));

/**
 * The card beside the lists of the inbox, for those whose profile lacks something when the list opens. It stays until the
 * list is left.
 */
export function useProfileCard() {
  const { account } = useAccount();
  const [isShown] = useState(() => !!account && stepsFor(account).length > 0);
  if (!isShown || !account) return null;
  return (
    <Suspense fallback={<div className={styles.Place} />}>
      <ProfileCompletionWizard account={account} />
    </Suspense>
  );
}
