import { productOrigin } from 'core/settings';
import { pictureUrl, type CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';
import { Head } from './Head';
import { TwitterCard } from './TwitterCard';

interface Props {
  title?: string;
  description?: string;
  /** On the media server. */
  image?: string;
  /** What the picture shows. */
  alt?: string;
  /** The page's whole address, where the one that is open may be another. */
  url?: string;
  type?: 'website' | 'video' | 'profile';
  gravity?: CloudinaryOptions['gravity'];
}

/** Pictures are shown elsewhere too, so their addresses are whole. */
export const sharedPicture = (image: string | undefined, options: CloudinaryOptions) =>
  image && new URL(pictureUrl(image, { crop: 'fill', ...options })!, productOrigin).href;

/** What search engines say of the page, and how a link to it looks elsewhere. */
export const ShareHead = ({ title, description, image, alt, url, type = 'website', gravity }: Props) => (
  <>
    <Head>
      <meta name="description" content={description} />
      <meta property="og:title" content={title} />
      <meta property="og:description" content={description} />
      {url && <meta property="og:url" content={url} />}
      <meta property="og:image" content={sharedPicture(image, { width: 1080, height: 1080, gravity })} />
      <meta property="og:image:width" content={image && '1080'} />
      <meta property="og:image:height" content={image && '1080'} />
      <meta property="og:type" content={type} />
    </Head>
    <TwitterCard
      title={title}
      description={description}
      url={url}
      image={sharedPicture(image, { width: 3000, height: 1570 })}
      alt={alt || title}
    />
  </>
);
