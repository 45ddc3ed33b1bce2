/*
 * Finds the device's position, shows it on a map and shares it once somebody confirms. The
 * position comes from a hook that also offers a refresh, used both for trying again after a
 * failure and for updating the map. The map and the confirming button read the same data, so what
 * is sent is the place on display.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { SharedLocation } from 'core/records/message';
import { RepeatIcon } from 'modules/icons/components/RepeatIcon';
import { useCurrentPosition } from 'modules/inbox/use-current-position';
import { Button } from 'modules/ui/components/buttons/Button';
import { RoundButton } from 'modules/ui/components/buttons/RoundButton';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { LocationMapButton } from './LocationMapButton';
import styles from './ShareMenu.module.css';

interface Props {
  /**
   * Called on confirmation only, never by the arrival of a position.
   */
  onShare: (location: SharedLocation) => void;
  onClose: () => void;
}

/** Where the device is, to be looked at before it is told. */
export function ShareLocationPanel({ onShare, onClose }: Props) {
  const { t } = useTranslation();
  const { loading, data, error, onRefresh } = useCurrentPosition();
  // An error replaces the whole panel, even if there is an earlier position, so an outdated place
  // cannot be shared by mistake.
  if (error) {
    return (
      <div className={styles.Panel} role="alert">
        <p>{t('Inbox.Share.locationFailed')}</p>
        <Button type="button" size="S" onClick={onRefresh}>
          {t('Errors.tryAgain')}
        </Button>
      </div>
    );
  }
  // Loading and data are looked at separately: the dots can appear together with a map if both are
  // set. The buttons wait for data, since without it there are no coordinates to send.
  return (
    <div className={styles.Panel}>
      <AspectRatio aspectRatio="16:9" className={styles.Map}>
        {(fill) => (
          <>
            {loading && <LoadingDots />}
            {data && (
              <>
                <LocationMapButton latitude={data.coords.latitude} longitude={data.coords.longitude} className={fill} />
                <RoundButton raised label={t('Inbox.Share.refresh')} className={styles.Refresh} onClick={onRefresh}>
                  <RepeatIcon width={16} height={16} />
                </RoundButton>
              </>
            )}
          </>
        )}
      </AspectRatio>
      {data && (
        <div className={styles.Buttons}>
          <Button type="button" size="S" invertedBorder onClick={onClose}>
            {t('Inbox.Share.cancel')}
          </Button>
          <Button type="button" size="S" onClick={() => onShare({ lat: data.coords.latitude, lng: data.coords.longitude })}>
            {t('Inbox.Share.location')}
          </Button>
        </div>
      )}
    </div>
  );
}
