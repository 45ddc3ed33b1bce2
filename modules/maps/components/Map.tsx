import clsx from 'clsx';
import { useRef } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { FullscreenIcon } from 'modules/icons/components/FullscreenIcon';
import type { ControlPosition, Place } from 'platform/map';
import { LazyMap } from './LazyMap';
import styles from './Map.module.css';

interface Props {
  /** Without a latitude or longitude, or with one of 0, there is no map. */
  location: Place;
  /** Lets the pin be moved, and says so. */
  draggable?: boolean;
  /** Hears where the pin was dropped. */
  setLocation?: (lat: number, lng: number) => void;
  showLocation?: boolean;
  fullscreenControl?: boolean;
  zoomControlPosition?: ControlPosition;
}

/** A meeting point with the 50 metres around it. It can be looked around, and the pin moved where that is wanted. */
export function Map(props: Props) {
  const { location, draggable, setLocation, showLocation = true, fullscreenControl, zoomControlPosition } = props;
  const { t } = useTranslation();
  const box = useRef<HTMLDivElement>(null);
  const isSet = !!location.lat && !!location.lng;
  const hint = t('UserEnvironment.LocationSelector.dragPinToExactMeetingLocation');
  return (
    <div className={styles.MeetingPointMap} data-test-id="Map">
      {isSet && draggable && <h3 className={styles.SubTitle}>{hint}</h3>}
      <div ref={box} className={clsx(styles.MapContainer, isSet ? styles.MapContainerShow : styles.MapContainerHide)}>
        {isSet && (
          <LazyMap
            label={t('ExperiencePage.ExperienceDetails.meetingPoint')}
            className={styles.Map}
            place={location}
            zoom={15}
            isMovable
            mark={showLocation ? 'pin' : undefined}
            pinLabel={hint}
            onDrop={draggable ? ({ lat, lng }) => setLocation?.(lat, lng) : undefined}
            zoomControlPosition={zoomControlPosition}
          />
        )}
        {isSet && fullscreenControl && document.fullscreenEnabled && (
          <button
            type="button"
            className={styles.Fullscreen}
            aria-label="Fullscreen"
            onClick={() => void (document.fullscreenElement ? document.exitFullscreen() : box.current!.requestFullscreen())}
          >
            <FullscreenIcon />
          </button>
        )}
      </div>
    </div>
  );
}
