import { settings } from 'core/settings';
import { createCloudinaryUrl, type CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import type { SizeClass } from 'modules/ui/size-class';

interface HeroSlide {
  id: number;
  /** One per size class: narrow windows see another part of the scene. */
  pictures: Record<SizeClass, string>;
  gravity: CloudinaryOptions['gravity'];
  /** Seen until the picture is there. */
  color: string;
}

const slide = (id: number, nameOf: (size: SizeClass) => string, gravity: HeroSlide['gravity'], color: string): HeroSlide => {
  const of = (size: SizeClass) => `website/hero/${nameOf(size)}`;
  return { id, pictures: { xs: of('xs'), sm: of('sm'), md: of('md'), lg: of('lg'), xl: of('xl') }, gravity, color };
};

export const HERO_SLIDES = [
  slide(0, (size) => `alley-hero-${size}${size === 'xs' ? '-optimized' : ''}.jpg`, 'center', '#827676'),
  slide(1, (size) => `hero-bike-${size}`, 'auto', '#419890'),
  slide(2, (size) => `hero-rome-${size}.jpg`, 'north', '#caf6ff'),
];

const HERO_SIZES: Record<SizeClass, { width: number; height: number }> = {
  xs: { width: 360, height: 200 },
  sm: { width: 768, height: 600 },
  md: { width: 1024, height: 552 },
  lg: { width: 1400, height: 650 },
  xl: { width: 1600, height: 650 },
};

/** A scene as an image element takes it: the part that fits the window, in the pixels that the screen has. */
export function heroPicture({ pictures, gravity }: HeroSlide, sizeClass: SizeClass) {
  const { width, height } = HERO_SIZES[sizeClass];
  const picture = settings.pictures + pictures[sizeClass];
  const source = (dpr?: number) => createCloudinaryUrl(picture, { width, height, crop: 'fill', gravity, dpr });
  const srcSet = [1, 2, 3].map((dpr) => `${source(dpr)} ${width * dpr}w`).join();
  return { src: source(), srcSet, sizes: '100vw' };
}
