import type { ComponentProps } from 'react';
import { Link } from 'modules/ui/components/buttons/Link';
import { CardPicture } from './CardPicture';
import styles from './PictureLink.module.css';

interface Props extends Pick<ComponentProps<typeof Link>, 'to' | 'rel' | 'onClick'> {
  text: string;
  image: string;
  /** Of the picture, which takes the width of its place. */
  width: number;
  height: number;
}

/** A small picture above the words that say where it leads: an item of a list. */
export const PictureLink = ({ text, image, width, height, ...link }: Props) => (
  <li className={styles.PictureLink}>
    <CardPicture src={image} alt="" width={width} height={height} />
    <Link {...link} className={styles.Link}>
      {text}
    </Link>
  </li>
);
