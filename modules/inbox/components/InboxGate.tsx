import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { LoginRequired } from 'modules/auth/components/LoginRequired';
import { useAccount } from 'modules/auth/use-account';
import { PageLoading } from 'modules/page/components/PageLoading';

interface Props {
  /** What the page would show. */
  of: 'messages' | 'bookings';
  children: ReactNode;
}

/** Lets nobody in without an account, and tells what is behind the door. */
export function InboxGate({ of, children }: Props) {
  const { t } = useTranslation();
  const { account, loading } = useAccount();
  if (loading) return <PageLoading />;
  return account ? children : <LoginRequired title={t(`Forms.LoginSignup.${of}JoinTavendi`)} />;
}
