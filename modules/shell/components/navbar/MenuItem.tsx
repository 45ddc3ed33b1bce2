import clsx from 'clsx';
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { openExternalPage } from 'core/navigation/external-pages';
import type { IconProps } from 'modules/icons/Icon';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './MenuItem.module.css';

interface RowProps {
  /** With its size, as the drawings differ in weight. */
  icon?: [icon: ComponentType<IconProps>, width: number, height: number];
  /** For narrow windows only. */
  isMobileOnly?: boolean;
  isHighlighted?: boolean;
  className?: string;
  children?: ReactNode;
}

/** One row of a menu: what it says, and its icon at the right end. */
export function MenuItem({ icon, isMobileOnly, isHighlighted, className, children }: RowProps) {
  const [Icon, width, height] = icon ?? [];
  return (
    <li className={clsx(styles.MenuItem, isMobileOnly && styles.MobileOnly, isHighlighted && styles.HighlightedItem, className)}>
      {children}
      <span className={styles.IconContainer}>{Icon && <Icon width={width} height={height} className={styles.Icon} />}</span>
    </li>
  );
}

type LinkProps = RowProps & Pick<ComponentProps<typeof Link>, 'to' | 'state' | 'onClick'>;

/** A row that leads to a page of the program. */
export const MenuLink = ({ to, state, onClick, children, ...row }: LinkProps) => (
  <MenuItem {...row}>
    <Link to={to} state={state} onClick={onClick} className={styles.MenuItemButton}>
      {children}
    </Link>
  </MenuItem>
);

/** A row that leads out of the program. */
export const MenuPage = ({ url, onClick, children, ...row }: RowProps & { url: string; onClick?: () => void }) => (
  <MenuItem {...row}>
    <a
      href={url}
      className={styles.MenuItemButton}
      onClick={(event) => {
        event.preventDefault();
        void openExternalPage(url);
        onClick?.();
      }}
    >
      {children}
    </a>
  </MenuItem>
);
