/*
 * Draws one payout method as a list item with a radio button, its benefits and an optional
 * warning. It holds no choice itself: the parent says what is chosen or disabled and hears of a
 * change through `onChoose`. All options share one radio name, so the browser treats them as one
 * group.
 */
import clsx from 'clsx';
import { useId, type ReactNode } from 'react';
import type { PayoutMethod } from 'core/records/payout';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { RadioButton } from 'modules/ui/components/inputs/RadioButton';
import styles from './MethodOption.module.css';

interface Props {
  method: PayoutMethod;
  isChosen: boolean;
  isDisabled: boolean;
  onChoose: () => void;
  /** Why it can't be chosen, or what to know before it is removed. */
  children?: ReactNode;
}

/** One way to be paid. */
export function MethodOption({ method: { id, name, benefits }, isChosen, isDisabled, onChoose, children }: Props) {
  // Ties the warning to the radio button for screen readers. The reference is set only with
  // `children`, since the paragraph bearing this id exists only then.
  const warningId = useId();
  return (
    <li className={styles.MethodOption}>
      <label className={clsx(styles.Label, isDisabled && styles.Disabled)}>
        <RadioButton
          size="S"
          name="payoutMethod"
          value={id}
          checked={isChosen}
          disabled={isDisabled}
          onChange={onChoose}
          aria-describedby={children ? warningId : undefined}
        />
        <span>
          <span className={styles.Name}>{name}</span>
          {benefits.map((benefit) => (
            <span key={benefit} className={styles.Benefit}>
              • {benefit}
            </span>
          ))}
        </span>
      </label>
      {children && (
        <p id={warningId} className={styles.Warning}>
          <WarningIcon width={20} height={19} />
          <span>{children}</span>
        </p>
      )}
    </li>
  );
}
