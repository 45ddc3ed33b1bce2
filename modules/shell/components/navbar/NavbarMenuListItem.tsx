import clsx from 'clsx';
import type { ComponentProps, ReactNode } from 'react';
import { wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './NavbarMenuListItem.module.css';

interface Props extends Pick<ComponentProps<typeof Link>, 'state' | 'className'> {
  text: string;
  to: string;
  /** Opens in a tab of its own. */
  externalLink?: boolean;
  /** Stands at the corner of the link when there is news behind it. */
  notificationBubble?: ReactNode;
  'data-test-id'?: string;
}

/** A link at the right end of the bar. */
export function NavbarMenuListItem({ text, to, externalLink, notificationBubble, className, ...rest }: Props) {
  const here = wordsOf(useLocation().pathname);
  const target = wordsOf(to);
  const isHere = target.length > 0 && target.every((word, at) => word === here[at]);
  return (
    <li>
      <Link
        {...rest}
        to={to}
        aria-current={isHere ? 'page' : undefined}
        className={clsx(styles.Item, className)}
        {...(externalLink && { target: '_blank', rel: 'noopener noreferrer' })}
      >
        {text}
        {notificationBubble}
      </Link>
    </li>
  );
}

/** The one link that matters most there. */
export const NavbarListItemButton = (props: Props) => <NavbarMenuListItem {...props} className={styles.Button} />;

/** The links side by side. */
export const NavbarLinks = (props: { children: ReactNode; 'data-test-id'?: string }) => (
  <ul {...props} className={styles.Links} />
);
