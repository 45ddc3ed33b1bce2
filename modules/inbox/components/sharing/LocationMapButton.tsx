/*
 * Shows a place as a static map picture on a button that opens the maps app. The size follows the
 * window, so a resize leads to a new picture.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import { useWindowSize } from 'core/browser/use-window-size';
import { Image } from 'modules/ui/components/pictures/Image';
import { openInExternalMaps } from 'platform/maps-app';
import { StaticMapBuilder } from 'platform/static-map';
import styles from './LocationMapButton.module.css';

const maps = new StaticMapBuilder('marker');
/** Height to width. */
const SHAPE = 0.5625;
/**
 * Pixels taken off the window's width to get the picture's width.
 */
const SIDES = 32;

interface Props {
  latitude: number;
  longitude: number;
  className?: string;
}

/** A place on a map. Pressed, it opens the device's own maps there. */
export function LocationMapButton({ latitude, longitude, className }: Props) {
  const { t } = useTranslation();
  const width = useWindowSize().width - SIDES;
  // A window of 392 gives a width of 360 and a height of 360 * 0.5625 = 202.5, rounded up to 203,
  // so that the picture is asked for in whole pixels.
  const size = { width, height: Math.ceil(width * SHAPE) };
  const picture = maps.createStaticMap({ lat: latitude, lon: longitude, zoom: 16, ...size });
  return (
    <button
      type="button"
      aria-label={t('Inbox.Share.map')}
      className={clsx(styles.MapButton, className)}
      onClick={() => openInExternalMaps(latitude, longitude)}
    >
      <Image {...size} animate cloudinaryTransform={false} loading="lazy" src={picture} className={styles.Picture} />
    </button>
  );
}
