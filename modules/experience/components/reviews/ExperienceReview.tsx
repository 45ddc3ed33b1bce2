/*
 * Renders one guest's review with face, name, month, stars, text and title. When the experience
 * has several hosts, a sentence beside the stars names the host and links to their page. Following
 * that link is tracked with the host it leads to.
 */
import { trackEvent } from 'core/analytics/track-event';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { Link } from 'modules/ui/components/buttons/Link';
import { Image } from 'modules/ui/components/pictures/Image';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './ExperienceReview.module.css';

/**
 * Serves twice: as the size of the image element and as the size asked for in the image options,
 * so the two stay equal.
 */
const FACE = { width: 48, height: 48 };

interface Props {
  reviewer: { name: string; photoUrl?: string };
  /** The host's first name. */
  reviewee?: string;
  /** "yyyy-MM-dd'T'HH:mm:ss" */
  date: string;
  rating: number;
  content: string;
  /**
   * May be empty, in which case its paragraph is left out.
   */
  title: string;
  /**
   * Becomes one encoded path segment after /host/, so it is not a full address.
   */
  hostUrl?: string;
  /** Of several hosts, each review says which one it is about. */
  isOriginals?: boolean;
}

/** What one guest says. */
export function ExperienceReview({ reviewer, reviewee, date, rating, content, title, hostUrl = '', isOriginals }: Props) {
  const { rich } = useTranslation();
  const writeDate = useDateText();
  const reportHost = () => {
    const event = {
      type: 'click',
      subject: 'host link',
      value: { hostUrl },
      valueString: hostUrl,
      id: 'experience review',
    } as const;
    trackEvent(event);
  };
  // Passed to rich as an element, so that the translation decides where in the sentence the link
  // stands. It is built for each review but shown only with isOriginals.
  const hostLink = (
    <Link to={`/host/${encodeURIComponent(hostUrl)}/`} onClick={reportHost}>
      {reviewee}
    </Link>
  );
  return (
    <article>
      <header className={styles.Head}>
        <Image
          animate
          loading="lazy"
          className={styles.Face}
          src={reviewer.photoUrl}
          alt={`Avatar ${reviewer.name}`}
          {...FACE}
          options={{ ...FACE, crop: 'thumb' }}
        />
        <strong className={styles.Name}>{reviewer.name}</strong>
        <time className={styles.Date} dateTime={date.slice(0, 10)}>
          {writeDate(date, 'month')}
        </time>
        <div className={styles.Stars}>
          <Rating rating={rating} /> {isOriginals && rich('ExperiencePage.Reviews.revieweeText', { reviewee: hostLink })}
        </div>
      </header>
      <p className={styles.Content}>{content}</p>
      {title && <p className={styles.Title}>{title}</p>}
    </article>
  );
}
