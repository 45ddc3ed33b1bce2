import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './TimeLists.module.css';

/** Moves a list of times by one. The arrow keys do the same, so that Tab needn't stop here. */
export const StepButton = ({
  direction,
  disabled,
  onClick,
}: {
  direction: 'top' | 'bottom';
  disabled: boolean;
  onClick: () => void;
}) => (
  <button type="button" tabIndex={-1} aria-hidden className={styles.StepButton} disabled={disabled} onClick={onClick}>
    <ChevronIcon direction={direction} width={15} height={9} />
  </button>
);
