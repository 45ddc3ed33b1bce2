/*
 * Describes the brand film to machines in two forms: share tags for links, and a schema.org record
 * for search engines. Both draw on the same title, description, poster and film address, so they
 * can't drift apart. The address is made absolute with the product's origin, as it is read outside
 * the site.
 */
import { productOrigin, settings } from 'core/settings';
import { Head, toJsonLd } from 'modules/page/components/Head';
import { sharedPicture, ShareHead } from 'modules/page/components/ShareHead';
import { filmSources } from 'modules/ui/components/video/film-address';

const TITLE = 'Why Tavendi? - See a city through local eyes';
const DESCRIPTION = 'See a city through local eyes. Private tours and activities, led by people who live there.';
const POSTER = settings.brandVideoPoster;

/** The whole film as one file, wherever it is played. */
const film = () => new URL(filmSources(settings.brandVideo).find(({ type }) => type === 'video/mp4')!.src, productOrigin).href;

/**
 * Three crops of the poster, 600 wide: 600 high is square, 450 is 4:3 and 338 is about 16:9.
 * Duration (48 seconds) and upload date are written by hand and have to change with the film. The
 * film needs a video/mp4 among its sources, or there is no address to give.
 */
const record = () => ({
  '@context': 'https://schema.org',
  '@type': 'VideoObject',
  name: TITLE,
  description: DESCRIPTION,
  thumbnailUrl: [600, 450, 338].map((height) => sharedPicture(POSTER, { width: 600, height, gravity: 'faces' })),
  uploadDate: '2020-08-26T08:00:00+02:00',
  duration: 'PT0H0M48S',
  contentUrl: film(),
  embedUrl: film(),
  creator: { '@type': 'Organization', name: 'Tavendi' },
});

/** Lets search engines and links elsewhere play the film. */
export const BrandVideoHead = () => (
  <>
    <ShareHead
      title={TITLE}
      description={DESCRIPTION}
      image={POSTER}
      alt="A host playing guitar by a painted wall"
      type="video"
      gravity="faces"
    />
    <Head>
      <title>{TITLE}</title>
      <meta property="og:video" content={film()} />
      <meta property="og:video:type" content="video/mp4" />
      <meta property="og:video:width" content="960" />
      <meta property="og:video:height" content="540" />
      <meta property="og:site_name" content="Tavendi" />
      <script type="application/ld+json">{toJsonLd(record())}</script>
    </Head>
  </>
);
