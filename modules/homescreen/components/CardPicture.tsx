import clsx from 'clsx';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './CardPicture.module.css';

interface Props {
  src: string;
  alt: string;
  width: number;
  height: number;
  className?: string;
}

/** The picture of a card, as wide as the card. Its ground is there before it. */
export const CardPicture = ({ width, height, className, ...picture }: Props) => (
  <LazyImage
    animate
    forceInView
    draggable={false}
    containerClass={clsx(styles.CardPicture, className)}
    width={width}
    height={height}
    options={{ width, height, crop: 'fill' }}
    {...picture}
  />
);
