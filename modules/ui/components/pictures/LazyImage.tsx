import { useInView, type InViewOptions } from 'core/browser/use-in-view';
import { Image, type ImageProps } from './Image';
import { NoScriptImage } from './NoScriptImage';

interface Props extends Omit<ImageProps, 'loading' | 'ref'> {
  containerClass?: string;
  /** Draws the picture only when it comes near, also where the browser itself would put off fetching it. */
  forceInView?: boolean;
  inViewOptions?: Omit<InViewOptions, 'triggerOnce'>;
}

const browserDefersPictures = () => 'loading' in HTMLImageElement.prototype;

/** A picture that is fetched when it comes within 150 pixels of the visible area. */
export function LazyImage({ containerClass, forceInView, inViewOptions, ...picture }: Props) {
  const [watch, isInView] = useInView({ rootMargin: '150px 0px', ...inViewOptions, triggerOnce: true });
  const isWatched = forceInView || !browserDefersPictures();
  return (
    <div ref={isWatched ? watch : undefined} className={containerClass}>
      {isInView || !isWatched ? (
        <Image loading="lazy" {...picture} />
      ) : (
        <>
          <NoScriptImage {...picture} />
          <Placeholder {...picture} />
        </>
      )}
    </div>
  );
}

/** Takes the room of the picture: like one, a drawing keeps its proportions under any style. */
const Placeholder = ({ width, height, className, style }: ImageProps) =>
  width && height ? (
    <svg aria-hidden width={width} height={height} viewBox={`0 0 ${width} ${height}`} className={className} style={style} />
  ) : null;
