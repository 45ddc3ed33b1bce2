import clsx from 'clsx';
import type { ComponentProps } from 'react';
import styles from './PageContainer.module.css';

interface Props extends ComponentProps<'div'> {
  component?: 'div' | 'section' | 'main' | 'article' | 'header' | 'footer' | 'nav';
  topSpacing?: boolean;
  bottomSpacing?: boolean;
  /** Lets the browser leave the block out while it is off screen. */
  enableContentVisibility?: boolean;
}

/** The column that holds what a page shows. */
export const PageContainer = ({
  component: Element = 'div',
  topSpacing,
  bottomSpacing,
  enableContentVisibility,
  className,
  ...rest
}: Props) => (
  <Element
    {...rest}
    className={clsx(
      styles.PageContainer,
      topSpacing && styles.TopSpacing,
      bottomSpacing && styles.BottomSpacing,
      enableContentVisibility && styles.ContentVisibility,
      className,
    )}
  />
);
