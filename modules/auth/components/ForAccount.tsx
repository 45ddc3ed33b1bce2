import { Fragment, useEffect, useEffectEvent, useState, type ComponentType, type ReactNode } from 'react';
import { whenIdle } from 'core/analytics/when-idle';
import { hub } from 'core/hub';
import type { Account } from 'core/records/account';
import { LoadFailed } from 'modules/page/components/Loaded';
import { PageLoading } from 'modules/page/components/PageLoading';
import { refreshAccount } from '../refresh-account';
import { AccountContext, useAccount, type CurrentAccount } from '../use-account';
import { fetchLogin, LoginRequired } from './LoginRequired';
import { useAskToLogIn } from './LogInOverPage';

interface Props {
  /** What stands in its place for people who aren't logged in. */
  login?: ReactNode;
  /** Stands around whatever takes its place. */
  frame?: ComponentType<{ children: ReactNode }>;
  children: (account: Account, current: CurrentAccount) => ReactNode;
}

/**
 * What belongs to somebody: who isn't logged in can do so in its place. When the session ends it stays, with all that was
 * typed, and the log-in lies over it. It goes with the account: at a log-out, or when another one comes.
 */
export function ForAccount({ login = <LoginRequired />, frame: Frame = Fragment, children }: Props) {
  const current = useAccount();
  const [seen, setSeen] = useState<CurrentAccount>();
  const [kept, setKept] = useState<CurrentAccount>();
  // One that has left may still be there for a moment, and isn't kept once more.
  if (current !== seen) {
    setSeen(current);
    if (current.account) setKept(current);
  }
  useEffect(() => {
    const left = hub.accountLeft$.subscribe(() => setKept(undefined));
    return () => left.unsubscribe();
  }, []);

  const hasEnded = !current.loading && !current.account && !!kept;
  const ask = useEffectEvent(useAskToLogIn());
  useEffect(() => {
    if (hasEnded) ask();
  }, [hasEnded]);

  const shown = current.account ? current : kept;
  const isShown = !!shown;
  useEffect(() => {
    if (isShown) whenIdle(fetchLogin);
  }, [isShown]);
  if (!shown?.account) {
    const waiting = current.hasFailed ? <LoadFailed retry={() => void refreshAccount()} /> : <PageLoading />;
    return <Frame>{current.loading ? waiting : login}</Frame>;
  }
  return (
    <AccountContext value={shown}>
      <Fragment key={shown.account.id}>{children(shown.account, shown)}</Fragment>
    </AccountContext>
  );
}
