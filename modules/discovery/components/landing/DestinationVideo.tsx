import { getLocationVideos } from 'core/api/locations';
import { useInView } from 'core/browser/use-in-view';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { useLoad } from 'core/queries/use-load';
import type { LocationVideos } from 'core/records/location';
import { settings } from 'core/settings';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { BlockTitle } from '../text/BlockTitle';
import beside from './Beside.module.css';
import styles from './DestinationVideo.module.css';

/** The page's own film, else one for its kind of page. */
const videoOf = (videos: LocationVideos, path: string) =>
  videos[path] ?? (path.includes('family-friendly') ? videos['/family-friendly/'] : undefined) ?? videos['/'];

/** A film about the place. It is looked for when the guest comes near. */
export function DestinationVideo() {
  const { language } = useTranslation();
  const { pathname } = useLocation();
  const [watch, isNear] = useInView({ rootMargin: '500px 500px 1500px', triggerOnce: true });
  const { data } = useLoad(['place films', language], () => getLocationVideos(language), {
    enabled: isNear,
    staleTime: Infinity,
  });
  const video = data && videoOf(data, pathname);
  if (!video?.yId || !video.title) return <div ref={watch} />;

  const { player, playlist } = settings.placeFilms;
  const address = withQueryValues(player + encodeURIComponent(video.yId), {
    cc_lang_pref: language,
    cc_load_policy: 1,
    modestbranding: 1,
    list: playlist,
    loop: 1,
    fs: 1,
  });
  return (
    <PageContainer component="section" className={beside.Beside}>
      <BlockTitle>{video.title}</BlockTitle>
      <iframe className={styles.Player} src={address} title={video.title} allowFullScreen />
    </PageContainer>
  );
}
