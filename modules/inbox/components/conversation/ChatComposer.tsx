import { lazy, Suspense, useLayoutEffect, useRef, useState, type ChangeEvent, type SubmitEvent } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useWindowEvent } from 'core/browser/use-window-event';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import { PlusIcon } from 'modules/icons/components/PlusIcon';
import { SendIcon } from 'modules/icons/components/SendIcon';
import { drafts } from 'modules/conversations/unsent-words';
import { useInbox } from 'modules/conversations/use-inbox';
import styles from './ChatComposer.module.css';

const loadMenu = () => importWithRetry(() => import('../sharing/ShareMenu'));
const ShareMenu = lazy(loadMenu);

/** Where a message is written. What was begun is kept for each contact. */
export function ChatComposer({ contactId, account }: { contactId: string; account: Account }) {
  const { t } = useTranslation();
  const { sendMessage } = useInbox().actions.messages;
  const isMobile = useIsMobile();
  const [text, setText] = useState(() => drafts.read(contactId));
  const [isSharing, setIsSharing] = useState(false);
  const field = useRef<HTMLTextAreaElement>(null);
  const plus = useRef<HTMLButtonElement>(null);
  const words = text.trim();
  // A guest has nothing but a place to share, and only a phone knows it.
  const canShare = !!account.is_host || isMobile;

  useLayoutEffect(() => {
    const { style } = field.current!;
    style.height = '';
    style.height = `${Math.max(field.current!.scrollHeight, 56)}px`;
  }, [text]);

  // Another window may have written on, or sent it.
  useWindowEvent('storage', () => setText(drafts.read(contactId)));

  function change({ currentTarget }: ChangeEvent<HTMLTextAreaElement>) {
    setText(currentTarget.value);
    drafts.write(contactId, currentTarget.value);
  }

  function send(event: SubmitEvent) {
    event.preventDefault();
    drafts.write(contactId, '');
    if (words) {
      sendMessage({ message: words, to: contactId, from: account.id });
      setText('');
    }
    field.current?.focus();
  }

  return (
    <form noValidate className={styles.Composer} onSubmit={send}>
      {isSharing && (
        <Suspense fallback={null}>
          <ShareMenu contactId={contactId} account={account} opener={plus} onClose={() => setIsSharing(false)} />
        </Suspense>
      )}
      <div className={styles.Box}>
        <textarea
          ref={field}
          className={styles.Field}
          placeholder={t('Inbox.Conversation.writeMessage')}
          aria-label={t('Inbox.Conversation.writeMessage')}
          // oxlint-disable-next-line jsx-a11y/no-autofocus -- who opens a conversation beside its list wants to write; a phone's keyboard would cover it
          autoFocus={!isMobile}
          value={text}
          onChange={change}
        />
        {words && (
          <button className={styles.Button} aria-label={t('Common.Button.send')}>
            <SendIcon fill="var(--brand)" />
          </button>
        )}
        {!words && canShare && (
          <button
            type="button"
            ref={plus}
            className={styles.Button}
            aria-label={t('Inbox.Share.share')}
            aria-expanded={isSharing}
            onPointerEnter={() => void loadMenu()}
            // The second press of a double one was meant for the button that stood here before.
            onClick={({ detail }) => detail < 2 && setIsSharing(!isSharing)}
          >
            <PlusIcon width={28} height={28} fill="var(--success)" />
          </button>
        )}
      </div>
    </form>
  );
}
