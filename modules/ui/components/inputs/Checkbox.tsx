import clsx from 'clsx';
import { memo, useEffect, useId, useRef, type ComponentProps, type ReactNode } from 'react';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import styles from './Checkbox.module.css';

interface Props extends Omit<ComponentProps<'input'>, 'value' | 'type' | 'ref'> {
  /** Its text is also the id, unless another one is given. */
  value?: unknown;
  /** Some, but not all, of what the box stands for is chosen. */
  indeterminate?: boolean;
  iconClassName?: string;
  labelClassName?: string;
  /** The label doesn't toggle the box, for rows that answer clicks themselves. */
  withoutHtmlFor?: boolean;
  /** The label. */
  children?: ReactNode;
}

export const Checkbox = memo(function Checkbox(props: Props) {
  const { value, id, indeterminate = false, className, iconClassName, labelClassName, withoutHtmlFor, children, ...rest } = props;
  const box = useRef<HTMLInputElement>(null);
  const ownId = useId();
  const text = value === undefined ? undefined : String(value);
  const boxId = id ?? text ?? ownId;
  const labelId = `${ownId}label`;

  // Every press clears the mark, so it is set again each time.
  useEffect(() => {
    box.current!.indeterminate = indeterminate;
  });

  return (
    <div className={clsx(styles.CheckboxRow, rest.disabled && styles.CheckboxRowDisabled, className)}>
      <span className={styles.CheckboxWrapper}>
        <input
          aria-labelledby={children && withoutHtmlFor ? labelId : undefined}
          {...rest}
          ref={box}
          type="checkbox"
          id={boxId}
          value={text}
          className={styles.CheckboxInput}
        />
        {rest.checked && (
          <span className={clsx(styles.Checkmark, iconClassName)}>
            <CheckmarkIcon className={styles.Icon} width={12} height={9} />
          </span>
        )}
      </span>
      {children && (
        <label id={labelId} htmlFor={withoutHtmlFor ? undefined : boxId} className={clsx(styles.CheckboxLabel, labelClassName)}>
          {children}
        </label>
      )}
    </div>
  );
});
