import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { LoginRequired } from 'modules/auth/components/LoginRequired';
// What is behind the door comes with it, instead of when somebody first opens the inbox.
import { createInbox } from 'modules/conversations/inbox';
import { provideInbox } from 'modules/conversations/use-inbox';

provideInbox(createInbox);

interface Props {
  /** What the page would show. */
  of: 'messages' | 'bookings';
  children: ReactNode;
}

/** Lets nobody in without an account, and tells what is behind the door. */
export function InboxGate({ of, children }: Props) {
  const { t } = useTranslation();
  return <ForAccount login={<LoginRequired title={t(`Forms.LoginSignup.${of}JoinTavendi`)} />}>{() => children}</ForAccount>;
}
