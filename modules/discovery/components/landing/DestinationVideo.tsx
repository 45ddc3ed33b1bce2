/*
 * Looks up a film only once the guest scrolls near, and shows it with its title.
 */
import { useInView } from 'core/browser/use-in-view';
import { usePlaceFilm } from 'modules/discovery/use-place-film';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { BlockTitle } from '../text/BlockTitle';
import beside from './Beside.module.css';
import { PlaceFilm } from './PlaceFilm';

/** A film about the place. It is looked for when the guest comes near. */
export function DestinationVideo() {
  // The margin starts the lookup before the spot is visible. The empty div carries the ref, so it
  // has to be rendered until a film is there.
  const [watch, isNear] = useInView({ rootMargin: '500px 500px 1500px', triggerOnce: true });
  const film = usePlaceFilm(isNear);
  if (!film) return <div ref={watch} />;
  return (
    <PageContainer component="section" className={beside.Beside}>
      <BlockTitle>{film.title}</BlockTitle>
      <PlaceFilm {...film} />
    </PageContainer>
  );
}
