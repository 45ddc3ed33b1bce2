/*
 * Lays out one review: the faces of guest and host, who wrote about whom, the rating, the title
 * and the text. The month is shown for recent reviews, or for old ones on request. Whatever is
 * passed as children follows the text.
 */
import clsx from 'clsx';
import { isValid, subMonths } from 'date-fns';
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './CompactReviewCard.module.css';
import { FacePair } from './FacePair';

export interface CompactReviewCardProps {
  guestName: string;
  guestPhoto?: string;
  /** The first name, or a link that shows it. */
  hostName: ReactNode;
  hostPhoto?: string;
  /**
   * May be an invalid Date; the card then leaves out the month instead of failing.
   */
  created: Date;
  rating: number;
  /** The best possible rating. */
  scale: number;
  title: string;
  comment: string;
  /** Tells the month of old ones, too. */
  isAlwaysDated?: boolean;
  className?: string;
  /** What stands below the text. */
  children?: ReactNode;
}

/**
 * Counts back two calendar months from now, to the same hour. On 15 June a review of 16 April is
 * recent and one of 14 April is not.
 */
const isRecent = (moment: Date) => moment > subMonths(new Date(), 2);

/** What one guest said about a host. */
export function CompactReviewCard(props: CompactReviewCardProps) {
  const {
    guestName,
    guestPhoto,
    hostName,
    hostPhoto,
    created,
    rating,
    scale,
    title,
    comment,
    isAlwaysDated,
    className,
    children,
  } = props;
  const { rich } = useTranslation();
  const writeDate = useDateText();
  // Validity is checked first and even for isAlwaysDated, because toISOString below throws a
  // RangeError on an invalid date.
  const isDated = isValid(created) && (isAlwaysDated || isRecent(created));
  // The guest has a place even without a photo, whereas a host without one is dropped. The list
  // thus has one or two entries, the guest first.
  const faces = [{ photo: guestPhoto }, ...(hostPhoto ? [{ photo: hostPhoto }] : [])];
  return (
    <article className={clsx(styles.CompactReviewCard, className)}>
      <header className={styles.Header}>
        <FacePair faces={faces} size={useIsMobile() ? 48 : 56} />
        <div className={styles.Details}>
          <p className={styles.Guest}>{guestName}</p>
          <p>{rich('Common.Review.aboutHost', { hostName })}</p>
          <p className={styles.Rating}>
            <Rating rating={rating} scale={scale} />
            {isDated && <time dateTime={created.toISOString()}>{writeDate(created, 'month')}</time>}
          </p>
        </div>
      </header>
      <h3 className={styles.Title}>{title}</h3>
      <p className={styles.Comment}>{comment}</p>
      {children}
    </article>
  );
}
