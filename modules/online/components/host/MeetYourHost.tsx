import { lazy, Suspense } from 'react';
import { untilThere } from 'core/browser/until-there';
import { browserHistory } from 'core/navigation/history';
import { wordsOf } from 'core/navigation/paths';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { experiencePath } from 'modules/experience/route-id';
import { getOnlineHost } from 'modules/online/online-host';
import { Button } from 'modules/ui/components/buttons/Button';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { ReadMoreText } from 'modules/ui/components/text/ReadMoreText';
import { OnlineSectionTitle } from '../sections/OnlineSectionTitle';
import styles from './MeetYourHost.module.css';

const OnlineContactModal = lazy(() => untilThere(() => import('./OnlineContactModal')));

/** The host in their own words, and a way to ask before booking. The form has an address below that of the page. */
export function MeetYourHost({ experience }: { experience: Experience }) {
  const { pathname, search } = useLocation();
  const isAsking = wordsOf(pathname)[2] === 'contact';
  const host = getOnlineHost(experience);
  const page = experiencePath(experience);
  return (
    <section>
      <OnlineSectionTitle title="Meet" titleEnd="your host" />
      <div className={styles.HostContainer}>
        <Avatar size={112} url={host.photo} className={styles.Avatar} />
        <div>
          <p className={styles.Name}>{host.firstName}</p>
          <p>{host.personal_title}</p>
        </div>
      </div>
      <ReadMoreText text={host.long_bio} />
      <Button invertedBorder className={styles.Button} onClick={() => browserHistory.push(`${page}contact/${search}`)}>
        Ask me anything
      </Button>
      {isAsking && (
        <Suspense>
          <OnlineContactModal host={host} onClose={() => browserHistory.goBack(page + search)} />
        </Suspense>
      )}
    </section>
  );
}
