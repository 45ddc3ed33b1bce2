/*
 * Lays out the top of a wide page: a film or a slider of photos, then the title, then the people.
 * One poster address is prepared first and used both while the film's code loads and by the film
 * itself. Originals show the group of hosts to choose from; other experiences show their one host,
 * who can be contacted.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { getFilmId } from 'modules/experience/header-film';
import type { B2BPartner } from 'modules/experience/partners';
import type { PageSubject } from 'modules/experience/page-subject';
import { getPhotoText } from 'modules/experience/experience-texts';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { PhotoSlider } from '../sections/PhotoSlider';
import { CuratedByBar } from '../suggestions/CuratedByBar';
import styles from './ExperienceMediaHeader.module.css';
import { FavoritesSaveButton } from './FavoritesSaveButton';
import { HostInformation } from './HostInformation';
import { OriginalsHostsHeader } from './OriginalsHostsHeader';

/**
 * Loaded separately, so pages without a film never fetch the player's code. Until it arrives, the
 * Suspense below shows the poster in the film's place.
 */
const HeaderFilm = lazy(() => importWithRetry(() => import('./HeaderFilm')));
const SIZE = { width: 830, height: 467 };

interface Props {
  subject: PageSubject;
  goToContactForm: () => void;
  partner?: B2BPartner;
}

/** How a wide page begins: pictures, title, and who will be there. */
export function ExperienceMediaHeader({ subject, goToContactForm, partner }: Props) {
  const { experience, isOriginals, host } = subject;
  const film = getFilmId(experience);
  // At most five photos. An experience without any falls back to its main photo, so the list has
  // at least one entry, and the photos[0]! below relies on that.
  const photos = experience.photos.length ? experience.photos.slice(0, 5) : [{ url: experience.mainPhoto }];
  const poster = pictureUrl(photos[0]!.url, { ...SIZE, fetch_format: 'jpg', raw: 'b_black,o_90' });
  return (
    <header>
      <div className={styles.Media}>
        {film ? (
          <Suspense fallback={<img className={styles.Film} src={poster} alt="" />}>
            <HeaderFilm film={film} poster={poster} className={styles.Film} />
          </Suspense>
        ) : (
          <PhotoSlider
            isUrgent
            className={styles.Slider}
            photos={photos}
            {...SIZE}
            alt={({ url }) => getPhotoText({ ...experience, mainPhoto: url })}
          />
        )}
        <FavoritesSaveButton className={styles.Save} experienceId={experience.id} />
        {partner && <CuratedByBar partner={partner} />}
      </div>
      <h1 className={styles.Title}>{experience.title}</h1>
      {isOriginals ? (
        <OriginalsHostsHeader experience={experience} />
      ) : (
        <HostInformation host={host} goToContactForm={goToContactForm} />
      )}
    </header>
  );
}
