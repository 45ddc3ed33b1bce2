/*
 * Chooses the wording for a list of hosts from the text tables and fills in the place, the
 * language and the number of hits. One inner function turns the name of a text into the filled
 * text and the key it came from, and the result sets the two side by side for each text. When the
 * query yields no place name, no key is chosen: the texts are then null and their key lists empty.
 */
import type { LocalsPageContent } from 'core/records/host';
import { countedText } from 'core/text/counted-text';
import { plain } from './ids';
import { fill, languageName, placeName, tableOf } from './texts';

/** The texts of the pages that list hosts: of the search page, or with `Seo` those of a destination's landing page. */
export function localsTexts(query: URLSearchParams, total: number, family: '' | 'Seo'): LocalsPageContent {
  const texts = tableOf(query.get('lang'));
  const asked = query.get('language[]') ?? query.get('languages');
  const location = placeName(query, texts);
  const language = asked ? languageName(asked, texts) : undefined;
  const write = (name: string) => {
    // Only a landing page asked for a language tries the longer form, so
    // HostSearchPageTitleSeo.Location_Language comes before HostSearchPageTitleSeo.Location;
    // otherwise the slice leaves just the second.
    const keys = [`${name}${family}.Location_Language`, `${name}${family}.Location`].slice(language && family ? 0 : 1);
    const key = location ? keys.find((known) => known in tableOf('en')) : undefined;
    const values = { location, language, hits: String(total) };
    // The key is known to be in the English table, which therefore can stand in when countedText
    // gives nothing.
    const text = key && (countedText(texts, key, values, query.get('lang') ?? 'en') ?? tableOf('en')[key]!);
    return {
      text: text ? fill(text, values, query.get('lang')) : null,
      keys: key ? [key] : [],
    };
  };
  const headerTitle = write('HostSearchHeaderTitle');
  const headerDescription = write('HostSearchHeaderDescription');
  const searchResultsTitle = write('HostSearchResultsTitle');
  const pageTitle = write('HostSearchPageTitle');
  const description = write('HostSearchPageDescription');
  const videoTitle = write('HostSearchVideoTitle');
  const videoDescription = write('HostSearchVideoDescription');
  // An empty city has to fall through to the country, which ?? would not allow.
  const place = plain(query.get('location.city') || query.get('location.country') || '');
  return {
    headerTitle: headerTitle.text,
    headerTitleKeys: headerTitle.keys,
    headerDescription: headerDescription.text,
    headerDescriptionKeys: headerDescription.keys,
    headerImage: place ? `/cloudinary/image/upload/${place}/header.jpg` : '',
    headerImageKeys: [],
    searchResultsTitle: searchResultsTitle.text,
    searchResultsTitleKeys: searchResultsTitle.keys,
    pageTitle: pageTitle.text,
    pageTitleKeys: pageTitle.keys,
    description: description.text,
    descriptionKeys: description.keys,
    videoTitle: videoTitle.text,
    videoTitleKeys: videoTitle.keys,
    videoDescription: videoDescription.text,
    videoDescriptionKeys: videoDescription.keys,
  };
}
