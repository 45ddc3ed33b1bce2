import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import styles from './MarkedList.module.css';

/** What ends, each with a cross, and what there is, each with a tick. */
export const MarkedList = ({ losses = [], gains }: { losses?: readonly string[]; gains: readonly string[] }) => (
  <ul className={styles.MarkedList}>
    {losses.map((text) => (
      <li key={text}>
        <CloseIcon className={styles.Loss} width={12} height={12} /> {text}
      </li>
    ))}
    {gains.map((text) => (
      <li key={text}>
        <CheckmarkIcon className={styles.Gain} width={14} height={12} /> {text}
      </li>
    ))}
  </ul>
);
