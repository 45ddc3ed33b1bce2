import type { SizeClass } from 'modules/ui/size-class';

/** Of pictures that fill the width of the window. */
export const HERO_IMAGE_SIZES: Readonly<Record<SizeClass, { width: number; height: number }>> = {
  xs: { width: 380, height: 338 },
  sm: { width: 768, height: 512 },
  md: { width: 1024, height: 384 },
  lg: { width: 1400, height: 480 },
  xl: { width: 1600, height: 650 },
};
