import { useMemo } from 'react';
import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './Map.module.css';
import { LazyMap } from './LazyMap';

interface Props {
  latitude: number;
  longitude: number;
}

/** About where an experience begins: a spot on a map that stays where it is. Search engines get none. */
export const ExperienceMap = ExcludeOnPlatforms(['server'])(function ExperienceMap({ latitude, longitude }: Props) {
  const { t } = useTranslation();
  const place = useMemo(() => ({ lat: latitude, lng: longitude }), [latitude, longitude]);
  return (
    <LazyMap
      label={t('ExperiencePage.ExperienceDetails.meetingPoint')}
      className={styles.ExperienceMap}
      place={place}
      zoom={14}
      mark="spot"
    />
  );
});
