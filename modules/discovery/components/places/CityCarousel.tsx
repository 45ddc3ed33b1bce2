/*
 * Draws a carousel of places, each tile linking to a search there. The carousel reads the current
 * path, the `company` query value and the active filters, and works out for each destination which
 * filters go along. It hands the finished address to the tile together with those same filters, so
 * that the tile's text matches what its link leads to. The tile adds the language prefix and picks
 * size and wording by screen width.
 */
import { memo } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { withQueryValues } from 'core/http/address';
import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper } from 'core/navigation/external-pages';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useLocation, useQueryValues } from 'core/navigation/router';
import { settings } from 'core/settings';
import { useFluxStore } from 'core/store/bindings';
import type { DestinationTile } from 'modules/discovery/destination-tile';
import { formatCityName } from 'modules/places/display-names';
import { SearchPathCompiler } from 'modules/search/address/search-path-compiler';
import { formatSubCategory } from 'modules/search/catalogue/display-names';
import { GUESTS_AND_DATES } from 'modules/search/remembered-search';
import { findFilter, type SearchFilter } from 'modules/search/search-filters';
import { Link } from 'modules/ui/components/buttons/Link';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { PictureTile } from 'modules/ui/components/pictures/PictureTile';
import styles from './CityCarousel.module.css';

interface Props {
  destinations: readonly DestinationTile[];
  /** Leads to everything a place has, not to what is being searched for. */
  ignoreFilters?: boolean;
  /** Whether the search may find something there. Otherwise only the party and the dates go along. */
  mayHaveSome?: (destination: DestinationTile) => boolean;
}

/**
 * One array shared by all renders. A fresh `[]` each time would differ by reference and make the
 * memoized tiles draw again.
 */
const NO_FILTERS: readonly SearchFilter[] = [];

/** Places to go on to, with the same filters. */
export function CityCarousel({ destinations, ignoreFilters, mayHaveSome = () => true }: Props) {
  const { pathname } = useLocation();
  const company = useQueryValues().get('company');
  const chosen = useFluxStore(['FiltersStore'], (flux) => flux.store('FiltersStore').getFilters().activeFilters);
  // Keeps the guest in the kind of address they are on: a path such as /s/spain/ leads on to /s,
  // and one without /s/ in it leads to /experiences.
  const base = pathname.includes('/s/') ? '/s' : '/experiences';
  // What is left of the chosen filters when a place is known to have nothing for the full search.
  // It keeps the filters whose `uid` is listed in GUESTS_AND_DATES, and drops a subcategory, for
  // example, unless it is listed there.
  const partyAndDates = chosen.filter(({ uid }) => GUESTS_AND_DATES.some((one) => one === uid));
  return (
    <Carousel className={styles.CityCarousel}>
      {destinations.map((destination) => {
        const { country, area } = destination;
        const filters = mayHaveSome(destination) ? chosen : partyAndDates;
        // With `ignoreFilters` the address is built from country and area alone, and the filters
        // worked out above are not used. Either way `company` is handed on from the current
        // address.
        const address = ignoreFilters
          ? UrlHelper.getLocationSearchUrl(country, area)
          : base + SearchPathCompiler.compile(country, area, 1, filters);
        return (
          <CityTile
            key={`${country}-${area}`}
            destination={destination}
            address={withQueryValues(address, { company })}
            activeFilters={ignoreFilters ? NO_FILTERS : filters}
          />
        );
      })}
    </Carousel>
  );
}

interface TileProps {
  destination: DestinationTile;
  address: string;
  activeFilters: readonly SearchFilter[];
}

/**
 * Memoized, so a tile is skipped when its destination, address and filters are the same as before.
 * The address is a string and compares by value, but the other two compare by reference.
 */
const CityTile = memo(function CityTile({ destination, address, activeFilters }: TileProps) {
  const { t, rich } = useTranslation();
  const isWide = !useIsMobile(1300);
  const { area, image, nrOfHosts, nrOfExperiences } = destination;
  // No subcategory filter counts as an empty list, which leads to the numbers below.
  const subcategories = findFilter(activeFilters, 'subcategory.items[]')?.subOptions ?? [];

  // The line under the title depends on how many subcategories go along. Two or more give no text,
  // exactly one names that category, and none gives the numbers of experiences and hosts. Tiles
  // drawn with `ignoreFilters` get an empty list and so show the numbers.
  const details = () => {
    if (subcategories.length > 1) return null;
    const [only] = subcategories;
    if (only) return t('UserEnvironment.Experiences.seeAllCategory', { category: formatSubCategory(only.value) });
    // The order differs as well as the wording: a wide screen puts experiences first, a narrower
    // one puts hosts first.
    const [first, second] = isWide
      ? [
          t('UserEnvironment.TopDestinations.nrTourActivities', { n: nrOfExperiences }),
          t('UserEnvironment.TopDestinations.connectNrLocals', { n: nrOfHosts }),
        ]
      : [
          t('UserEnvironment.TopDestinations.nrOfLocals', { n: nrOfHosts }),
          t('UserEnvironment.TopDestinations.nrOfExperiences', { n: nrOfExperiences }),
        ];
    return (
      <>
        {first}
        <br />
        {second}
      </>
    );
  };
  return (
    <PictureTile
      {...(isWide ? { width: 376, height: 280 } : { width: 284, height: 208 })}
      className={styles.CityCarouselItem}
      src={image || settings.defaultPlacePicture}
      alt={area}
    >
      <h2 className={styles.Title}>
        <Link to={withCurrentLanguagePrefix(address)}>
          {rich('UserEnvironment.TopDestinations.enjoyOur', { br: <br />, destination: formatCityName(area) })}
        </Link>
      </h2>
      <p className={styles.DetailsSmall}>{details()}</p>
      <span className={styles.ExploreButton}>{t('UserEnvironment.TopDestinations.explore')}</span>
    </PictureTile>
  );
});
