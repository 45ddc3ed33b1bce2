import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { CardPicture } from '../CardPicture';
import styles from './StoryCard.module.css';

interface Props {
  image: string;
  alt: string;
  title: string;
  /** The one thing to press. */
  link: ReactNode;
  children: ReactNode;
}

/** A picture above a few words that end in a link. */
export function StoryCard({ image, alt, title, link, children }: Props) {
  const size = useIsMobile() ? { width: 282, height: 140 } : { width: 385, height: 180 };
  return (
    <li className={styles.StoryCard}>
      <CardPicture src={image} alt={alt} {...size} />
      <h3 className={styles.Title}>{title}</h3>
      {children}
      {link}
    </li>
  );
}

/** Holds the room of such a card while its words are on their way. */
export const StorySkeleton = () => (
  <li className={styles.StoryCard} aria-hidden>
    <div className={styles.Picture} />
    <div className={styles.Words} />
  </li>
);
