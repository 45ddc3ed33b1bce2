import { smoothly } from 'core/browser/prefers-reduced-motion';
/** Where the buttons of the landing page lead. */
export const TOP_EXPERIENCES = 'scroll-to-top-experiences';
export const ALL_EXPERIENCES = 'scroll-to-all-experiences';

export const scrollToAnchor = (id: string) =>
  document.getElementById(id)?.scrollIntoView({ behavior: smoothly(), block: 'start', inline: 'center' });
