import clsx from 'clsx';
import { useEffect, useRef, useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { CloseIcon } from 'modules/icons/components/CloseIcon';
import { PauseIcon } from 'modules/icons/components/PauseIcon';
import { platformTests } from 'platform/device';
import { Overlay } from '../layers/Overlay';
import { filmSources, subtitlesOf } from './film-address';
import styles from './VideoModal.module.css';

interface Props {
  /** On the media server. */
  videoUrl: string;
  onClose: () => void;
  isWhite?: boolean;
  tryFetchSubtitles?: boolean;
  /** The address is that of a host's own file, which ends in ".mp4". */
  isHostVideo?: boolean;
  /** Each time the film is ready to play. */
  onStart?: () => void;
  onVideoPause?: () => void;
  /** Stands in the page in place of covering it. */
  showAsPage?: boolean;
}

const LONGEST_WAIT = 3000;

/** A film over the whole screen. It starts by itself, and closes at its end. */
export function VideoModal({ showAsPage, isWhite, ...film }: Props) {
  // Phones of one maker show films on black, whatever lies around them.
  const look = clsx(styles.PageOverlay, isWhite && !platformTests.isIos() && styles.PageOverlayWhite);
  if (showAsPage) {
    return (
      <div className={look}>
        <Film {...film} />
      </div>
    );
  }
  return (
    <Overlay
      role="dialog"
      aria-modal
      aria-label="Video"
      tabIndex={-1}
      portalId="videoModal"
      className={look}
      onEsc={film.onClose}
    >
      <Film {...film} />
    </Overlay>
  );
}

function Film({
  videoUrl,
  onClose,
  tryFetchSubtitles,
  isHostVideo,
  onStart,
  onVideoPause,
}: Omit<Props, 'showAsPage' | 'isWhite'>) {
  const video = useRef<HTMLVideoElement>(null);
  const [isReady, setIsReady] = useState(false);
  const [isPlaying, setIsPlaying] = useState(false);
  const isMobile = useIsMobile();

  useEffect(() => {
    const wait = setTimeout(() => setIsReady(true), LONGEST_WAIT);
    return () => clearTimeout(wait);
  }, []);

  const toggle = () => {
    if (isPlaying) video.current!.pause();
    else void video.current!.play().catch(() => {});
  };
  const start = () => {
    setIsReady(true);
    onStart?.();
  };
  const pause = () => {
    setIsPlaying(false);
    onVideoPause?.();
    if (isMobile && !video.current!.ended) onClose(); // at its end it closes anyway
  };
  return (
    <>
      <button type="button" className={styles.CloseIconContainer} aria-label="close" onClick={onClose}>
        <CloseIcon className={styles.CloseIcon} />
      </button>
      <button type="button" className={styles.VideoContainer} aria-label={isPlaying ? 'Pause' : 'Play'} onClick={toggle}>
        {/* oxlint-disable-next-line jsx-a11y/media-has-caption -- not every film has subtitles */}
        <video
          ref={video}
          className={clsx(styles.Video, isReady && styles.Ready)}
          preload="auto"
          autoPlay
          playsInline
          crossOrigin={tryFetchSubtitles ? 'anonymous' : ''}
          onCanPlay={start}
          onPlay={() => setIsPlaying(true)}
          onPause={pause}
          onEnded={onClose}
        >
          {filmSources(videoUrl, isHostVideo).map((source) => (
            <source key={source.type} {...source} />
          ))}
          {tryFetchSubtitles && <track kind="subtitles" label="English" srcLang="en" src={subtitlesOf(videoUrl)} default />}
        </video>
        {isReady && !isPlaying && (
          <span className={styles.PauseContainer}>
            <PauseIcon width={64} height={64} />
            Click to continue
          </span>
        )}
      </button>
    </>
  );
}
