/*
 * Builds the link that lets others join a trip and offers it for copying, and for sharing where
 * the platform can do that.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { LinkToCopy } from 'modules/ui/components/sharing/LinkToCopy';
import { shareLink } from 'modules/ui/components/sharing/share-link';
import { getShareMode } from 'platform/sharing';
import styles from './Crew.module.css';

/** The address by which friends join a trip. */
export function InviteLink({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  // Built on the configured origin rather than on the address of the current page, as the link is
  // opened on other people's devices.
  const url = `${settings.productOrigin}/join/${tripId}/`;
  const share = () => {
    const invitation = t('TravelCrew.Invites.joinMe');
    shareLink({
      message: invitation,
      subject: invitation,
      url,
      chooserTitle: t('TravelCrew.Invites.chooserTitle'),
      analyticsCategory: window.currentPageCategory,
    });
  };
  // Where the share mode is 'none', `onShare` is undefined, and `LinkToCopy` gets no handler for
  // sharing.
  return (
    <div className={styles.InviteLink}>
      <p className={styles.LinkLabel}>{t('TravelCrew.Invites.shareLink')}</p>
      <LinkToCopy url={url} label={t('TravelCrew.Invites.shareLink')} onShare={getShareMode() === 'none' ? undefined : share} />
    </div>
  );
}
