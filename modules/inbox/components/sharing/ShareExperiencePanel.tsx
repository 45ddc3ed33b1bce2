/*
 * Lists a host's experiences, each as a button that picks it for sharing. The experiences are
 * loaded here, and a short text takes the place of the list if there are none. A press hands the
 * experience's id to onShare; sending it and closing the menu are left to the caller. The fields
 * shown come from the _source of each entry, not from the entry itself.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import { SubCategoryLabel } from 'modules/experience/components/card/SubCategoryLabel';
import { getExperienceDuration } from 'modules/experience/experience-texts';
import { useHostExperiences } from 'modules/experience/use-host';
import { Loaded } from 'modules/page/components/Loaded';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './ShareMenu.module.css';

/** The host's experiences to choose from. */
export function ShareExperiencePanel({ host, onShare }: { host: Account; onShare: (experienceId: string) => void }) {
  // The experiences are looked up by pretty_url, or by id if that is missing or empty. That lookup
  // is a hook although it stands within the markup, so no early return may be put before it.
  const { t } = useTranslation();
  return (
    <Loaded
      from={useHostExperiences(host.pretty_url || host.id)}
      empty={<p className={styles.Panel}>{t('Forms.Errors.nothingFound')}</p>}
    >
      {(experiences) => (
        <ul>
          {experiences.map(({ _source: experience }) => (
            <li key={experience.id}>
              <button type="button" className={styles.Experience} onClick={() => onShare(experience.id)}>
                <Image
                  src={experience.mainPhoto}
                  width={64}
                  height={64}
                  options={{ width: 64, height: 64, crop: 'fill' }}
                  className={styles.Photo}
                />
                <span>
                  <span className={styles.Title}>{experience.title}</span>
                  <span className={styles.Facts}>
                    {getExperienceDuration(experience)}
                    <SubCategoryLabel experience={experience} />
                  </span>
                </span>
                <span className={styles.Share}>{t('Inbox.Share.share')}</span>
              </button>
            </li>
          ))}
        </ul>
      )}
    </Loaded>
  );
}
