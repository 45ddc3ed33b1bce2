/*
 * Presents the host with picture, name, title and biography, and offers a contact form in a
 * dialog. The button doesn't open the dialog itself: it pushes an address, and the dialog is tied
 * to that address by its `page` and `path`. The form inside is loaded separately and stands within
 * ForOneAccount.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import type { Experience } from 'core/records/experience';
import { ForOneAccount } from 'modules/auth/components/ForOneAccount';
import { experiencePath } from 'modules/experience/route-id';
import { getOnlineHost } from 'modules/experience/online-host';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Button } from 'modules/ui/components/buttons/Button';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { ReadMoreText } from 'modules/ui/components/text/ReadMoreText';
import { OnlineSectionTitle } from '../sections/OnlineSectionTitle';
import styles from './MeetYourHost.module.css';

/**
 * The form's code is fetched when the form first renders, so the page comes without it; until it
 * is there, Suspense shows the dots. `lazy` takes the module's default export, which the form has
 * to keep.
 */
const OnlineContactForm = lazy(() => importWithRetry(() => import('./OnlineContactForm')));

/** The host in their own words, and a way to ask before booking. The form has an address below that of the page. */
export function MeetYourHost({ experience }: { experience: Experience }) {
  const isMobile = useIsMobile();
  const host = getOnlineHost(experience);
  // The button puts 'contact/' straight behind this, so it has to end in a slash: '/a/b/' gives
  // '/a/b/contact/'. The dialog gets the same value, and its `path` has to match what the button
  // pushes.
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
      <Button invertedBorder className={styles.Button} onClick={() => browserHistory.push(`${page}contact/`, OVER_ITS_PAGE)}>
        Ask me anything
      </Button>
      <PathDialog page={page} path="contact" fullscreen={isMobile} className={styles.Modal}>
        <ModalBody className={styles.Body}>
          <Suspense fallback={<LoadingDots />}>
            <ForOneAccount>
              <OnlineContactForm host={host} />
            </ForOneAccount>
          </Suspense>
        </ModalBody>
      </PathDialog>
    </section>
  );
}
