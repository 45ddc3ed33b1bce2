/*
 * Arranges a conversation from top to bottom: header, notices, entries, composer, and the details
 * pane once the contact is known. It holds no state of its own; everything about the conversation
 * comes in as props, while the way back to the list comes from the contact list path. The account
 * goes to both the entries and the composer.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { Title } from 'modules/page/components/Title';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import type { ConversationState } from 'modules/conversations/conversation';
import type { InboxContact } from 'modules/conversations/inbox-state';
import { useContactListPath } from 'modules/inbox/use-contact-list-path';
import { ContactDetailsRoute } from '../details/ContactDetailsRoute';
import { ChatComposer } from './ChatComposer';
import { ChatContainer } from './ChatContainer';
import { ChatEntries } from './ChatEntries';
import styles from './ConversationLayout.module.css';

interface Props {
  contactId: string;
  /**
   * Undefined until it has been read. The header then has no name and no link to the details, and
   * the entries get an empty first name, but the composer is there already.
   */
  contact: InboxContact['contact'];
  /** Asks again who the other one is, which couldn't be read. */
  retryContact?: () => void;
  conversation: ConversationState;
  account: Account;
  /**
   * Whether the total is larger than the number of stored messages held here; unsent ones don't
   * count.
   */
  hasMoreMessages: boolean;
  onFetchMoreMessages: () => void;
  /**
   * Only adds a notice: neither the entries nor the composer are told of it.
   */
  offline: boolean;
}

/** The other one above, what was said, and what is being written below. */
export function ConversationLayout({ contactId, contact, retryContact, offline, ...entries }: Props) {
  const { t } = useTranslation();
  // The path is the start of the details link; back is used only on a phone, where its link
  // replaces the current place in the history.
  const { path, isMobile, back } = useContactListPath();
  // On a phone it is a page of its own.
  const Heading = isMobile ? 'h1' : 'h2';
  // What the signature doesn't name is gathered in entries and spread into ChatEntries, so a new
  // prop must be named there if it isn't meant for the list.
  return (
    <ChatContainer>
      <header className={styles.Header}>
        {isMobile && (
          <Link replace to={back.to} state={back.state} className={styles.Back} aria-label={t('UserEnvironment.Common.back')}>
            <ChevronIcon direction="left" width={8} height={14} fill="currentColor" />
          </Link>
        )}
        {contact && (
          <>
            <Avatar size={40} url={contact.photo} />
            <Title>{contact.firstName}</Title>
            <Heading className={styles.Name}>{contact.firstName}</Heading>
            <Link to={`${path}/${contactId}/details/`} className={styles.Details}>
              {t('UserEnvironment.Common.details')}
            </Link>
          </>
        )}
      </header>
      {retryContact && (
        <p role="alert" className={styles.Offline}>
          {t('Errors.notLoaded')}{' '}
          <button type="button" className={styles.Retry} onClick={retryContact}>
            {t('Errors.tryAgain')}
          </button>
        </p>
      )}
      {offline && (
        <p role="status" className={styles.Offline}>
          {t('Inbox.Conversation.offline')}
        </p>
      )}
      <ChatEntries contactId={contactId} contactFirstName={contact?.firstName ?? ''} {...entries} />
      <ChatComposer contactId={contactId} account={entries.account} />
      {contact && <ContactDetailsRoute contact={contact} />}
    </ChatContainer>
  );
}
