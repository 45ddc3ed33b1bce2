/*
 * Renders the heading over the top things to do, preferring the backend's wording and otherwise
 * translating a text of its own. The text and the translation key on the element are chosen by the
 * same test, so the key describes the words that are shown.
 */
import { memo, type ComponentProps } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { formatCityName, formatCountryName } from 'modules/places/display-names';
import { BlockTitle } from '../text/BlockTitle';

interface Props extends Pick<ComponentProps<typeof BlockTitle>, 'headerTag'> {
  city?: string | null;
  country?: string | null;
  /**
   * Fills the placeholder in either wording.
   */
  nrOfResults: number;
  /** The backend's own title and its key; it may count the results. */
  titleParsed?: string;
  titleKey?: string;
}

/** "Top 5 things to do in Rome" */
export const TopSearchesTitle = memo(function TopSearchesTitle(props: Props) {
  const { city, country, nrOfResults, titleParsed, titleKey, headerTag } = props;
  const { t } = useTranslation();
  // The city wins over the country; when neither yields a name, the key for a title without an
  // area is used.
  const place = formatCityName(city) || formatCountryName(country);
  const ownKey = place ? 'SearchResults.topSearches.titleMany' : 'SearchResults.topSearches.titleManyWithoutArea';
  // An empty titleParsed counts as missing for both the key and the text. In a backend title the
  // first {nrOfResults} is replaced, so "Top {nrOfResults} in Rome" with 5 becomes "Top 5 in
  // Rome".
  return (
    <BlockTitle headerTag={headerTag} data-translatekey={titleParsed ? titleKey : ownKey}>
      {titleParsed?.replace('{nrOfResults}', String(nrOfResults)) || t(ownKey, { nrOfResults, city: place })}
    </BlockTitle>
  );
});
