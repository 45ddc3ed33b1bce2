/*
 * Puts together the full presentation of one host: film or photo, greeting and facts, the text
 * about them, an offer to personalise the experience, and the reviews. Two buttons lead to the
 * host, one to ask something and one to request an offer; both pass the experience and the host's
 * id to the helpers in host-contact. The reviews are loaded through a container that hands its
 * list to the function inside it, and with a count of zero that container isn't mounted at all.
 */
import { memo } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { hostFilm } from 'modules/experience/host-film';
import { Button } from 'modules/ui/components/buttons/Button';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { Image } from 'modules/ui/components/pictures/Image';
import { filmSources } from 'modules/ui/components/video/film-address';
import { VideoPlayer } from 'modules/ui/components/video/VideoPlayer';
import { HostReviews } from '../reviews/HostReviews';
import { HostReviewsContainer } from '../reviews/HostReviewsContainer';
import { ExperienceSectionTitle } from '../sections/ExperienceSectionTitle';
import { AboutHost } from './AboutHost';
import { askHost, requestOffer } from './host-contact';
import styles from './HostDetails.module.css';
import { Greeting, HostFacts } from './HostWords';

/**
 * Shared by the whole presentation and by the film or photo at its top, which get the same pair.
 */
interface Props {
  experience: Experience;
  host: ExperienceHost;
}

/** All about the chosen host. */
export const HostDetails = memo(function HostDetails({ experience, host }: Props) {
  const { t } = useTranslation();
  const { id, firstName, personal_title, reviews_count } = host;
  // Passed on by shorthand, so the name of the variable is the name of the placeholder in both
  // texts of the offer.
  const experienceTitle = experience.title;
  return (
    <>
      <HostMedia experience={experience} host={host} />
      <div className={styles.Who}>
        <div>
          <h3 className={styles.Greeting}>
            <Greeting experience={experience} host={host} />
            {personal_title && `, ${personal_title}`}
          </h3>
          <HostFacts experience={experience} host={host} />
        </div>
        <Button invertedBorder type="button" data-test-id="ContactHostButton" onClick={() => askHost(experience, id)}>
          {t('Common.ContactHostModal.contact', { firstName })}
        </Button>
      </div>
      <AboutHost host={host} />
      <section className={styles.Offer}>
        <h2 className={styles.Heading}>{t('ExperiencePage.PersonalizeSection.personalizeExperience', { experienceTitle })}</h2>
        <p>{t('ExperiencePage.PersonalizeSection.letMeKnowYourPreferences', { experienceTitle })}</p>
        <Button invertedBorder type="button" data-test-id="POButton" onClick={() => requestOffer(experience, id, 'Request PO')}>
          {t('ExperiencePage.PersonalizeSection.button')}
        </Button>
      </section>
      {reviews_count > 0 && (
        <section className={styles.Reviews}>
          <ExperienceSectionTitle>{t('ExperiencePage.Titles.reviews')}</ExperienceSectionTitle>
          <HostReviewsContainer hostId={id}>
            {(list) => <HostReviews {...list} reviewCount={reviews_count} />}
          </HostReviewsContainer>
        </section>
      )}
    </>
  );
});

/**
 * Nearly 16:9, as 830 × 9 / 16 is 466.875. Photo, poster and player all take their size from here,
 * so that the place at the top is equally high with and without a film.
 */
const SIZE = { width: 830, height: 467 };

/** The host's film, or else the photo. */
function HostMedia({ experience, host }: Props) {
  const { photo, firstName, personal_title, video } = host;
  // Without a film the photo is returned right away, so everything after that can count on `film`
  // being there.
  const film = hostFilm(host);
  // Used for the photo and, with additions, for the poster, so both show the same cut around the
  // face. `as const` keeps 'fill' and 'face' as literal types; otherwise they would widen to plain
  // strings.
  const crop = { ...SIZE, crop: 'fill', gravity: 'face' } as const;
  if (!film) {
    return (
      <Image
        animate
        src={photo}
        alt={`host ${firstName} - ${personal_title}`}
        className={styles.Photo}
        {...SIZE}
        options={crop}
      />
    );
  }
  // Playing and pausing differ only in the name of the action; the title and the two ids are the
  // same for both.
  const report = (action: string) =>
    Analytics.track(window.currentPageCategory, action, experience.title, { hostId: host.id, experienceId: experience.id });
  // The browser takes the first source it can play, so the order given by `filmSources` matters.
  // The type serves as key, which requires that no two sources share one.
  return (
    <VideoPlayer
      className={styles.Film}
      videoName="host_media"
      tryFetchSubtitles={video?.enable_subtitles}
      poster={pictureUrl(photo, { ...crop, raw: 'b_black,o_90', fetch_format: 'jpg' })}
      {...SIZE}
      onPlay={() => report('Movie played')}
      onPause={() => report('Movie paused')}
    >
      {filmSources(film, true).map((source) => (
        <source key={source.type} {...source} />
      ))}
    </VideoPlayer>
  );
}
