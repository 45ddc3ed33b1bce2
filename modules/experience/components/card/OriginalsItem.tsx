/*
 * Lays an experience's city, rating, linked title and hosts over its main photo. The tile itself
 * is PictureTile, which gets the size and the photo; the host block below it has two forms, chosen
 * by the number of hosts.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Experience } from 'core/records/experience';
import { getPhotoText } from 'modules/experience/experience-texts';
import { formatCityName } from 'modules/places/display-names';
import { PictureTile } from 'modules/ui/components/pictures/PictureTile';
import { Rating } from 'modules/ui/components/text/Rating';
import clsx from 'clsx';
import { ExperienceLink } from './ExperienceLink';
import { FacePair } from './FacePair';
import { HostAvatarsPair } from './HostAvatarsPair';
import styles from './OriginalsItem.module.css';

interface Props {
  experience: Experience;
  className?: string;
  /**
   * Told by the caller and not measured here, unlike in ExperienceCard.
   */
  isMobile?: boolean;
  as?: 'li' | 'div';
}

/** One of a few featured experiences, on its own photo. */
export function OriginalsItem({ experience, className, isMobile, as }: Props) {
  const { t } = useTranslation();
  // The same flag picks the Small class below, so these numbers and that style have to be changed
  // together.
  const size = isMobile ? { width: 284, height: 208 } : { width: 376, height: 280 };
  return (
    <PictureTile
      as={as}
      {...size}
      className={clsx(styles.OriginalsItem, isMobile && styles.Small, className)}
      src={experience.mainPhoto}
      alt={getPhotoText(experience)}
    >
      <p className={styles.Top}>
        {formatCityName(experience.clean_city)}
        <span className={styles.Rating}>
          <Rating usePartials rating={experience.aggregates?.experience_rating} iconClassname={styles.Star} /> (
          {experience.reviews_count})
        </span>
      </p>
      <h2 className={styles.Title}>
        <ExperienceLink experience={experience}>{experience.title}</ExperienceLink>
      </h2>
      <div className={styles.HostInfo}>
        <Hosts experience={experience} />
        <span className={styles.Explore}>{t('UserEnvironment.PopularExperiences.explore')}</span>
      </div>
    </PictureTile>
  );
}

/**
 * The sorting hook sits inside HostAvatarsPair and not here, so it runs only for experiences with
 * a choice of hosts.
 */
function Hosts({ experience: { id, hosts, account } }: { experience: Experience }) {
  const { t, rich } = useTranslation();
  // HostAvatarsPair expects at least two hosts, which this test ensures. The number in the
  // sentence counts all of them, though two faces are shown: five hosts give two faces and a bold
  // 5.
  if (hosts.length > 1) {
    return (
      <>
        <HostAvatarsPair experienceId={id} hosts={hosts} />
        <p className={styles.HostInfoText}>
          {rich('OriginalsItem.Details.chooseOneLocalGuide', { nrOfHosts: <b>{hosts.length}</b> })}
        </p>
      </>
    );
  }
  // With one host or none, photo, name and title come from the account and not from the hosts
  // list, so an empty list needs no case of its own.
  return (
    <>
      <FacePair faces={[{ photo: account.photo, text: `Host ${account.name}` }]} />
      <p className={styles.HostInfoText}>
        {t('SearchPage.FamilyFriendly.hostInformationTextSingleHost', { firstName: account.firstName })}
        <br />
        {account.personal_title}
      </p>
    </>
  );
}
