/*
 * Shows a request for another date: the words sent along with it, and a line that says how the
 * request stands. One derived state picks that line and also decides whether the button for a new
 * date appears, so the two can't disagree. The button needs a trip_id as well, since its path is
 * built from it.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import type { InboxMessage } from 'core/records/message';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './AutomaticMessage.module.css';
import { Paragraphs } from './Paragraphs';

/** A host who can't come at the time of a booking asks the guest for another one. */
export function RescheduleRequestEntry({ message, account }: { message: InboxMessage; account: Account }) {
  const { t } = useTranslation();
  const { id, to, requestStatus, trip_id, parameters } = message;
  const isReceiver = to === account.id;

  // The same status reads differently on each side: READ gives 'pickInTime' to the receiver and
  // 'waiting' to the sender. A status not named here, or a missing one, counts as expired.
  function getState() {
    if (requestStatus === 'ACCEPTED') return isReceiver ? 'changed' : 'guestChanged';
    if (requestStatus === 'READ' || requestStatus === 'UNREAD') return isReceiver ? 'pickInTime' : 'waiting';
    return 'expired';
  }
  const state = getState();

  return (
    <>
      <h3>{t('UserEnvironment.RescheduleModal.rescheduleRequest')}</h3>
      <Paragraphs text={parameters?.message} />
      <p className={styles.State}>{t(`Inbox.Reschedule.${state}`)}</p>
      {state === 'pickInTime' && trip_id && (
        <div className={styles.Actions}>
          <LinkButton to={`/reschedule/${trip_id}/date-time/`} state={{ userRequest: id }} className={styles.Wide}>
            {t('Inbox.Reschedule.pick')}
          </LinkButton>
        </div>
      )}
    </>
  );
}
