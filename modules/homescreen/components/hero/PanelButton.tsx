import clsx from 'clsx';
import { useId, type ComponentProps, type ReactNode } from 'react';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './SearchBlock.module.css';

interface Props extends ComponentProps<'button'> {
  isOpen: boolean;
  icon?: ReactNode;
  /** What stands there is a question, not a choice yet. */
  isEmpty?: boolean;
}

/** A field of the search that shows what was chosen, and opens a panel to choose in. */
export function PanelButton({ isOpen, icon, isEmpty, children, ...rest }: Props) {
  const textId = useId();
  return (
    <button
      {...rest}
      type="button"
      aria-describedby={textId}
      aria-expanded={isOpen}
      className={clsx(styles.Field, isOpen && styles.ButtonActive)}
    >
      {icon}
      <span id={textId} className={clsx(styles.Text, isEmpty && styles.Empty)}>
        {children}
      </span>
      <ChevronIcon direction="down" width={11} height={7} className={clsx(styles.Chevron, isOpen && styles.ChevronIconRotated)} />
    </button>
  );
}
