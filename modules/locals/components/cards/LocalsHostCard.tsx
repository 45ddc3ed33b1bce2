/*
 * Shows one found host on top of their photo, with name, title, languages, rating and a link to
 * their page. The caller chooses between two layouts by passing greetsIn or leaving it out. That
 * one choice sets the style, the greeting line and the size of the picture together. The card is
 * memoized, so a list that renders again with the same host object and greeting leaves it alone.
 */
import clsx from 'clsx';
import { memo, useId } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { FoundHost } from 'core/records/host';
import { getReviewsText } from 'modules/experience/experience-texts';
import { hostPath } from 'modules/locals/host-path';
import { getHelloGreet } from 'modules/places/greetings';
import { Link } from 'modules/ui/components/buttons/Link';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './LocalsHostCard.module.css';

/** What the words leave of a card of 450 x 300, and of a higher one: the face has to fit into that. */
const PLAIN = { width: 225, height: 300 };
/**
 * The full width this time, where the plain card keeps half of its 450 for the face.
 */
const GREETING = { width: 450, height: 420 };

interface Props {
  host: FoundHost;
  /** Whose word the host greets with, on a higher card. */
  greetsIn?: string;
}

/** A found host, on their own picture. The whole card leads to their page. */
export const LocalsHostCard = memo(function LocalsHostCard({ host, greetsIn }: Props) {
  const { t } = useTranslation();
  // Many cards share a page, so the ids in the markup need a prefix of their own. The link is
  // labelled by itself and the heading, which makes it read as "more about me" plus the host's
  // name, and not the same on each card.
  const id = useId();
  const isMobile = useIsMobile();
  const { firstName, name, personal_title, spoken_languages, average_rating, reviews_count, pretty_url, photo } = host;
  // Compared with undefined, so any string that is passed brings the greeting and the higher card.
  const isGreeting = greetsIn !== undefined;
  // Used both for the image's box and for the crop that is asked for. They have to stay equal, or
  // the picture would be cut a second time.
  const size = isGreeting ? GREETING : PLAIN;
  return (
    <article className={clsx(styles.Card, isGreeting && styles.Greeting)} data-test-id="LocalsHostCard">
      <LazyImage
        animate
        containerClass={styles.ImageContainer}
        className={styles.Image}
        src={photo}
        alt={`${firstName || name} ${personal_title}`}
        {...size}
        options={{ ...size, crop: 'fill', gravity: 'faces' }}
      />
      <div className={styles.CardContent}>
        {isGreeting && (
          <p className={styles.Greet}>
            {getHelloGreet(greetsIn)}, {t('HostCard.Text.iAm')}
          </p>
        )}
        <h2 id={`${id}name`} className={styles.HostName}>
          {firstName || name}
        </h2>
        <p className={styles.PersonalTitle}>{personal_title}</p>
        <p>
          {withColon(t('ExperiencePage.ExperienceHostDetails.ISpeak'))} {spoken_languages.join('\u00a0• ')}
        </p>
        <p className={styles.Rating}>
          <Rating usePartials rating={average_rating} iconClassname={styles.StarIcon} /> ({getReviewsText(reviews_count)})
        </p>
        <Link id={`${id}more`} aria-labelledby={`${id}more ${id}name`} className={styles.Button} to={hostPath(pretty_url)}>
          {t(isMobile ? 'ExperiencePage.Host.aboutMe' : 'ExperiencePage.Host.moreAboutMe')}
        </Link>
      </div>
    </article>
  );
});
