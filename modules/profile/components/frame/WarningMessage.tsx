import { WarningIcon } from 'modules/icons/components/WarningIcon';
import styles from './Message.module.css';

/** What is missing, or went wrong, in one line. */
export const WarningMessage = ({ text }: { text: string }) => (
  <p role="alert" className={styles.Message}>
    <WarningIcon width={20} height={20} className={styles.Warning} />
    <span>{text}</span>
  </p>
);
