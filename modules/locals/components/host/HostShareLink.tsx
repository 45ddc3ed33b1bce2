/*
 * Draws one share label in two forms, chosen by what getShareMode reports. With 'none' it is a
 * link to the share/ address below the host's page, and arriving there makes this same component
 * open HostShareModal. Otherwise it is a button that calls shareLink on click.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { useLocation, useParams } from 'core/navigation/router';
import type { PublicHostProfile } from 'core/records/host';
import { ShareIcon } from 'modules/icons/components/ShareIcon';
import { hostPath } from 'modules/locals/host-path';
import { SHARE_TEXT, shareUrlOf } from 'modules/locals/share-host';
import { Link } from 'modules/ui/components/buttons/Link';
import { shareLink } from 'modules/ui/components/sharing/share-link';
import { getShareMode } from 'platform/sharing';
import styles from './HostShareLink.module.css';
import { HostShareModal } from './HostShareModal';

/** Hands the profile on: through the phone's or the browser's own sheet, or through a dialog below the page's address. */
export function HostShareLink({ host }: { host?: PublicHostProfile }) {
  const { t } = useTranslation();
  const { pathname } = useLocation();
  // Read from the route because host is optional: the label can be drawn and used before there is
  // a record.
  const { pretty_url = '' } = useParams();
  const label = (
    <>
      {t('HostPage.Share.profile')} <ShareIcon width={17} height={21} className={styles.Icon} />
    </>
  );
  // The address alone keeps the dialog open, with no state here. It also needs the host, so a
  // direct visit to /share/ shows just the link until the record is there.
  if (getShareMode() === 'none') {
    return (
      <>
        <Link className={styles.Link} to={hostPath(pretty_url, 'share/')} state={OVER_ITS_PAGE}>
          {label}
        </Link>
        {host && pathname.endsWith('/share/') && <HostShareModal host={host} />}
      </>
    );
  }
  const share = () =>
    shareLink({
      message: SHARE_TEXT,
      subject: SHARE_TEXT,
      chooserTitle: SHARE_TEXT,
      url: shareUrlOf(pretty_url),
      analyticsCategory: 'Host page',
    });
  return (
    <button type="button" className={styles.Link} onClick={share}>
      {label}
    </button>
  );
}
