import type { ComponentProps } from 'react';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './Box.module.css';

/** From a box to the page that has all of its subject. */
export const BoxLink = (props: Pick<ComponentProps<typeof LinkButton>, 'to' | 'onClick' | 'children'>) => (
  <LinkButton {...props} size="S" invertedBorder className={styles.Link} />
);
