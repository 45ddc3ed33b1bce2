import type { ComponentProps } from 'react';
import { Carousel } from './Carousel';
import styles from './CardRow.module.css';

/** Cards with a picture at their top side by side, three at a time in wide windows. Each is a list item. */
export const CardRow = ({ children, onSideButton }: Pick<ComponentProps<typeof Carousel>, 'children' | 'onSideButton'>) => (
  <Carousel
    onSideButton={onSideButton}
    containerClassName={styles.Container}
    className={styles.CardRow}
    previousButtonClassName={styles.Button}
    nextButtonClassName={styles.Button}
  >
    {children}
  </Carousel>
);
