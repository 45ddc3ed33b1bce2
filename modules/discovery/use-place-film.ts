import { getLocationVideos } from 'core/api/locations';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { LocationVideos } from 'core/records/location';
import { serviceSettings } from 'core/settings/services';

const placeFilms = question(getLocationVideos);

/** The page's own film, else one for its kind of page. */
const videoOf = (videos: LocationVideos, path: string) =>
  videos[path] ?? (path.includes('family-friendly') ? videos['/family-friendly/'] : undefined) ?? videos['/'];

/** The film of the page on screen, with the address at which it plays. It is looked for once it is wanted. */
export function usePlaceFilm(isWanted: boolean) {
  const { language } = useTranslation();
  const { pathname } = useLocation();
  const { data } = useLoad(placeFilms(language), { enabled: isWanted, staleTime: Infinity });
  const video = data && videoOf(data, pathname);
  if (!video?.yId || !video.title) return undefined;

  const { player, playlist } = serviceSettings.placeFilms;
  const address = withQueryValues(player + encodeURIComponent(video.yId), {
    cc_lang_pref: language,
    cc_load_policy: 1,
    modestbranding: 1,
    listType: 'playlist',
    list: playlist,
    loop: 1,
    fs: 1,
  });
  return { title: video.title, address };
}
