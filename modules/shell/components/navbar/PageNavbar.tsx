import { useIsMobile } from 'core/browser/use-is-mobile';
import { useScrollDirection } from 'core/browser/use-scroll-direction';
import type { PageRouteFlags } from 'modules/shell/page-route-flags';
import { Navbar, type NavbarProps } from './Navbar';
import { NavbarSpacer } from './NavbarSpacer';

interface Props extends Omit<NavbarProps, 'transparent'>, Pick<PageRouteFlags, 'transparentNavbar' | 'noMobileNavbar'> {}

/** The bar at the top of a page, with the room that it takes. */
export function PageNavbar({ transparentNavbar, noMobileNavbar, ...bar }: Props) {
  const isMobile = useIsMobile();
  if (noMobileNavbar && isMobile) return null;
  if (transparentNavbar) return <TransparentOnScrollNavbar {...bar} />;
  return (
    <>
      {!bar.nonFixedNavbar && <NavbarSpacer subNavbar={bar.subNavbar} />}
      <Navbar {...bar} transparent={false} />
    </>
  );
}

/** Lets the top of the page shine through until words of the page would pass under its own. */
const TransparentOnScrollNavbar = (bar: Omit<NavbarProps, 'transparent'>) => (
  <Navbar {...bar} transparent={useScrollDirection().y <= 8} />
);
