/*
 * Draws the top of a narrow page: a film if the experience has one, otherwise its main photo, with
 * the title below. Both variants get the same size, worked out from the window's width, and the
 * photo also serves as the film's poster. The label for an inactive experience and the save button
 * lie in the same box, whichever variant is shown.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { getPhotoText } from 'modules/experience/experience-texts';
import { getFilmId } from 'modules/experience/header-film';
import { previewBackground } from 'modules/experience/preview-background';
import type { PageSubject } from 'modules/experience/page-subject';
import { pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ExperienceHeader.module.css';
import { ExperienceHeaderVideo } from './ExperienceHeaderVideo';
import { FavoritesSaveButton } from './FavoritesSaveButton';

/** The app has its heart in the bar above. */
const SaveButton = IncludeOnPlatforms(['marzel'])(FavoritesSaveButton);

interface Props {
  subject: PageSubject;
  isInactive: boolean;
  /** Of the window. */
  width: number;
}

/** How a narrow page begins: one large picture, and the title. */
export function ExperienceHeader({ subject, isInactive, width }: Props) {
  const { experience } = subject;
  const { t } = useTranslation();
  // Square up to 400, then only wider: a window of 360 gives 360 by 360, one of 800 gives 800 by
  // 400. The box around it takes the same height, which keeps the title in place while the picture
  // loads.
  const size = { width, height: Math.min(width, 400) };
  // Without "as const" the crop would widen to any string and no longer fit options that accept
  // certain words only.
  const photo = { ...size, crop: 'fill' } as const;
  const film = getFilmId(experience);
  return (
    <header>
      <div className={styles.Media} style={{ height: size.height, ...previewBackground(experience.mainPhoto) }}>
        {film ? (
          <ExperienceHeaderVideo videoId={film} poster={pictureUrl(experience.mainPhoto, photo)} {...size} />
        ) : (
          <Image
            fetchPriority="high"
            className={styles.Photo}
            src={experience.mainPhoto}
            alt={getPhotoText(experience)}
            {...size}
            options={photo}
          />
        )}
        {isInactive && <p className={styles.Unavailable}>{t('ExperiencePage.Experience.unavailableLabel')}</p>}
        <SaveButton className={styles.Save} experienceId={experience.id} />
      </div>
      <h1 className={styles.Title}>{experience.title}</h1>
    </header>
  );
}
