/** Whether somebody asked their device for less motion: nothing then moves by itself. */
export const wantsStillness = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;
