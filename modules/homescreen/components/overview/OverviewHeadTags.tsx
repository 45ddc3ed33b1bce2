import { productOrigin } from 'core/settings';
import { Head } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';
import { pictureUrl, type CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';

interface Props {
  title: string;
  description: string;
  image: string;
}

/** For links to the page; search engines find the searches behind it instead. */
export function OverviewHeadTags({ title, description, image }: Props) {
  const picture = (options: CloudinaryOptions) => new URL(pictureUrl(image, options)!, productOrigin).href;
  return (
    <>
      <Head>
        <title>Tavendi</title>
        <meta name="description" content={description} />
        <meta name="robots" content="noindex, nofollow" />
        <meta property="og:title" content={title} />
        <meta property="og:description" content={description} />
        <meta property="og:image" content={picture({ width: 1080, height: 1080, crop: 'fill', gravity: 'faces' })} />
        <meta property="og:image:width" content="1080" />
        <meta property="og:image:height" content="1080" />
        <meta property="og:type" content="website" />
      </Head>
      <TwitterCard
        title={title}
        description={description}
        image={picture({ width: 3000, height: 1570, crop: 'fill' })}
        alt={title}
      />
    </>
  );
}
