import { Head } from './Head';

interface Props {
  title?: string;
  description?: string;
  image?: string;
  /** What the picture shows. With it, the picture stands large above the text. */
  alt?: string;
  url?: string;
  handle?: string;
}

/** How a link to the page looks on Twitter, and wherever else its tags are read. */
export const TwitterCard = ({ title, description, image, alt, url, handle = '@Tavendi' }: Props) => (
  <Head>
    <meta name="twitter:card" content={alt ? 'summary_large_image' : 'summary'} />
    <meta name="twitter:site" content={handle} />
    <meta name="twitter:creator" content={handle} />
    {url && <meta name="twitter:url" content={url} />}
    <meta name="twitter:title" content={title} />
    <meta name="twitter:description" content={description} />
    <meta name="twitter:image" content={image} />
    {alt && <meta name="twitter:image:alt" content={alt} />}
  </Head>
);
