import { lazy, Suspense } from 'react';
import { untilThere } from 'core/browser/until-there';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './OnlineMedia.module.css';

const HostFilm = lazy(() => untilThere(() => import('./HostFilm')));

/** How the page of an online experience begins: with the host on film, else with the main photo. */
export function OnlineMedia({ experience, onPlaying }: { experience: Experience; onPlaying?: (isPlaying: boolean) => void }) {
  const { hosts, mainPhoto, title } = experience;
  const film = hosts?.[0]?.personalTouch?.youtubeId;
  const size = { width: 830, height: 467 };
  if (!film) {
    return (
      <Image
        fetchPriority="high"
        className={styles.Media}
        src={mainPhoto}
        alt={title}
        {...size}
        options={{ ...size, crop: 'fill' }}
      />
    );
  }
  const poster = `${settings.films}w_830,h_467,so_1.4,c_fill,q_auto/${film}.jpg`;
  return (
    <Suspense fallback={<img className={styles.Media} src={poster} alt="" />}>
      <HostFilm film={film} poster={poster} onPlaying={onPlaying} />
    </Suspense>
  );
}
