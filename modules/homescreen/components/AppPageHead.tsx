/*
 * Fills the head of the app's page for search engines and shared links. One title and one
 * description feed the meta tags, the Open Graph tags and the Twitter card, so these can't drift
 * apart, and `picture` cuts each image from the same screenshot.
 */
import { productOrigin, settings } from 'core/settings';
import { Head, toJsonLd } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';
import { createCloudinaryUrl, type CloudinaryOptions } from 'modules/ui/components/pictures/cloudinary-url';

export const APP_SCREEN = `${settings.pictures}website/app/app-screen`;

const TITLE = 'Tavendi Tours & Travel App';
const DESCRIPTION =
  'Just arrived, and looking for things to do nearby? With the Tavendi Tours & Travel App a local host shows you around!';
/**
 * Structured data in the schema.org vocabulary; a price of 0 marks the app as free.
 */
const SOFTWARE = {
  '@context': 'https://schema.org',
  '@type': 'SoftwareApplication',
  name: TITLE,
  operatingSystem: 'ANDROID IOS',
  applicationCategory: 'TravelApplication',
  offers: { '@type': 'Offer', price: '0', priceCurrency: 'EUR' },
};
/**
 * Other sites need a whole address: `new URL` puts a relative one on the product's origin and
 * leaves an absolute one on its own host.
 */
const picture = (options: CloudinaryOptions) => new URL(createCloudinaryUrl(APP_SCREEN, options), productOrigin).href;

/** What search engines and links to the page tell of the app. */
export const AppPageHead = () => (
  <>
    <Head>
      <title>{TITLE}</title>
      <meta name="description" content={DESCRIPTION} />
      <meta property="og:title" content={TITLE} />
      <meta property="og:description" content={DESCRIPTION} />
      <meta property="og:image" content={picture({ width: 1080, height: 1080, gravity: 'faces' })} />
      <meta property="og:image:width" content="1080" />
      <meta property="og:image:height" content="1080" />
      <script type="application/ld+json">{toJsonLd(SOFTWARE)}</script>
    </Head>
    <TwitterCard title={TITLE} description={DESCRIPTION} image={picture({ width: 3000, height: 1570 })} alt="Tavendi app" />
  </>
);
