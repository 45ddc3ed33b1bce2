import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import styles from './FancyCheckbox.module.css';

/** Reads like the change event of a checkbox, so that one handler serves both. */
export interface SwitchEvent {
  target: { name: string; checked: boolean; type: 'checkbox' };
}

interface Props extends Omit<ComponentProps<'button'>, 'onClick' | 'children'> {
  name: string;
  checked: boolean;
  /** Told the wanted state; the switch moves when its owner passes that on. */
  onClick?: (event: SwitchEvent) => void;
}

/** An on/off switch. Name it by a label around it, or by `aria-label`. */
export const FancyCheckbox = ({ name, checked, onClick, className, ...rest }: Props) => (
  <button
    data-test-id="FancyCheckbox"
    {...rest}
    type="button"
    role="switch"
    aria-checked={checked}
    className={clsx(styles.underlay, checked && styles['underlay--checked'], className)}
    onClick={() => onClick?.({ target: { name, checked: !checked, type: 'checkbox' } })}
  >
    <span className={clsx(styles.lever, checked && styles['lever--checked'])}>
      {checked ? (
        <CheckmarkIcon className={styles.checkMarkIcon} width={10} height={10} />
      ) : (
        <CrossIcon className={styles.crossIcon} width={10} height={10} />
      )}
    </span>
  </button>
);
