/*
 * Draws one host from top to bottom: photo, greeting, facts and reasons, then the offer and the
 * reviews. The last two appear only with `hasRest`, so the neighbours of the chosen card mount
 * neither the contact button nor the container of the reviews. A host who is away gets a label
 * over the photo and a different style for the text, but keeps all the content. The film isn't
 * played in the card: its button navigates to the video's own path, with a state that marks it as
 * a modal.
 */
import clsx from 'clsx';
import { memo } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { Experience } from 'core/records/experience';
import { hostFilm } from 'modules/experience/host-film';
import { experiencePath } from 'modules/experience/route-id';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import { Image } from 'modules/ui/components/pictures/Image';
import { PlayMark } from 'modules/ui/components/video/PlayMark';
import { ContactMeButton } from '../hosts/ContactMeButton';
import { HostReviews } from '../reviews/HostReviews';
import { HostReviewsContainer } from '../reviews/HostReviewsContainer';
import { AboutHost } from './AboutHost';
import { requestOffer } from './host-contact';
import styles from './HostCard.module.css';
import { Greeting, HostFacts } from './HostWords';
import type { PickerHost } from './picker-hosts';

/**
 * The size of the photo on the page. The requested picture has its own measures: twice the pixel
 * density, and 448 instead of 320 wide when there is a film, while the box keeps 320 by 180.
 */
const PHOTO = { width: 320, height: 180 };

interface Props {
  experience: Experience;
  host: PickerHost;
  /** Only the chosen one's card goes on with what lies further down. */
  hasRest: boolean;
}

/** One host, as far as a phone is high and further. */
export const HostCard = memo(function HostCard({ experience, host, hasRest }: Props) {
  // Memoised, so the card is drawn again from above only when `experience`, `host` or `hasRest` is
  // another value or object than before.
  const { t } = useTranslation();
  const { id, firstName, photo, personal_title, reviews_count, isAway } = host;
  // Decides two things that belong together, the play button and the wider picture.
  const hasFilm = !!hostFilm(host);
  // The name is also the key under which both texts of the offer receive the title, through the
  // shorthand `{ experienceTitle }`. Renaming the variable alone would leave their placeholder
  // without a value.
  const experienceTitle = experience.title;
  return (
    <>
      <div className={styles.Top}>
        <Image
          animate
          src={photo}
          alt={`host ${firstName} - ${personal_title}`}
          className={styles.Photo}
          {...PHOTO}
          options={{ width: hasFilm ? 448 : 320, height: 180, dpr: 2, crop: 'fill', gravity: 'face' }}
        />
        {isAway && <BusyLabel {...host} />}
        {hasFilm && (
          <NavigationButton
            className={styles.Film}
            aria-label={`${firstName} video`}
            to={{ pathname: experiencePath(experience, `video/${encodeURIComponent(id)}/`), state: { modal: true } }}
          >
            <PlayMark />
          </NavigationButton>
        )}
      </div>
      <div className={clsx(styles.Text, isAway && styles.Away)}>
        <h2 className={styles.Greeting}>
          <Greeting experience={experience} host={host} />
        </h2>
        <p className={styles.Motto}>{personal_title}</p>
        <HostFacts usePartials experience={experience} host={host} />
        <AboutHost host={host} />
        {hasRest && (
          <>
            <section className={styles.Offer}>
              <h3 className={styles.Heading}>
                {t('ExperiencePage.PersonalizeSection.personalizeExperience', { experienceTitle })}
              </h3>
              <p>{t('ExperiencePage.PersonalizeSection.letMeKnowYourPreferences', { experienceTitle })}</p>
              <ContactMeButton buttonClassName={styles.Contact} onClick={() => requestOffer(experience, id, 'Contact host')} />
            </section>
            {reviews_count > 0 && (
              <section className={styles.Reviews}>
                <h3 className={styles.Heading}>{t('ExperiencePage.Titles.reviews')}</h3>
                <HostReviewsContainer hostId={id}>
                  {(list) => <HostReviews {...list} reviewCount={reviews_count} />}
                </HostReviewsContainer>
              </section>
            )}
          </>
        )}
      </div>
    </>
  );
});

/** Says that the host can't come then, and when else. */
function BusyLabel({ times, firstAvailableDate }: PickerHost) {
  // A time goes before a date: with the times 14:00 and 16:00 the label names 14:00, even if
  // `firstAvailableDate` is set. Without times it names that date in short form, and with neither
  // just the word for unavailable remains.
  const { t } = useTranslation();
  const writeDate = useDateText();
  return (
    <p className={styles.Busy}>
      <b>{t('ExperiencePage.HostSlide.unavailable')}</b>
      {times[0]
        ? `${withColon(t('ExperiencePage.HostSlide.firstAvailableTime'))} ${times[0]}`
        : firstAvailableDate &&
          `${withColon(t('ExperiencePage.HostSlide.firstAvailableDate'))} ${writeDate(firstAvailableDate, 'short')}`}
    </p>
  );
}
