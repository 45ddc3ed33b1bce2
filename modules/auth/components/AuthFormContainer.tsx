import { useEffect, useEffectEvent, useState, type ReactNode } from 'react';
import { browserHistory } from 'core/navigation/history';
import { LoadFailed } from 'modules/page/components/Loaded';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { refreshAccount } from '../refresh-account';
import { useAccount } from '../use-account';
import styles from './AuthFormContainer.module.css';

interface Props {
  /** Leads on whoever is logged in, by this form or in any other way; home, unless told otherwise. */
  afterLogin?: () => unknown;
  testId: string;
  children: ReactNode;
}

/** Holds a way to log in or to sign up. Nobody who is logged in gets to see it. */
export function AuthFormContainer({ afterLogin = () => browserHistory.replace('/'), testId, children }: Props) {
  const { loading, account, realAccountId, hasFailed } = useAccount();
  const [isOpen, setIsOpen] = useState(false);
  // The form that has just logged somebody in stays until the next page takes its place.
  if (!isOpen && !loading && !realAccountId) setIsOpen(true);
  // A session from before may have expired: only its account tells that it holds.
  const isLoggedIn = !!(isOpen ? realAccountId : account);

  const leadOn = useEffectEvent(() => void afterLogin());
  useEffect(() => {
    if (isLoggedIn) leadOn();
  }, [isLoggedIn]);

  const waiting = hasFailed ? <LoadFailed retry={() => void refreshAccount()} /> : <LoadingDots />;
  return (
    <div className={styles.AuthFormContainer} data-test-id={testId}>
      {isOpen ? children : waiting}
    </div>
  );
}
