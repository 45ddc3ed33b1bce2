/*
 * Shows two hosts, their total number and a button that leads to the page where one is chosen. The
 * faces get their animation class after two images have loaded. A click is tracked first, and then
 * the guest is sent on with the hostId of the current address.
 */
import clsx from 'clsx';
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import { experiencePath } from 'modules/experience/route-id';
import { Button } from 'modules/ui/components/buttons/Button';
import { Image } from 'modules/ui/components/pictures/Image';
import { useSortedHosts } from '../hosts/use-sorted-hosts';
import styles from './MobileBookFooter.module.css';

const FACE = { width: 48, height: 48 };

/** Leads to the choice of a host. */
export function PickALocalFooter({ experience }: { experience: Experience }) {
  const { t, rich } = useTranslation();
  const hosts = useSortedHosts({ experienceId: experience.id, hosts: experience.hosts });
  // Counts load events of the faces. The animation class waits for a count above 1, so that both
  // faces start together; with a single host one load leaves it at 1 and the face stands still.
  const [loaded, setLoaded] = useState(0);
  const goToLocals = () => {
    Analytics.track('Experience page', 'Click', 'Pick your local');
    // Read at the moment of the click and not while rendering, so it is the value in the address
    // as it is then. It is null if the address has no hostId.
    const hostId = new URLSearchParams(browserHistory.location.search).get('hostId');
    browserHistory.push(withQueryValues(experiencePath(experience, 'locals/'), { hostId }));
  };
  return (
    <div className={styles.container}>
      <div className={styles.hosts}>
        <div className={styles.hostAvatars}>
          {hosts.slice(0, 2).map(({ id, photo }) => (
            <Image
              key={id}
              className={clsx(styles.hostAvatar, loaded > 1 && styles['hostAvatar--animate'])}
              src={photo}
              {...FACE}
              options={{ ...FACE, crop: 'thumb' }}
              onLoad={() => setLoaded((count) => count + 1)}
            />
          ))}
        </div>
        <p>{rich('ExperiencePage.Footer.chooseLocal', { nrOfHosts: <b className={styles.NrOfHosts}>{hosts.length}</b> })}</p>
      </div>
      <Button gradient type="button" onClick={goToLocals}>
        {t('ExperiencePage.Footer.pickYourLocal')}
      </Button>
    </div>
  );
}
