/*
 * Shows a strip with a photo and a link to the page for teams, unless a cookie says that it was
 * closed before. The cookie is read once, when the banner mounts; from then on the state decides.
 * Closing it therefore writes both: the cookie for later visits and the state for the banner that
 * is on screen now.
 */
import { useState } from 'react';
import { readCookie, writeCookie } from 'core/browser/cookies';
import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { BANNER_KEYS } from 'core/constants/device-keys';
import { settings } from 'core/settings';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './BusinessBanner.module.css';

const PHOTO = { width: 72, height: 72 };
/** As good as for ever. */
const DAYS = 9999;

/** Tells companies that there is something for their teams, until somebody has closed it. */
const BusinessBanner = ExcludeOnPlatforms(['server', 'app'])(() => {
  // Cookies hold text, so the `true` that `close` writes is compared as 'true' here. Without the
  // cookie, or with another value in it, the banner shows.
  const [isClosed, setIsClosed] = useState(() => readCookie(BANNER_KEYS.BANNER_CLOSED) === 'true');
  if (isClosed) return null;
  const close = () => {
    writeCookie(BANNER_KEYS.BANNER_CLOSED, true, { expires: DAYS });
    // The cookie alone wouldn't hide the banner, because it isn't read again after the first
    // render.
    setIsClosed(true);
  };
  return (
    <aside className={styles.BusinessBanner} data-test-id="BusinessBanner">
      <PageContainer className={styles.Content}>
        <Image
          animate
          className={styles.Photo}
          src={`${settings.pictures}faces/host-of-teams--light.jpg`}
          {...PHOTO}
          options={{ ...PHOTO, crop: 'fill' }}
        />
        <div>
          <p className={styles.Title}>Explore the world from your home office!</p>
          <p>
            Find out more about virtual activities for teams {/* The whole banner leads there. */}
            <a className={styles.Link} href={settings.teamsPage} target="_blank" rel="noopener noreferrer">
              here.
            </a>
          </p>
        </div>
        <RoundButton className={styles.Close} label="close" onClick={close}>
          <CloseIcon width={12} height={12} />
        </RoundButton>
      </PageContainer>
    </aside>
  );
});
export default BusinessBanner;
