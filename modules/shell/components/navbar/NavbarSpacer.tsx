import { useIsMobile } from 'core/browser/use-is-mobile';
import type { SubNavbarKind } from 'modules/shell/page-route-flags';
import styles from './NavbarSpacer.module.css';

/** Keeps a page from starting under the fixed navbar. The locals' filter bar is drawn where its page has no column of filters. */
export function NavbarSpacer({ subNavbar }: { subNavbar?: SubNavbarKind }) {
  const isNarrow = useIsMobile(993);
  const isHalf = !subNavbar || (subNavbar === 'localFilters' && !isNarrow);
  return <div className={isHalf ? styles.PushDownHalf : styles.PushDown} />;
}
