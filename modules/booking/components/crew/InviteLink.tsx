import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { Button } from 'modules/ui/components/buttons/Button';
import { shareLink } from 'modules/ui/components/sharing/share-link';
import { getShareMode } from 'platform/sharing';
import styles from './Crew.module.css';

const A_MOMENT = 3000;

/** The address by which friends join a trip. */
export function InviteLink({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  const field = useRef<HTMLInputElement>(null);
  const [isCopied, setIsCopied] = useState(false);
  const url = `${settings.productOrigin}/join/${tripId}/`;
  const canShare = getShareMode() !== 'none';

  useEffect(() => {
    if (!isCopied) return;
    const timer = setTimeout(() => setIsCopied(false), A_MOMENT);
    return () => clearTimeout(timer);
  }, [isCopied]);

  async function copy() {
    field.current?.select();
    // Where the page may not write to the clipboard, the marked text is there to be copied by hand.
    await navigator.clipboard?.writeText(url).then(
      () => setIsCopied(true),
      () => {},
    );
  }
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
  return (
    <>
      <p className={styles.LinkLabel}>{t('TravelCrew.Invites.shareLink')}</p>
      <div className={styles.InviteLink}>
        <input ref={field} readOnly value={url} aria-label={t('TravelCrew.Invites.shareLink')} onClick={() => void copy()} />
        <Button onClick={() => (canShare ? share() : void copy())}>
          {t(canShare ? 'TravelCrew.Invites.share' : 'TravelCrew.Invites.copy')}
        </Button>
        <span role="status" className={styles.Copied}>
          {isCopied && t('Referral.ShareBlock.linkCopied')}
        </span>
      </div>
    </>
  );
}
