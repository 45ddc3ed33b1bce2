import { Button } from 'modules/ui/components/buttons/Button';
import { Emoji } from 'modules/ui/components/text/Emoji';
import styles from './PerformanceFailed.module.css';

/** In place of figures that could not be read, with another try. */
export const PerformanceFailed = ({ retry }: { retry: () => void }) => (
  <div role="alert" className={styles.PerformanceFailed}>
    <p>
      An error occurred while getting your stats <Emoji label="Sad face">😞</Emoji>
    </p>
    <Button size="S" invertedBorder onClick={retry}>
      Try again
    </Button>
  </div>
);
