import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { ContactLayer } from './ContactLayer';
import styles from './LoadingModal.module.css';

/** While something is on its way that shouldn't be left alone. */
export const LoadingModal = ({ text }: { text: string }) => (
  <ContactLayer title={text} breakpoint={768}>
    <div className={styles.LoadingModal}>
      <h1 className={styles.Text}>{text}</h1>
      <LoadingDots />
    </div>
  </ContactLayer>
);
