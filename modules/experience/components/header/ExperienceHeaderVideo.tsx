/*
 * Plays a looping film that starts muted, with a button that switches the sound. The muted state
 * lives here and feeds both the video and the button; for guests who prefer reduced motion the
 * film doesn't start by itself.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import { filmUrl } from 'modules/experience/header-film';
import { MuteButton } from 'modules/ui/components/video/MuteButton';
import styles from './ExperienceHeader.module.css';

interface Props {
  videoId: string;
  poster?: string;
  width: number;
  height: number;
}

/** A film in place of the first picture, silent until somebody wants to hear it. */
export function ExperienceHeaderVideo({ videoId, poster, width, height }: Props) {
  const [isMuted, setIsMuted] = useState(true);
  // Picks the wide cut only when the width exceeds the height by more than 100: 800 by 400 gets
  // it, while 360 by 360 and 500 by 400 get the square one.
  const size = width - height > 100 ? 'w_711,h_400' : 'w_320,h_320';
  const toggle = () => {
    // isMuted still holds the state before the press here, so a muted film reports 'Unmute'.
    Analytics.track('Experience page', 'Click', isMuted ? 'Unmute experience video' : 'Mute experience video');
    setIsMuted(!isMuted);
  };
  return (
    <>
      {/* oxlint-disable-next-line jsx-a11y/media-has-caption -- a film without words */}
      <video
        loop
        playsInline
        autoPlay={!prefersReducedMotion()}
        muted={isMuted}
        poster={poster}
        width={width}
        height={height}
        className={styles.Photo}
      >
        <source src={filmUrl(videoId, `${size},g_center,c_fill,q_70`)} type="video/mp4" />
      </video>
      <MuteButton muted={isMuted} className={styles.Mute} onClick={toggle} />
    </>
  );
}
