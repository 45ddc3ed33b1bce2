/*
 * Draws a shared place as a map button that fills a 16:9 box, within the common message frame. A
 * message without a location keeps its frame, with nothing inside.
 */
import type { Account } from 'core/records/account';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import { LocationMapButton } from '../sharing/LocationMapButton';
import { Entry } from './Entry';
import styles from './SharedCard.module.css';

interface Props {
  message: ClassifiedMessage;
  account: Account;
  /** The other one's. */
  firstName: string;
}

/** A place on the map. */
export function SharedLocationEntry({ message, account, firstName }: Props) {
  // The sender's id is compared with the reader's, so the message counts as own only for its
  // sender.
  const { location, from } = message.message;
  return (
    <Entry message={message} isOwn={from === account.id} firstName={firstName}>
      {location && (
        <AspectRatio aspectRatio="16:9" className={styles.Location}>
          {(fill) => <LocationMapButton latitude={location.lat} longitude={location.lng} className={fill} />}
        </AspectRatio>
      )}
    </Entry>
  );
}
