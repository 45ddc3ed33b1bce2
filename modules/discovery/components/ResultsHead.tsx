import { productOrigin, settings } from 'core/settings';
import { Head } from 'modules/page/components/Head';
import type { SearchResult } from 'modules/search/search-store';

const STRUCTURED_DATA = JSON.stringify({ '@context': 'http://schema.org', '@type': 'SearchResultsPage' });
const HANDLE = '@Tavendi';
const LOGO = new URL(`${settings.pictures}website/twitter/logo.png`, productOrigin).href;

/** How search engines and link previews show a page of results. */
export function ResultsHead({ pagetitle, description, title }: Pick<SearchResult, 'pagetitle' | 'description' | 'title'>) {
  const { host, pathname } = window.location;
  return (
    <Head>
      <title>{pagetitle}</title>
      <meta name="description" content={description || title} />
      <script type="application/ld+json">{STRUCTURED_DATA}</script>
      <meta name="twitter:card" content="summary" />
      <meta name="twitter:site" content={HANDLE} />
      <meta name="twitter:creator" content={HANDLE} />
      <meta name="twitter:url" content={`https://${host}${pathname}`} />
      <meta name="twitter:title" content={pagetitle} />
      <meta name="twitter:description" content={description || title} />
      <meta name="twitter:image" content={LOGO} />
    </Head>
  );
}
