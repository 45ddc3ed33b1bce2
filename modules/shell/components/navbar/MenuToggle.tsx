/*
 * Shows the account's picture as a button and opens the navbar's menu below it. The menu is a
 * chunk of its own, fetched early when the pointer enters the button. Whether the account is a
 * host decides on the chevron here and is passed on to the menu.
 */
import clsx from 'clsx';
import { Suspense, lazy, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { DEFAULT_AVATAR_URL } from 'core/constants/build-values';
import { useAccount } from 'modules/auth/use-account';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Popover } from 'modules/ui/components/layers/Popover';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './MenuToggle.module.css';

/**
 * One loader for the early fetch and for lazy, so the click reuses what the hover began.
 */
const loadList = () => importWithRetry(() => import('./NavbarMenuList'));
const NavbarMenuList = lazy(loadList);

/** The face of the account in use, which opens its menu. */
export function MenuToggle() {
  // The account may be absent, hence the optional reads: the button then has no title, counts as a
  // guest's and shows the default picture. An empty photo falls back to that picture too.
  const { account } = useAccount();
  const [isOpen, setIsOpen] = useState(false);
  const isHost = !!account?.is_host;
  // Handed to the popover and to the menu's entries, so that picking an entry also closes the
  // menu.
  const close = () => setIsOpen(false);
  return (
    <div className={styles.MenuToggle}>
      <button
        type="button"
        aria-label="Toggle navigation menu"
        aria-expanded={isOpen}
        title={account?.firstName}
        className={styles.ProfileItem}
        onPointerEnter={() => void loadList()}
        onClick={() => setIsOpen(!isOpen)}
      >
        <Avatar url={account?.photo || DEFAULT_AVATAR_URL} size={46} />
        {isHost && (
          <ChevronIcon direction="bottom" width={9} height={5} className={clsx(styles.Chevron, isOpen && styles.Turned)} />
        )}
      </button>
      <Popover show={isOpen} name="navbarMenu" underNavbar className={styles.Menu} onClose={close}>
        <Suspense fallback={null}>
          <NavbarMenuList isHost={isHost} onClick={close} />
        </Suspense>
      </Popover>
    </div>
  );
}
