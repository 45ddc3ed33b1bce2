import clsx from 'clsx';
import type { ReactNode, RefCallback } from 'react';
import type { CloudinaryOptions } from './cloudinary-url';
import { LazyImage } from './LazyImage';
import styles from './PictureTile.module.css';

interface Props {
  ref?: RefCallback<Element>;
  as?: 'li' | 'div' | 'article';
  src?: string | null;
  alt: string;
  /** Of the picture. The tile itself has the size that its class gives it. */
  width: number;
  height: number;
  /** Which part of it is shown. */
  gravity?: CloudinaryOptions['gravity'];
  /** `--darkening` darkens the picture in another way, `--room-below` keeps it off the words. */
  className?: string;
  /** White words. A link in their heading covers the whole tile. */
  children: ReactNode;
}

/** A picture with words on it, as one large link. */
export const PictureTile = ({ ref, as: Element = 'li', src, alt, width, height, gravity, className, children }: Props) => (
  <Element ref={ref} className={clsx(styles.PictureTile, className)}>
    <LazyImage
      animate
      containerClass={styles.Picture}
      src={src}
      alt={alt}
      width={width}
      height={height}
      options={{ width, height, gravity, crop: 'fill' }}
      draggable={false}
    />
    {children}
  </Element>
);
