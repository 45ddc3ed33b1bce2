import type { TravelSafelyData } from 'core/records/content';
import { Head, StatusCode } from 'modules/page/components/Head';
import { ShareHead } from 'modules/page/components/ShareHead';
import { TwitterCard } from 'modules/page/components/TwitterCard';

/** What search engines and links elsewhere tell of a document. */
export const TravelSafelyHead = ({ meta_title: title, intro, image, image_alt: alt }: Partial<TravelSafelyData>) => (
  <>
    <StatusCode code="200" />
    <Head>
      <title>{title}</title>
    </Head>
    <ShareHead title={title} description={intro} image={image} alt={alt} url={window.location.href} />
  </>
);

/** The same for a page that lists documents. */
export const TravelSafelyOverviewHead = ({ title }: { title: string }) => (
  <>
    <StatusCode code="200" />
    <Head>
      <title>{title}</title>
      <meta property="og:title" content={title} />
      <meta property="og:url" content={window.location.href} />
    </Head>
    <TwitterCard title={title} url={window.location.href} />
  </>
);
