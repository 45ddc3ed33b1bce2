import clsx from 'clsx';
import type { CSSProperties } from 'react';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './FacePair.module.css';

interface Face {
  photo?: string | null;
  /** Left out where the name stands beside it. */
  text?: string;
}

interface Props {
  faces: readonly Face[];
  size?: number;
  className?: string;
}

/** Up to three faces, each over the next. They are fetched once they are near. */
export const FacePair = ({ faces, size = 48, className }: Props) => (
  <div className={clsx(styles.FacePair, className)} style={{ '--face': `${size}px` } as CSSProperties}>
    {faces.map(({ photo, text }, at) => (
      <LazyImage
        key={at}
        animate
        forceInView
        containerClass={styles.Face}
        src={photo}
        alt={text}
        width={size}
        height={size}
        options={{ width: size, height: size, crop: 'fill', gravity: 'face' }}
      />
    ))}
  </div>
);
