import { pictureUrl } from './cloudinary-url';
import type { ImageProps } from './Image';

const escape = (text: string) => text.replace(/[&"<>]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * A picture for readers that run no scripts, such as search engines; browsers don't fetch it. Written as text, since
 * React leaves the inside of such an element out.
 */
export function NoScriptImage({ src, alt = '', options, width, height }: ImageProps) {
  const attributes = Object.entries({ src: pictureUrl(src, options), alt, width, height })
    .filter(([, value]) => value !== undefined)
    .map(([name, value]) => `${name}="${escape(String(value))}"`);
  return <noscript dangerouslySetInnerHTML={{ __html: `<img ${attributes.join(' ')}>` }} />;
}
