/*
 * Fills the document head and the Twitter card of a results page from the texts of the search
 * result, with the title standing in for an empty description.
 */
import { productOrigin, settings } from 'core/settings';
import { Head } from 'modules/page/components/Head';
import { TwitterCard } from 'modules/page/components/TwitterCard';
import type { SearchResult } from 'modules/search/search-store';

const STRUCTURED_DATA = JSON.stringify({ '@context': 'http://schema.org', '@type': 'SearchResultsPage' });
/**
 * A relative pictures path is resolved against productOrigin; one that is absolute already keeps
 * its own host.
 */
const LOGO = new URL(`${settings.pictures}website/twitter/logo.png`, productOrigin).href;

/** How search engines and link previews show a page of results. */
export function ResultsHead({ pagetitle, description, title }: Pick<SearchResult, 'pagetitle' | 'description' | 'title'>) {
  // Query and hash are left out, so the card's address is the same whatever parameters the page
  // was opened with.
  const { host, pathname } = window.location;
  return (
    <>
      <Head>
        <title>{pagetitle}</title>
        <meta name="description" content={description || title} />
        <script type="application/ld+json">{STRUCTURED_DATA}</script>
      </Head>
      <TwitterCard url={`https://${host}${pathname}`} title={pagetitle} description={description || title} image={LOGO} />
    </>
  );
}
