import { useInView } from 'core/browser/use-in-view';
import type { Experience } from 'core/records/experience';
import { PictureGrid } from 'modules/ui/components/pictures/PictureGrid';
import { OnlineSectionTitle } from './OnlineSectionTitle';

/** All photos but the first, with which the page begins. They are fetched when a reader comes near. */
export function ExtraPictures({ photos }: Pick<Experience, 'photos'>) {
  const [watch, isNear] = useInView({ rootMargin: '400px', triggerOnce: true });
  const pictures = photos.slice(1).map(({ url, title }) => ({ src: url, alt: title }));
  if (!pictures.length) return null;
  return (
    <section ref={watch}>
      <OnlineSectionTitle title="My experience" titleEnd="in pictures" />
      <PictureGrid pictures={pictures} notVisible={!isNear} />
    </section>
  );
}
