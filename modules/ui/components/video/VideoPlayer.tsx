import clsx from 'clsx';
import { Children, useEffect, useEffectEvent, useRef, useState, type ComponentProps, type ReactElement } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { RoundButton } from '../buttons/RoundButton';
import { FullscreenIcon } from 'modules/icons/components/FullscreenIcon';
import { subtitlesOf } from './film-address';
import { MuteButton } from './MuteButton';
import { PlayMark } from './PlayMark';
import styles from './VideoPlayer.module.css';

type Source = ReactElement<ComponentProps<'source'>>;
type OfVideo = 'loop' | 'controls' | 'poster' | 'width' | 'height' | 'controlsList' | 'onLoadedMetadata';

interface Props extends Pick<ComponentProps<'video'>, OfVideo> {
  /** The film's sources, the preferred one first. */
  children: Source | Source[];
  /** How reports name the film. Of one without a name nothing is reported. */
  videoName?: string;
  autoplay?: boolean;
  /** The sound at the beginning; then its button decides. */
  muted?: boolean;
  /** Shows the subtitles that lie beside the film. */
  tryFetchSubtitles?: boolean;
  /** False shows the film alone. A press still starts and stops it. */
  displayIcons?: boolean;
  /** Starts a film that may start by itself, or stops it, when the value turns true. */
  play?: boolean;
  pause?: boolean;
  onPlay?: () => void;
  onPause?: () => void;
  onEnded?: () => void;
  onFullScreen?: (isFullscreen: boolean) => void;
  className?: string;
  videoClassName?: string;
  playIconClassName?: string;
  muteClassName?: string;
}

/** Some phones fill the screen with films only, in their own way. */
type PhoneVideo = HTMLVideoElement & { webkitEnterFullscreen?: () => void };

/** A film in the page. A press on it starts and stops it. */
export function VideoPlayer(props: Props) {
  const { children, videoName, autoplay, controls, displayIcons = true, tryFetchSubtitles, play, pause } = props;
  const { t } = useTranslation();
  const box = useRef<HTMLDivElement>(null);
  const video = useRef<PhoneVideo>(null);
  const button = useRef<HTMLButtonElement>(null);
  const hadFocus = useRef(false);
  const [isPlaying, setIsPlaying] = useState(false);
  const [isMuted, setIsMuted] = useState(!!props.muted);
  const [isFullscreen, setIsFullscreen] = useState(false);
  const source = (Children.toArray(children) as Source[])[0]?.props.src;

  const report = (subject: string, action: string, { hasTime = true, hasValue = true } = {}) => {
    if (!videoName) return;
    const time = Math.round(video.current!.currentTime);
    const value = hasTime ? { videoName, time } : { videoName };
    const label = hasTime ? String(time) : 'Video ended';
    trackEvent(
      { type: 'click', subject: `video ${subject}`, value: hasValue ? value : undefined, valueString: videoName },
      { action: `Video [${videoName}] ${action}`, label },
    );
  };
  const start = () => void video.current!.play().catch(() => {}); // browsers refuse what nobody asked for
  const toggle = () => (isPlaying ? video.current!.pause() : start());

  const fillScreen = () => {
    if (document.fullscreenEnabled) void video.current!.requestFullscreen();
    else video.current!.webkitEnterFullscreen?.();
  };

  const turnFullscreen = useEffectEvent(() => {
    const isFull = document.fullscreenElement === video.current;
    if (isFull === isFullscreen) return;
    setIsFullscreen(isFull);
    report(isFull ? 'open fullscreen' : 'close fullscreen', isFull ? 'fullscreen open' : 'fullscreen close', { hasValue: false });
    props.onFullScreen?.(isFull);
  });
  useEffect(() => {
    const turn = () => turnFullscreen();
    document.addEventListener('fullscreenchange', turn);
    return () => document.removeEventListener('fullscreenchange', turn);
  }, []);

  useEffect(() => {
    if (play && autoplay) start();
    else if (pause) video.current!.pause();
  }, [play, pause, autoplay]);

  /** When the browser's controls take the place of the button, or the other way round, the keyboard goes on there. */
  const noteFocus = () => void (hadFocus.current = !!box.current?.contains(document.activeElement));
  useEffect(() => {
    if (hadFocus.current) (controls ? video : button).current?.focus();
  }, [controls]);

  const end = () => {
    report('ended', 'ended', { hasTime: false });
    setIsPlaying(false);
    video.current!.load(); // back to its picture
    props.onEnded?.();
  };
  return (
    <div ref={box} className={clsx(styles.videoContainer, props.className)}>
      {/* oxlint-disable-next-line jsx-a11y/media-has-caption -- not every film has subtitles */}
      <video
        ref={video}
        className={clsx(styles.Video, props.videoClassName)}
        autoPlay={autoplay}
        loop={props.loop}
        controls={controls}
        controlsList={props.controlsList}
        poster={props.poster}
        width={props.width}
        height={props.height}
        muted={isMuted}
        playsInline
        preload={autoplay ? 'auto' : 'metadata'}
        crossOrigin={tryFetchSubtitles ? 'anonymous' : ''}
        onLoadedMetadata={props.onLoadedMetadata}
        onPlay={() => {
          report('play', 'play');
          noteFocus();
          setIsPlaying(true);
          props.onPlay?.();
        }}
        onPause={() => {
          report('pause', 'pause');
          noteFocus();
          setIsPlaying(false);
          props.onPause?.();
        }}
        onEnded={end}
      >
        {children}
        {tryFetchSubtitles && source && <track kind="subtitles" label="English" srcLang="en" src={subtitlesOf(source)} default />}
      </video>
      {!controls && (
        <button
          ref={button}
          type="button"
          className={styles.Toggle}
          aria-label={t(isPlaying ? 'Common.Labels.pause' : 'Common.Labels.play')}
          onClick={toggle}
        >
          {displayIcons && (
            <PlayMark className={clsx(styles.playIcon, props.playIconClassName, isPlaying && styles.playIconHidden)} />
          )}
        </button>
      )}
      {!controls && displayIcons && isPlaying && (
        <div className={styles.Controls}>
          <MuteButton muted={isMuted} className={props.muteClassName} onClick={() => setIsMuted(!isMuted)} />
          <RoundButton raised label={t('Common.Labels.fullscreen')} onClick={fillScreen}>
            <FullscreenIcon fullscreen={isFullscreen} />
          </RoundButton>
        </div>
      )}
    </div>
  );
}
