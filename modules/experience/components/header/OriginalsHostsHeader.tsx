/*
 * Shows up to three hosts' faces, the number of hosts to pick from and the languages available.
 * Each loaded photo raises a counter, and once it reaches the number of faces a class moves them
 * apart. A timer started on mounting lifts the counter by itself, so a photo that is slow or fails
 * can't hold the movement back.
 */
import clsx from 'clsx';
import { useEffect, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { Experience } from 'core/records/experience';
import { GlobeIcon } from 'modules/icons/components/GlobeIcon';
import { PeopleIcon } from 'modules/icons/components/PeopleIcon';
import { Image } from 'modules/ui/components/pictures/Image';
import { useSortedHosts } from '../hosts/use-sorted-hosts';
import { PersonalizePromise } from './HostInformation';
import styles from './OriginalsHostsHeader.module.css';

const FACE = { width: 80, height: 80 };
const SHOWN = 3;
/** Slow photos don't keep the others waiting for longer. */
const PATIENCE = 500;

/** The faces among which a guest may choose. They slide apart once they are there. */
export function OriginalsHostsHeader({ experience }: { experience: Experience }) {
  const { t, rich } = useTranslation();
  const { id: experienceId, hosts, spokenLanguages } = experience;
  // Only the faces are cut to three; the number in the text below comes from hosts and counts them
  // all.
  const faces = useSortedHosts({ experienceId, hosts }).slice(0, SHOWN);
  // Compared with >=, because it can pass the number of faces: if the timer sets it to 3 and a
  // late photo then loads, it becomes 4. With two faces, two loaded photos are enough.
  const [loaded, setLoaded] = useState(0);
  useEffect(() => {
    // SHOWN is the most faces there can be, so this value satisfies the comparison however many
    // there are.
    const timer = setTimeout(() => setLoaded(SHOWN), PATIENCE);
    // Stops the timer if the header goes away first, so it doesn't set state afterwards.
    return () => clearTimeout(timer);
  }, []);
  return (
    <div>
      <div className={clsx(styles.Hosts, loaded >= faces.length && styles.Apart)}>
        <div className={styles.Faces}>
          {faces.map(({ id, firstName, photo }) => (
            <Image
              key={id}
              animate
              src={photo}
              alt={`Host ${firstName}`}
              {...FACE}
              options={{ ...FACE, crop: 'thumb' }}
              onLoad={() => setLoaded((count) => count + 1)}
            />
          ))}
        </div>
        <ul className={styles.Lines}>
          <li>
            <PeopleIcon width={20} height={14} />
            <span>{rich('ExperiencePage.Footer.pickALocal', { nrOfHosts: <b className={styles.Count}>{hosts.length}</b> })}</span>
          </li>
          <li>
            <GlobeIcon width={20} height={20} />
            <span>
              {withColon(t('ExperiencePage.Header.availableLanguages'))} {spokenLanguages.join(', ')}
            </span>
          </li>
        </ul>
      </div>
      <PersonalizePromise />
    </div>
  );
}
