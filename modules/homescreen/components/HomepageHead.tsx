/*
 * Adds the home page's description, its structured data and its Twitter card, on the listed
 * platforms only. The structured data is built once when the module loads, from the settings; the
 * meta description is looked up at render.
 */
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { Head, toJsonLd } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';

/**
 * Paths are appended with their own leading slash, as in the search target below.
 */
const ORIGIN = `https://${settings.webHost}`;
/** Pictures are shown elsewhere too, so their addresses are whole. */
const picture = (name: string) => new URL(settings.pictures + name, settings.productOrigin).href;

/**
 * In the search target, `{query}` has no dollar sign and so stays in the text as a placeholder; it
 * has to match the `valueName` below it.
 */
const WEB_PAGE = {
  '@context': 'http://schema.org',
  '@type': 'WebPage',
  name: 'Tavendi',
  description:
    'Bringing travelers and local hosts together over food and experiences. The marketplace for private experiences led by local hosts.',
  url: ORIGIN,
  image: picture('website/share.png'),
  potentialAction: {
    '@type': 'SearchAction',
    target: `${ORIGIN}/experiences?keywords[]={query}`,
    'query-input': { '@type': 'PropertyValueSpecification', valueName: 'query' },
  },
};

/** What search engines and links to the home page tell of it. */
export const HomepageHead = IncludeOnPlatforms(['marzel', 'server'])(function HomepageHead() {
  // Only the meta description follows the language; the texts of the card and the structured data
  // are fixed English.
  const { t } = useTranslation();
  return (
    <>
      <Head>
        <meta name="description" content={t('Common.meta.description', { x: 2000, y: 88 })} />
        <script type="application/ld+json">{toJsonLd(WEB_PAGE)}</script>
      </Head>
      <TwitterCard
        url={ORIGIN}
        title="See a city through local eyes"
        description="Things to do, private tours and home dinners — Tavendi"
        image={picture('website/twitter/logo.png')}
      />
    </>
  );
});
