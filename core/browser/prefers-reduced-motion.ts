/** Whether somebody asked their device for less motion: nothing then moves by itself. */
export const prefersReducedMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** How the program scrolls to something by itself. */
export const smoothly = (): ScrollBehavior => (prefersReducedMotion() ? 'auto' : 'smooth');
