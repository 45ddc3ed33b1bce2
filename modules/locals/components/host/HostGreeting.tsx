/*
 * Introduces the host with a film or a photo, a biography and, where no sticky card does so, the
 * rows with details. HostGreeting keeps the space for the media at 16:9 and leaves it empty until
 * the host is known. GreetingMedia then picks a film once and renders the rendition for the
 * current width, falling back on the photo.
 */
import clsx from 'clsx';
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { PublicHostProfile } from 'core/records/host';
import { greetingFilms, renditionFor } from 'modules/locals/greeting-film';
import { AspectRatio } from 'modules/ui/components/pictures/AspectRatio';
import { createCloudinaryUrl, pictureUrl } from 'modules/ui/components/pictures/cloudinary-url';
import { Image } from 'modules/ui/components/pictures/Image';
import { ReadMoreText } from 'modules/ui/components/text/ReadMoreText';
import { VideoPlayer } from 'modules/ui/components/video/VideoPlayer';
import { useBreakpoint } from 'modules/ui/responsive';
import { LivesIn, ResponseTime, Verified } from './HostDetails';
import styles from './HostGreeting.module.css';
import { HostSection } from './HostSection';

/**
 * Used both for the size of the photo on the page and for the crop that is asked of the picture
 * service, so changing an entry alters both.
 */
const SIZES = {
  xs: { width: 360, height: 197 },
  sm: { width: 580, height: 326 },
  md: { width: 672, height: 378 },
  lg: { width: 806, height: 453 },
  xl: { width: 806, height: 453 },
};
/**
 * The order counts: a browser plays the first source whose type it supports, so mp4 is preferred.
 */
const FORMATS = [
  { format: 'mp4', type: 'video/mp4' },
  { format: 'ogg', type: 'video/ogg' },
  { format: 'webm', type: 'video/webm' },
] as const;

interface Props {
  host?: PublicHostProfile;
  /**
   * When true, the location, verification and response time are left out here, because HostHeader
   * shows them under the same flag.
   */
  isStickyCardLayout: boolean;
}

/** The host says hello, on film where there is one, and in their own words. */
export function HostGreeting({ host, isStickyCardLayout }: Props) {
  // The key on GreetingMedia is the host's id. Going from one host to another mounts it afresh,
  // without which the film picked for the previous host would remain in its state.
  const { t } = useTranslation();
  return (
    <HostSection title={t('HostPage.Greeting.niceToMeetYou')}>
      <AspectRatio aspectRatio="16:9" className={styles.Media}>
        {(child) => host && <GreetingMedia key={host.id} host={host} className={child} />}
      </AspectRatio>
      {!host && <div className={clsx(styles.Biography, styles.BiographyToCome)} />}
      {host?.long_bio && <ReadMoreText className={styles.Biography} text={host.long_bio} maxLimit={250} />}
      {!isStickyCardLayout && (
        <div className={styles.Details}>
          <LivesIn host={host} />
          <Verified />
          <ResponseTime host={host} />
        </div>
      )}
    </HostSection>
  );
}

function GreetingMedia({ host, className }: { host: PublicHostProfile; className: string }) {
  const size = useBreakpoint();
  // Each visit may show another one, but it stays for as long as the page does.
  const [film] = useState(() => {
    // Run in the initializer of useState, so it happens at mounting and not on each render. A
    // random choice in the body would swap the film whenever the width changes.
    const films = greetingFilms(host);
    // With 3 films a draw of 0.7 gives 2.1, rounded down to index 2. An empty list gives index 0
    // and so undefined, which is passed on to renditionFor.
    return films[Math.floor(Math.random() * films.length)];
  });
  const url = renditionFor(size, film);
  const options = { ...SIZES[size], crop: 'fill', gravity: 'face' } as const;
  // No film to show: the photo takes its place, and without a photo the space stays empty.
  if (!url) {
    return host.photo ? (
      <Image animate className={className} src={host.photo} alt={host.firstName} {...SIZES[size]} options={options} />
    ) : null;
  }
  // The key remounts the player when another width brings another rendition, because a video
  // element that has loaded ignores changes to its source children. All three sources come from
  // one url and differ in the format asked for.
  return (
    <VideoPlayer
      key={url}
      className={className}
      playIconClassName={styles.Play}
      videoName={`host_page_host-id_${host.id}`}
      poster={pictureUrl(host.photo, options)}
      tryFetchSubtitles={host.video?.enable_subtitles}
    >
      {FORMATS.map(({ format, type }) => (
        <source key={type} type={type} src={createCloudinaryUrl(url, { fetch_format: format })} />
      ))}
    </VideoPlayer>
  );
}
