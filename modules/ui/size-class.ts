/** The size classes that pictures are asked for in. Two of their limits aren't those of the layouts. */
const SIZES = [
  { below: 768, name: 'xs' },
  { below: 1024, name: 'sm' },
  { below: 1200, name: 'md' },
  { below: 1600, name: 'lg' },
] as const;

export type SizeClass = (typeof SIZES)[number]['name'] | 'xl';

/** The size class of the window's width, from "xs" to "xl". */
export const getSizeClass = (): SizeClass => SIZES.find(({ below }) => window.innerWidth < below)?.name ?? 'xl';
