/*
 * Draws one experience as a tile: photo, heart, host faces, host sentence, linked title, facts and
 * marks. A single in-view watcher on the article holds back the photo, the heart and the faces
 * until the card is near, while the text is drawn at once. The card's props fan out from here: the
 * host and language choices go to the link, the host also to the faces and the sentence, and the
 * whole set goes to the facts line, where the price is worked out for the party.
 */
import clsx from 'clsx';
import { memo, useId } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { getCardHost, getExperienceDuration, getPhotoText, getSubCategoryText } from 'modules/experience/experience-texts';
import { usePricePerPerson, type Party } from 'modules/experience/use-price-per-person';
import { InstantConfirmationIcon } from 'modules/icons/components/InstantConfirmationIcon';
import { TransportModeIcon } from 'modules/icons/components/TransportModeIcon';
import { formatCityName } from 'modules/places/display-names';
import { coverLink } from 'modules/ui/components/buttons/cover-link';
import { Image } from 'modules/ui/components/pictures/Image';
import { Rating } from 'modules/ui/components/text/Rating';
import styles from './ExperienceCard.module.css';
import { ExperienceLink } from './ExperienceLink';
import { FactLine } from './FactLine';
import { FamilyFriendlyLabel } from './FamilyFriendlyLabel';
import { FavoritesButton } from './FavoritesButton';
import { HostFaces } from './HostFaces';

export interface ExperienceCardProps extends Party {
  /**
   * The card is memoized and its props are compared shallowly, so a field changed inside the same
   * object draws nothing new: pass a new object instead.
   */
  experience: Experience;
  /**
   * Runs on a click of the title link, beside the link's own navigation. A function made anew at
   * each render of the parent undoes the memo.
   */
  onClick?: (experience: Experience, index: number) => void;
  /** Where the card stands, for the report of a pressed heart. */
  analyticsCategory?: string;
  /** The card's place in its list, for `onClick`. */
  index?: number;
  /** The host whom the card is about. */
  forceHost?: string;
  /** In place of the usual words under two hosts. */
  avatarLabel?: string;
  /**
   * Goes into the link's query only if it differs from the page's language: on an English page
   * 'de' adds preferredLanguage=de, while 'en' adds nothing.
   */
  preferredLanguage?: string;
  /**
   * Not picked out by the card itself: it travels with the spread props to the facts line and on
   * to the price hook, so it has no effect on an online card.
   */
  useAdvertisedPrice?: boolean;
}

/** The tile by which every list shows an experience. It takes the width that it is given. */
export const ExperienceCard = memo(function ExperienceCard(props: ExperienceCardProps) {
  // A card without a place in a list reports -1 to onClick, which no real index can equal.
  const { experience, onClick, index = -1, analyticsCategory, forceHost, avatarLabel, preferredLanguage } = props;
  // With triggerOnce the answer stays true after the first sighting, so pictures do not vanish
  // when the card is scrolled away. The 100px margin starts them shortly before the card comes
  // into view.
  const [watch, isSeen] = useInView({ rootMargin: '100px', triggerOnce: true });
  // One pair of numbers serves both as the picture's width and height and as the crop asked for in
  // its options, so the two cannot drift apart.
  const size = useIsMobile() ? { width: 284, height: 160 } : { width: 385, height: 216 };
  // Many cards share a page, so the heading's id must be unique for aria-labelledby to name the
  // right article.
  const titleId = useId();
  // An online experience gets a label on its photo and loses the whole facts line, price included;
  // the marks below stay.
  const isOnline = experience.experienceType === 'online';
  return (
    <article ref={watch} className={styles.ExperienceCard} aria-labelledby={titleId} data-test-id="ExperienceCard">
      <div className={styles.Picture}>
        <div className={styles.Photo}>
          {isSeen && (
            <Image
              animate
              {...size}
              loading="lazy"
              fetchPriority="high"
              alt={getPhotoText(experience)}
              src={experience.mainPhoto}
              options={{ ...size, crop: 'fill' }}
            />
          )}
        </div>
        {isOnline && <OnlineLabel />}
      </div>
      {isSeen && (
        <FavoritesButton
          className={styles.Heart}
          experienceId={experience.id}
          title={experience.title}
          analyticsCategory={analyticsCategory}
        />
      )}
      <HostFaces experience={experience} forceHost={forceHost} label={avatarLabel} isSeen={isSeen} />
      <HostLine experience={experience} forceHost={forceHost} />
      <h3 id={titleId} className={styles.Title}>
        <ExperienceLink
          experience={experience}
          forceHost={forceHost}
          preferredLanguage={preferredLanguage}
          className={clsx(coverLink, styles.Link)}
          data-test-id="ExperienceCardLink"
          onClick={() => onClick?.(experience, index)}
        >
          {experience.title}
        </ExperienceLink>
      </h3>
      {!isOnline && <Facts {...props} />}
      <Marks experience={experience} />
    </article>
  );
});

function OnlineLabel() {
  const { t } = useTranslation();
  return <span className={styles.Online}>{t('ExperienceCard.Details.online')}</span>;
}

/** "Enjoy Rome with Noemi" */
function HostLine({ experience, forceHost }: Pick<ExperienceCardProps, 'experience' | 'forceHost'>) {
  // Unlike t, rich is given elements as values, so the bold part can stand wherever the translated
  // sentence puts it.
  const { t, rich } = useTranslation();
  const city = formatCityName(experience.clean_city);
  // Three hosts and no forceHost give the sentence with "your choice"; the same three with a
  // forceHost give that card host's first name. A missing list compares as undefined > 1, which is
  // false, and so also leads to a name.
  const isChoice = !forceHost && experience.hosts?.length > 1;
  return (
    <p className={styles.HostLine}>
      {isChoice
        ? rich('ExperienceCard.Details.titleOriginals', { city, yourChoice: <b>{t('ExperienceCard.Details.yourChoice')}</b> })
        : rich('ExperienceCard.Details.title', { city, hostName: <b>{getCardHost(experience, forceHost).firstName}</b> })}
    </p>
  );
}

/** "€44 pp • Kids for free • 2.5 hours • Cooking classes" */
function Facts({ experience, ...party }: ExperienceCardProps) {
  // FactLine drops falsy entries, so an experience that is not family friendly simply has one fact
  // fewer, with no gap or doubled dot.
  const { t } = useTranslation();
  // The rest object holds all props of the card except the experience, so a prop added to Party
  // reaches the hook without a change here.
  const price = usePricePerPerson(experience, party);
  return (
    <p className={styles.Facts}>
      <FactLine
        facts={[
          <b key="price" className={styles.Price}>
            {t('Common.Pricing.pp', { price })}
          </b>,
          experience.is_family_friendly && t('ExperienceCard.Details.kidsForFree'),
          getExperienceDuration(experience),
          getSubCategoryText(experience),
        ]}
      />
    </p>
  );
}

/**
 * Modes that get no icon. A missing mode is caught separately, before this list is asked.
 */
const WITHOUT_TRANSPORT = ['other', 'notApplicable'];

/** Stars and reviews, then the marks that the experience has earned. */
function Marks({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  // The experience's own count wins even at 0, since ?? passes over only null and undefined: 0
  // beside an aggregate of 12 shows 0.
  const { attributes, aggregates, reviews_count, is_family_friendly } = experience;
  // The flag is text, not a boolean, hence the default 'false' and the comparison with that word:
  // a plain truth test would take 'false' for true. The attributes must be there, while the
  // aggregates may be missing.
  const { instantConfirmation = 'false', transportMode } = attributes;
  return (
    <div className={styles.Marks}>
      <span className={styles.Reviews}>
        <Rating rating={aggregates?.average_rating} usePartials />
        {reviews_count ?? aggregates?.reviews_count}
      </span>
      {instantConfirmation !== 'false' && (
        <span>
          <InstantConfirmationIcon className={styles.Instant} aria-label={t('Common.Labels.instantlyConfirmed')} />
        </span>
      )}
      {transportMode && !WITHOUT_TRANSPORT.includes(transportMode) && (
        <span>
          <TransportModeIcon name={transportMode} width={16} height={16} />
        </span>
      )}
      {is_family_friendly && (
        <span>
          <FamilyFriendlyLabel />
        </span>
      )}
    </div>
  );
}
