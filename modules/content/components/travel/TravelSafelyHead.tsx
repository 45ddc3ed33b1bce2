import type { TravelSafelyData } from 'core/records/content';
import { pageSettings } from 'core/settings/pages';
import { Head, StatusCode } from 'modules/page/components/Head';
import { ShareHead } from 'modules/page/components/ShareHead';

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

/** The same for a page that leads to them. */
export const TravelSafelyOverviewHead = ({ title }: { title: string }) => (
  <TravelSafelyHead
    meta_title={title}
    intro="Information about travelling and Covid-19"
    image={pageSettings.travelSafelyHeader}
    image_alt="Man and woman with masks pointing"
  />
);
