import clsx from 'clsx';
import type { ClassifiedMessage } from 'modules/conversations/conversation';
import styles from './ChatBubble.module.css';
import { Entry } from './Entry';
import { Paragraphs } from './Paragraphs';

/** What the reader has written. */
export const OwnChatBubble = ({ message }: { message: ClassifiedMessage }) => (
  <Entry isOwn message={message} firstName="">
    <div className={clsx(styles.Bubble, styles.Own)}>
      <Paragraphs text={message.message.body} />
    </div>
  </Entry>
);

/** What the other one has written. */
export const ContactChatBubble = ({ message, firstName }: { message: ClassifiedMessage; firstName: string }) => (
  <Entry isOwn={false} message={message} firstName={firstName}>
    <div className={styles.Bubble}>
      <Paragraphs text={message.message.body} />
    </div>
  </Entry>
);
