import { useState, type ComponentProps, type SyntheticEvent } from 'react';
import { pictureUrl, type CloudinaryOptions } from './cloudinary-url';

export interface ImageProps extends Omit<ComponentProps<'img'>, 'src'> {
  src?: string | null;
  /** The form that the media server delivers the picture in. Other servers' pictures come as they are. */
  options?: CloudinaryOptions;
  /** Fades the picture in once it has loaded. */
  animate?: boolean;
  /** False leaves the address as it is. */
  cloudinaryTransform?: boolean;
}

/**
 * A picture. Give it its width and height, so that the page doesn't move when it arrives. One that fails leaves the ground that it
 * stands on to the eye, and its text to who listens.
 */
export function Image(props: ImageProps) {
  const { src, alt = '', options, animate, style, cloudinaryTransform = true, onLoad, onError, ...rest } = props;
  const [isShown, setIsShown] = useState(!animate);
  const fade = animate && { opacity: 1, transition: 'opacity .3s' };
  const finish = (event: SyntheticEvent<HTMLImageElement>) => {
    setIsShown(event.type === 'load');
    (event.type === 'load' ? onLoad : onError)?.(event);
  };
  // The address comes last: a browser that meets it before `loading` fetches the picture at once.
  return (
    <img
      {...rest}
      alt={alt}
      style={{ ...style, ...fade, ...(!isShown && { opacity: 0 }) }}
      onLoad={finish}
      onError={finish}
      src={cloudinaryTransform ? pictureUrl(src, options) : src || undefined}
    />
  );
}
