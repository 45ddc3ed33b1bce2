/*
 * Plays the film of one host over the experience that the address names. The experience is found
 * first, then the host among its hosts, then a film of that host. If the last two steps give no
 * film, the reader is sent to the experience page.
 */
import { Analytics } from 'core/analytics/analytics';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useParams } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { VideoModal } from 'modules/ui/components/video/VideoModal';
import { ExperienceAtAddress } from '../components/page/ExperienceAtAddress';
import { hostFilm } from '../host-film';
import { experiencePath } from '../route-id';

/** One of the hosts introduces themselves. */
export default function HostVideoPage() {
  return <ExperienceAtAddress>{(experience) => <HostVideo experience={experience} />}</ExperienceAtAddress>;
}

function HostVideo({ experience }: { experience: Experience }) {
  const { hostId } = useParams();
  const host = experience.hosts.find(({ id }) => id === hostId);
  // The large film is preferred, and the plain call is the fallback. An unknown host leaves `url`
  // undefined, so the redirect below covers both a wrong id and a host without a film.
  const url = host && (hostFilm(host, 'large') || hostFilm(host));
  if (!url) return <Redirect to={experiencePath(experience)} />;
  // Returns a handler rather than tracking at once: `report('Movie played')` runs during render,
  // its result only when the film starts.
  const report = (action: string) => () =>
    Analytics.track('Originals product page', action, experience.id, undefined, { hostId, experienceId: experience.id });
  return (
    <VideoModal
      isHostVideo
      videoUrl={url}
      tryFetchSubtitles={!!host?.video?.enable_subtitles}
      onStart={report('Movie played')}
      onVideoPause={report('Movie paused')}
      onClose={() => browserHistory.goBack(experiencePath(experience))}
    />
  );
}
