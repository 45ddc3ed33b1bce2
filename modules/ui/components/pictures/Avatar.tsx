/*
 * Asks for a square picture of the given size, cropped as a thumb and loaded lazily.
 */
import clsx from 'clsx';
import styles from './Avatar.module.css';
import { Image } from './Image';

interface Props {
  /** In pixels. */
  size: number;
  /**
   * Null, undefined and an empty string draw nothing.
   */
  url?: string | null;
  className?: string;
}

/** Somebody's photo in a circle. */
export const Avatar = ({ size, url, className }: Props) =>
  url ? (
    <Image
      animate
      loading="lazy"
      src={url}
      width={size}
      height={size}
      options={{ width: size, height: size, crop: 'thumb' }}
      className={clsx(styles.Avatar, className)}
    />
  ) : null;
