/*
 * Shows the message's title and a small button to the page of the review, whose path is built from
 * the message's review_id.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { InboxMessage } from 'core/records/message';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './AutomaticMessage.module.css';

/** A guest has reviewed a tour. */
export function ReviewUpdateEntry({ message: { title, review_id } }: { message: InboxMessage }) {
  const { t } = useTranslation();
  return (
    <>
      <p>{title}</p>
      <div className={styles.Actions}>
        <LinkButton size="S" to={`/host/review/${review_id}`}>
          {t('Inbox.Review.see')}
        </LinkButton>
      </div>
    </>
  );
}
