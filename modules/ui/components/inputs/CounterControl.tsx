import clsx from 'clsx';
import { useId, type ReactNode } from 'react';
import styles from './CounterControl.module.css';

interface Props {
  value: number;
  /** What stands there in place of the number. */
  shownValue?: string;
  /** The buttons are drawn as idle at these bounds; the owner keeps them. */
  minValue: number;
  maxValue: number;
  onIncrease: () => void;
  onDecrease: () => void;
  className?: string;
  /** The label. */
  children?: ReactNode;
}

/** A number between a minus and a plus. */
export function CounterControl({
  value,
  shownValue = String(value),
  minValue,
  maxValue,
  onIncrease,
  onDecrease,
  className,
  children,
}: Props) {
  const id = useId();
  const button = (sign: '−' | '+', isIdle: boolean) => ({
    id: id + sign,
    'aria-label': sign,
    'aria-labelledby': `${id}label ${id}${sign}`,
    'aria-disabled': isIdle,
    className: clsx(styles.RoundButton, sign === '+' && styles.RoundButtonPlus, isIdle && styles['RoundButton--disabled']),
  });
  return (
    <div className={clsx(styles.CounterControl, className)}>
      <span id={`${id}label`} className={styles.Label}>
        {children}
      </span>
      <span className={styles.ButtonsContainer}>
        <button type="button" {...button('−', value <= minValue)} data-test-id="decreaseCounterButton" onClick={onDecrease} />
        <output className={styles.Value} data-test-id="counterValue">
          {shownValue}
        </output>
        <button type="button" {...button('+', value >= maxValue)} data-test-id="increaseCounterButton" onClick={onIncrease} />
      </span>
    </div>
  );
}
