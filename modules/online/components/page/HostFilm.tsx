/*
 * Plays the film of a host and keeps track of whether it is running. The player's events are the
 * one source of that state: they pass through turn, which updates the local flag for the controls
 * and captions and tells the parent the same value.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { filmSources } from 'modules/ui/components/video/film-address';
import { VideoPlayer } from 'modules/ui/components/video/VideoPlayer';
import styles from './OnlineMedia.module.css';

interface Props {
  /** The film's id on the media server. */
  film: string;
  /**
   * Address of the still picture shown before the film starts.
   */
  poster: string;
  /**
   * Called on each start, pause and end, so it may get false twice in a row.
   */
  onPlaying?: (isPlaying: boolean) => void;
}

/** The host tells what the hour will be like. */
export default function HostFilm({ film, poster, onPlaying }: Props) {
  const { t } = useTranslation();
  // Starts as false, so the player first appears without controls and with the captions over it.
  const [isPlaying, setIsPlaying] = useState(false);
  // Both calls belong together: without the first the captions would stay over a running film,
  // without the second the parent would not know of it.
  const turn = (isNowPlaying: boolean) => {
    setIsPlaying(isNowPlaying);
    onPlaying?.(isNowPlaying);
  };
  // Pausing brings the captions back and takes the controls away, just as the end of the film
  // does. Each source is keyed by its type, so the types must differ.
  return (
    <div className={styles.Film}>
      <VideoPlayer
        className={styles.Media}
        playIconClassName={styles.Play}
        poster={poster}
        controls={isPlaying}
        onPlay={() => turn(true)}
        onPause={() => turn(false)}
        onEnded={() => turn(false)}
      >
        {filmSources(`${settings.films}ar_16:9,c_fill/${film}`, true).map((source) => (
          <source key={source.type} {...source} />
        ))}
      </VideoPlayer>
      {!isPlaying && (
        <>
          <p className={styles.PlayNow}>{t('Common.Buttons.playNow')}</p>
          <p className={styles.SeeVideo}>See video</p>
        </>
      )}
    </div>
  );
}
