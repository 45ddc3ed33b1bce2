/*
 * Draws the tab bar of the app, with one set of tabs for hosts and another for everybody else. The
 * path is compared without its language, while the links get the current language put in front
 * again. On mobile the bar gives way within the inbox, except to visitors who are not logged in.
 */
import clsx from 'clsx';
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { withoutLanguage } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import { Link } from 'modules/ui/components/buttons/Link';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import styles from './BottomNavigation.module.css';
import { GUEST_TABS, HOST_TABS, isOpen, isWithinInbox } from './tabs';

/**
 * Fetched when a tab with a badge is drawn for an account; visitors do not need it.
 */
const UnreadBadge = lazy(() => importWithRetry(() => import('modules/inbox/components/UnreadBadge')));

/** The app's way around: five places, within reach of a thumb. */
export default function BottomNavigation() {
  const { t } = useTranslation();
  const { account, loading } = useAccount();
  const path = withoutLanguage(useLocation().pathname);
  // While the account loads this is false, so the bar stays hidden in a mobile inbox until it is
  // clear that nobody is logged in.
  const isLogIn = !account && !loading;
  // `useIsMobile` has to come first: behind an `&&` it would be skipped in some renders, which
  // React does not allow for hooks.
  if (useIsMobile() && isWithinInbox(path) && !isLogIn) return null;
  return (
    <>
      <PushDown />
      <nav className={styles.BottomNavigation}>
        {(account?.is_host ? HOST_TABS : GUEST_TABS).map((tab) => {
          const { href, text, Icon, hasBadge } = tab;
          const isCurrent = isOpen(tab, path);
          return (
            <Link
              key={href}
              to={withCurrentLanguagePrefix(href)}
              className={clsx(styles.Tab, isCurrent && styles.Active)}
              aria-current={isCurrent ? 'page' : undefined}
            >
              <span className={styles.Icon}>
                <Icon width={20} height={20} />
                {hasBadge && account && (
                  <Suspense fallback={null}>
                    <UnreadBadge className={styles.Badge} />
                  </Suspense>
                )}
              </span>
              {t(text)}
            </Link>
          );
        })}
      </nav>
    </>
  );
}
