import clsx from 'clsx';
import type { ComponentProps, ElementType } from 'react';
import styles from './Card.module.css';

type Props<Kind extends ElementType> = Omit<ComponentProps<Kind>, 'as'> & {
  /** What is drawn: a link, a list item … */
  as?: Kind;
  moreDepth?: boolean;
  noHover?: boolean;
  className?: string;
};

/** A tile that rises a little when it is pointed at. */
export function Card<Kind extends ElementType = 'div'>({ as, moreDepth, noHover, className, ...rest }: Props<Kind>) {
  const Element: ElementType = as ?? 'div';
  return (
    <Element {...rest} className={clsx(styles.Card, className, moreDepth && styles.CardMoreDepth, noHover && styles.NoHover)} />
  );
}
