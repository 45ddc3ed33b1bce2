import { memo, type ComponentType } from 'react';
import { useResized } from 'core/browser/use-resized';
import { useWindowSize } from 'core/browser/use-window-size';
import { getSizeClass } from './size-class';

/** Widths in pixels from which the next wider layout holds. */
export const BREAKPOINTS = { xsMob: 480, xs: 768, sm: 992, md: 1200 };

export interface Responsive {
  isMobile: boolean;
  viewport: 'mobile' | 'tablet' | 'desktop';
}

function viewportOf(width: number): Responsive['viewport'] {
  if (width < BREAKPOINTS.xs) return 'mobile';
  return width < BREAKPOINTS.md ? 'tablet' : 'desktop';
}

/** Tells a view which layout fits the window. It counts as mobile below the given breakpoint. */
export const withResponsive =
  (breakpoint: keyof typeof BREAKPOINTS = 'xs') =>
  <Props extends Partial<Responsive>>(View: ComponentType<Props>) => {
    const Pure = memo(View) as unknown as ComponentType<object>;
    function Fitted(props: Omit<Props, keyof Responsive>) {
      const { width } = useWindowSize();
      return <Pure {...props} isMobile={width < BREAKPOINTS[breakpoint]} viewport={viewportOf(width)} />;
    }
    Fitted.displayName = `withResponsive(${View.displayName ?? View.name})`;
    return Fitted;
  };

/** The size class of the window, as it is resized. */
export const useBreakpoint = () => useResized(getSizeClass);
