import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Account } from 'core/records/account';
import { useHost } from 'modules/experience/use-host';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { LocalProfileCard } from '../sharing/LocalProfileCard';
import { Entry } from './Entry';
import styles from './SharedCard.module.css';

/** The card of a host; of one who can't be read, nothing. */
export function SharedProfileEntry({ message, account }: { message: ClassifiedMessage; account: Account }) {
  const { profile_id = '', from } = message.message;
  const { status, data: host } = useHost(profile_id);
  if (status === LOADING_STATUS.FAILED || status === LOADING_STATUS.NOT_FOUND) return null;
  return (
    <Entry message={message} isOwn={from === account.id}>
      <div className={styles.Profile}>{host && !message.isSending ? <LocalProfileCard host={host} /> : <LoadingDots />}</div>
    </Entry>
  );
}
