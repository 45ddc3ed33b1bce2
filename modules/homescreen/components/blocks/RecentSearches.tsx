/*
 * Lists the searches kept in the search store as cards that lead back to the same results. Each
 * card rebuilds the address from the stored search, looks up a picture among the approved
 * locations and writes out guests and days. The section disappears as a whole when there are no
 * searches.
 */
import { useMemo } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { Logger } from 'core/http/logger';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { useFluxStore, useLateStore } from 'core/store/bindings';
import type { DateString } from 'core/time/days';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { formatLocationName, joinCityCountry } from 'modules/places/display-names';
import { placePicture } from 'modules/places/place-picture';
import { createEmptyFilter } from 'modules/search/catalogue/filter-catalogue';
import type { RecentSearch } from 'modules/search/recent-searches';
import type { FilterUid, SearchFilter } from 'modules/search/search-filters';
import { searchStore } from 'modules/search/search-flux';
import { compileSearchUrl } from 'modules/search/address/search-url';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import { CardPicture } from '../CardPicture';
import styles from './RecentSearches.module.css';

/**
 * A path without the pictures host, unlike the full address that the safety articles use, because
 * it is handed to placePicture.
 */
const NO_PICTURE = 'website/fallback-picture.jpg';

/** The last searches on this device, to go on with, if there are any. */
export function RecentSearches() {
  const { t } = useTranslation();
  const searches = useLateStore(searchStore, (store) => store.getRecentSearches());
  if (searches.length === 0) return null;
  return (
    <Section title={t('UserEnvironment.LocationFilter.recentSearches')} className={styles.RecentSearches}>
      <ul className={styles.List}>
        {searches.map((search) => (
          <RecentSearchCard key={`${search.country}-${search.city}`} search={search} />
        ))}
      </ul>
    </Section>
  );
}

/** The address that the search had, with its guests and days. */
export function addressOf({ country, city, adults, children, dateFrom, dateTo, familyFriendly }: RecentSearch) {
  // Missing children become 0 here, and 0 survives the next step, so the address states the number
  // of children even when the search did not.
  const chosen: [FilterUid, SearchFilter['value']][] = [
    ['adults', adults],
    ['children', children ?? 0],
    ['date.from', dateFrom],
    ['date.to', dateTo],
    ['family-friendly', familyFriendly ? 'family-friendly' : ''],
  ];
  // Drops what was not chosen but keeps zero, which a plain truth test would lose. For 2 adults,
  // no children and no dates, the filters left are adults 2 and children 0; the empty dates and
  // the empty family-friendly value vanish.
  const filters = chosen.flatMap(([uid, value]) => (value || value === 0 ? { ...createEmptyFilter(uid), value } : []));
  return `/s${compileSearchUrl(country, city, 1, filters)}`;
}

/** The picture of the place, or of the first place in a country. */
function usePlacePicture({ country, city }: RecentSearch) {
  // The subscription renders the card again when locations arrive, so a picture can replace the
  // fallback later.
  const { data: places } = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getApprovedLocations());
  // The error is logged inside the memo, so it is tied to a change of places, country or city
  // rather than to each render. An empty list counts as not loaded yet and logs nothing. Without a
  // city, the first location in the country is taken.
  return useMemo(() => {
    const place = places.find((one) => one.country === country && (!city || one.area === city));
    if (places.length > 0 && !place?.image) {
      Logger.error(`${place ? 'No location image for' : 'No location found:'} ${joinCityCountry(city, country)}`);
    }
    return placePicture(place?.image, NO_PICTURE);
  }, [places, country, city]);
}

function RecentSearchCard({ search }: { search: RecentSearch }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const isMobile = useIsMobile();
  const { country, city, dateFrom, dateTo } = search;
  const size = isMobile ? { width: 143, height: 107 } : { width: 304, height: 172 };
  // Number turns a missing count into NaN, which fails the comparison with zero below just as 0
  // does.
  const adults = Number(search.adults);
  const children = Number(search.children);
  const name = formatLocationName(city, country);
  // Groups with nobody in them become false and are filtered out before joining, so 2 adults and 0
  // children give one text with no stray dot.
  const people = [
    adults > 0 && t('Common.adults', { amountOfPeople: adults }),
    children > 0 && t('Common.SearchInput.nrOfChildren', { amount: children }),
  ];
  // With only a first day the line shows that day alone, without a dash; with neither it stays
  // empty.
  const days = [dateFrom, dateTo].filter((day): day is DateString => !!day);
  const report = () => Analytics.track('Homepage', 'Click recent search', joinCityCountry(city, country));
  return (
    <li className={styles.Card}>
      <CardPicture className={styles.Picture} src={usePlacePicture(search)} alt={name ?? ''} {...size} />
      <div>
        <h3 className={styles.Place}>
          <Link to={addressOf(search)} onClick={report}>
            {name}
          </Link>
        </h3>
        <p>{people.filter(Boolean).join(' • ')}</p>
        <p>{days.map((day) => writeDate(day, 'short')).join(' - ')}</p>
      </div>
      <span className={styles.Explore}>
        {isMobile ? <ChevronIcon direction="right" width={9} height={15} /> : t('UserEnvironment.Navigation.explore')}
      </span>
    </li>
  );
}
