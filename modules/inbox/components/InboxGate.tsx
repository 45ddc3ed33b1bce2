import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { LoginRequired } from 'modules/auth/components/LoginRequired';
import { useAccount } from 'modules/auth/use-account';
import { Page } from 'modules/page/components/Page';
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
  if (!account) return <LoginRequired title={t(`Forms.LoginSignup.${of}JoinTavendi`)} />;
  return (
    <Page column="none" title={t(`Navbar.Buttons.${of}`)}>
      {children}
    </Page>
  );
}
