import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';

/** For views that are laid out another way on narrow screens. */
export const IsMobile = ({ children }: { children: (window: { isMobile: boolean }) => ReactNode }) =>
  children({ isMobile: useIsMobile() });
