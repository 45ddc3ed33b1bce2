import clsx from 'clsx';
import type { ComponentProps } from 'react';
import { ExclamationIcon } from 'modules/icons/components/ExclamationIcon';
import styles from './FieldError.module.css';

/** What is wrong with a field, to stand below it. The field names it by its id in `aria-describedby`. */
export const FieldError = ({ className, children, ...rest }: ComponentProps<'span'>) => (
  <span {...rest} className={clsx(styles.FieldError, className)}>
    <ExclamationIcon className={styles.Icon} width={14} height={14} />
    <span>{children}</span>
  </span>
);
