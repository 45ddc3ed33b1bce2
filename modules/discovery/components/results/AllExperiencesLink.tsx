/*
 * Draws a link button to the unfiltered search of a city, a country or the whole world, and
 * reports the click with the name of the place.
 */
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { slugify } from 'core/text/slugify';
import { formatCityName, formatCountryName, formatLocationName } from 'modules/places/display-names';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';

export interface PlaceNames {
  city?: string | null;
  country?: string | null;
}

/** Leads to everything that a place has. */
export function AllExperiencesLink({ city, country }: PlaceNames) {
  const { t } = useTranslation();
  // The label names the narrowest place known: the city first, then the country. With neither, the
  // text for everything is used.
  const location = formatCityName(city) || formatCountryName(country);
  const place = formatLocationName(city, country) ?? '';
  // The country has to come first in the path. Country "spain" with city "madrid" gives
  // /s/spain/madrid/, the country alone gives /s/spain/, and without a country no segment is
  // added.
  const segments = country ? [country, city].filter((name) => !!name).map((name) => `${slugify(name)}/`) : [];
  const report = () =>
    trackEvent(
      { type: 'click', subject: 'see all', id: 'experiences', value: { destination: place }, valueString: place },
      { action: 'See all experiences click', label: place },
    );
  return (
    <LinkButton invertedBorder to={withCurrentLanguagePrefix(`/s/${segments.join('')}`)} onClick={report}>
      {location
        ? t('SearchPage.SearchResults.removeFilterNoticeTextLocation', { location })
        : t('SearchPage.SearchResults.removeFilterNoticeTextAll')}
    </LinkButton>
  );
}
