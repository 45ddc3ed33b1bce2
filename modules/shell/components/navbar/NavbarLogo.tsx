/*
 * Draws the logo at the left of the navbar in one of three ways. In the app there is none, a guest
 * on a phone gets a button that opens the menu, and everybody else gets a link home, which for
 * hosts is their own start page. The menu is a chunk of its own, shared with the menu behind the
 * account's picture.
 */
import clsx from 'clsx';
import { Suspense, lazy, useEffect, useState } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { LogoMark } from 'modules/icons/components/LogoMark';
import { Link } from 'modules/ui/components/buttons/Link';
import { Popover } from 'modules/ui/components/layers/Popover';
import { platformTests } from 'platform/device';
import styles from './NavbarLogo.module.css';

/**
 * Called on pointer down and on focus, which both come before the click. A finger doesn't hover,
 * so the press is the earliest sign there, and focus covers the keyboard.
 */
const loadList = () => importWithRetry(() => import('./NavbarMenuList'));
const NavbarMenuList = lazy(loadList);

interface Props {
  transparent: boolean;
  isMobile: boolean;
  isHost: boolean;
}

/** Leads home; on a guest's phone it opens the menu. */
export function NavbarLogo({ transparent, isMobile, isHost }: Props) {
  // Comes before the other cases, so the app draws no logo whatever the window's width or the
  // account.
  if (platformTests.isAppBuild()) return null;
  // A component of its own because it needs state and an effect, and hooks must not follow an
  // early return.
  if (isMobile && !isHost) return <MobileMenuLogo transparent={transparent} />;
  return (
    <Link to={isHost ? '/host/home/' : '/'} aria-label="Back to homepage" className={styles.Logo}>
      <LogoMark width={48} height={32} color={transparent ? 'white' : undefined} />
    </Link>
  );
}

function MobileMenuLogo({ transparent }: Pick<Props, 'transparent'>) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  useEffect(() => {
    // The class sits on the body, outside what React draws here, so it has to be kept in step with
    // isOpen by hand.
    document.body.classList.toggle('fixedMobileMenu', isOpen);
    // Runs before each change and on unmounting. Without it, leaving the page or widening the
    // window while the menu is open would leave the class on the body.
    return () => document.body.classList.remove('fixedMobileMenu');
  }, [isOpen]);
  // The mark is white only on a transparent bar with the menu closed; opening the menu gives it
  // its colour back.
  return (
    <div>
      <button
        type="button"
        aria-label="menu"
        aria-expanded={isOpen}
        className={styles.Logo}
        onPointerDown={() => void loadList()}
        onFocus={() => void loadList()}
        onClick={() => setIsOpen(!isOpen)}
      >
        <LogoMark width={48} height={32} color={transparent && !isOpen ? 'white' : '#E71575'} />
        <ChevronIcon direction="bottom" width={9} height={5} className={clsx(styles.Chevron, isOpen && styles.Turned)} />
      </button>
      <Popover show={isOpen} name="mobileMenu" underNavbar className={styles.MobileList} onClose={close}>
        <Suspense fallback={null}>
          <NavbarMenuList isMobile onClick={close} />
        </Suspense>
      </Popover>
    </div>
  );
}
