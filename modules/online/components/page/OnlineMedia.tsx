/*
 * Chooses between a photo and a film by whether the first host has a film id. The film player is
 * split off and fetched only when there is a film; until it arrives its poster stands in its
 * place.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { Experience } from 'core/records/experience';
import { settings } from 'core/settings';
import { Image } from 'modules/ui/components/pictures/Image';
import styles from './OnlineMedia.module.css';

/**
 * HostFilm has a default export, so the import can go to lazy unchanged.
 */
const HostFilm = lazy(() => importWithRetry(() => import('./HostFilm')));

const PHONE_PHOTO = { width: 768, height: 432 };

/** How the page of an online experience begins: with the host on film, else with the main photo. */
export function OnlineMedia({ experience, onPlaying }: { experience: Experience; onPlaying?: (isPlaying: boolean) => void }) {
  const { hosts, mainPhoto, title } = experience;
  // Only the first host counts; a film of a second one isn't looked for.
  const film = hosts?.[0]?.personalTouch?.youtubeId;
  const isPhone = useIsMobile();
  // Phones get no more than they show.
  const size = isPhone ? PHONE_PHOTO : { width: 830, height: 467 };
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
  const frame = isPhone ? 'w_580,h_326,so_2.5' : 'w_830,h_467,so_1.4';
  // The fallback and the player get this same address, so the picture stays when the player takes
  // over.
  const poster = `${settings.films}${frame},c_fill,q_auto/${film}.jpg`;
  return (
    <Suspense fallback={<img className={styles.Media} src={poster} alt="" />}>
      <HostFilm film={film} poster={poster} onPlaying={onPlaying} />
    </Suspense>
  );
}
