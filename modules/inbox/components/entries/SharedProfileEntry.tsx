/*
 * Looks up the host whose id the message carries and shows the card within the common message
 * frame, with dots while the message is being sent.
 */
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Account } from 'core/records/account';
import { useHost } from 'modules/experience/use-host';
import { Loaded } from 'modules/page/components/Loaded';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { LocalProfileCard } from '../sharing/LocalProfileCard';
import { Entry } from './Entry';
import styles from './SharedCard.module.css';

/** The card of a host; of one who isn't there any more, nothing. */
export function SharedProfileEntry({ message, account }: { message: ClassifiedMessage; account: Account }) {
  const { profile_id = '', from } = message.message;
  const load = useHost(profile_id);
  // Must stay below the hook, as hooks can't be skipped between renders. Returning here, before
  // the frame, keeps an empty entry out of the conversation.
  if (load.status === LOADING_STATUS.NOT_FOUND) return null;
  return (
    <Entry message={message} isOwn={from === account.id}>
      <div className={styles.Profile}>
        {message.isSending ? <LoadingDots /> : <Loaded from={load}>{(host) => <LocalProfileCard host={host} />}</Loaded>}
      </div>
    </Entry>
  );
}
