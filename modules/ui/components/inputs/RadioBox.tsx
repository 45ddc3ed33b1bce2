import type { ComponentProps } from 'react';
import styles from './RadioBox.module.css';
import { RadioButton } from './RadioButton';

/** One of several choices, in a box that can be pressed as a whole. */
export const RadioBox = ({ children, ...rest }: ComponentProps<typeof RadioButton>) => (
  <label className={styles.RadioBox} data-size={rest.size}>
    <RadioButton {...rest} />
    <span>{children}</span>
  </label>
);
