import clsx from 'clsx';
import type { ComponentProps, ReactNode } from 'react';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './NavbarMenuListItem.module.css';

interface Props extends Pick<ComponentProps<typeof Link>, 'state' | 'className'> {
  text: string;
  to: string;
  /** Opens in a tab of its own. */
  externalLink?: boolean;
  /** Gives way to the search on a tablet. */
  isSpare?: boolean;
  'data-test-id'?: string;
}

/** A link at the right end of the bar. */
export const NavbarMenuListItem = ({ text, to, externalLink, isSpare, className, ...rest }: Props) => (
  <li>
    <Link
      {...rest}
      to={to}
      className={clsx(styles.Item, isSpare && styles.Spare, className)}
      {...(externalLink && { target: '_blank', rel: 'noopener noreferrer' })}
    >
      {text}
    </Link>
  </li>
);

/** The one link that matters most there. */
export const NavbarListItemButton = (props: Props) => <NavbarMenuListItem {...props} className={styles.Button} />;

/** The links side by side. */
export const NavbarLinks = (props: { children: ReactNode; 'data-test-id'?: string }) => (
  <ul {...props} className={styles.Links} />
);
