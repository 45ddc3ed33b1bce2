import { prefersReducedMotion } from 'core/browser/prefers-reduced-motion';
import { filmUrl } from 'modules/experience/header-film';
import { filmSources } from 'modules/ui/components/video/film-address';
import { VideoPlayer } from 'modules/ui/components/video/VideoPlayer';

/** A film at the top of a wide page. It plays without sound until somebody wants to hear it. */
export default function HeaderFilm({ film, poster, className }: { film: string; poster?: string; className?: string }) {
  return (
    <VideoPlayer muted loop autoplay={!prefersReducedMotion()} videoName="product_page" className={className} poster={poster}>
      {filmSources(filmUrl(film, 'w_830,h_467,g_center,c_fill,q_70,f_auto'), true).map((source) => (
        <source key={source.type} {...source} />
      ))}
    </VideoPlayer>
  );
}
