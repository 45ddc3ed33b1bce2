import clsx from 'clsx';
import type { ReactNode } from 'react';
import { Image, type ImageProps } from './Image';
import styles from './WordsOnPhoto.module.css';

interface Props {
  as?: 'header' | 'section' | 'div';
  /** Without one the ground is dark all the same. */
  photo?: ImageProps;
  /** Gives it its height and its words their place; `--darkening` darkens the photo in another way. */
  className?: string;
  children: ReactNode;
}

/** Light words on a photo that is darkened for them. */
export const WordsOnPhoto = ({ as: Element = 'header', photo, className, children }: Props) => (
  <Element className={clsx(styles.WordsOnPhoto, photo && styles.BeforePhoto, className)}>
    {photo && <Image {...photo} className={styles.Photo} />}
    {children}
  </Element>
);
