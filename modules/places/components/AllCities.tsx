/*
 * Draws the approved locations as links, grouped by country. The store's entry goes through
 * `Loaded`, which deals with waiting and failure; `byCountry` then drops repeated places and sorts
 * the countries, and `inGroups` cuts them into blocks whose size follows the window's width.
 * `Country` and `City` both take their addresses from `useAddress`, so the two kinds of link are
 * built by the same rules.
 */
import clsx from 'clsx';
import { useResized } from 'core/browser/use-resized';
import { withQueryValues } from 'core/http/address';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { UrlHelper } from 'core/navigation/external-pages';
import { useQueryValues } from 'core/navigation/router';
import { useFluxStore } from 'core/store/bindings';
import { slugify } from 'core/text/slugify';
import { Loaded } from 'modules/page/components/Loaded';
import { Link } from 'modules/ui/components/buttons/Link';
import { BREAKPOINTS } from 'modules/ui/responsive';
import { byCountry, type CountryLocations } from '../by-country';
import { formatCityName } from '../display-names';
import type { KnownLocation } from '../locations-store';
import styles from './AllCities.module.css';

interface Props {
  /** Lead to the tours of a place, not to all that can be done there. */
  withTours?: boolean;
  /** Puts the links into the page for search engines alone. */
  notVisibleButInHtml?: boolean;
}

/** Narrow windows read the countries in rows, wide ones in columns. */
function groupSize() {
  // The narrower limit has to be tested first, since a window below it is below `xs` as well.
  if (window.innerWidth < BREAKPOINTS.xsMob) return 2;
  return window.innerWidth < BREAKPOINTS.xs ? 3 : 7;
}

/**
 * The last group takes what is left: 8 countries in groups of 7 give `slice(0, 7)` and `slice(7,
 * 14)`, so 7 and 1. No items give no groups, and no group is ever empty, which `countries[0]!`
 * below relies on.
 */
const inGroups = <Item,>(items: readonly Item[], size: number) =>
  Array.from({ length: Math.ceil(items.length / size) }, (_, at) => items.slice(at * size, (at + 1) * size));

/** Where a place's link leads. Whoever comes from a partner stays that partner's guest. */
function useAddress(country: string, area: string, hasTours: boolean) {
  // This reads the address through a hook, so `useAddress` may only be called while a component
  // renders, and not from a loop whose length changes. `City` and `Country` are components of
  // their own and call it once each.
  const company = useQueryValues().get('company');
  // The names are compared as stored, before `slugify`. Spain with Palma de Mallorca gives "spain"
  // and "palma-de-mallorca", and with tours the path
  // `/experiences/spain/palma-de-mallorca/tours/`; Spain with Spain gives "spain" alone.
  const places = (area === country ? [country] : [country, area]).map(slugify);
  const path = `/experiences/${[...places, ...(hasTours ? ['tours'] : [])].join('/')}/`;
  return withQueryValues(UrlHelper.localizedLink(path), { company });
}

function City({ location, withTours }: Props & { location: KnownLocation }) {
  const { t } = useTranslation();
  const { country, area, isComingSoon } = location;
  // A place that is coming soon leads to its general page even when tours were asked for, and its
  // text then leaves them out too.
  const hasTours = !!withTours && !isComingSoon;
  // Only the text uses the formatted name. The address is built from `area` itself, so a change to
  // how names are shown doesn't move any link.
  const city = formatCityName(area);
  return (
    <li>
      <Link to={useAddress(country, area, hasTours)} className={clsx(styles.CityLink, isComingSoon && styles.ComingSoon)}>
        {hasTours ? t('Homepage.AllCities.toursInCity', { city }) : city}
      </Link>{' '}
      {isComingSoon && '*'}
    </li>
  );
}

/**
 * Passes the country as its own area, which makes `useAddress` leave out the second part. Its link
 * follows `withTours` alone, even if all its places are still to come.
 */
const Country = ({ name, country, locations, withTours }: Props & CountryLocations) => (
  <div className={styles.Country}>
    <h2 className={styles.CountryTitle}>
      <Link to={useAddress(country, country, !!withTours)} className={styles.CountryLink}>
        {name}
      </Link>
    </h2>
    <ul className={styles.Cities}>
      {locations.map((location) => (
        <City key={location.area} location={location} withTours={withTours} />
      ))}
    </ul>
  </div>
);

/** Every destination, by country. */
export function AllCities({ withTours, notVisibleButInHtml }: Props) {
  const { t } = useTranslation();
  // The size is worked out again when the window changes, and the countries are then spread over
  // new groups.
  const size = useResized(groupSize);
  const entry = useFluxStore(['LocationsStore'], (flux) => flux.store('LocationsStore').getApprovedLocations());
  // With `notVisibleButInHtml` the links are still rendered, and `hidden` keeps them from view and
  // from the keyboard.
  return (
    <div hidden={notVisibleButInHtml}>
      {notVisibleButInHtml && <h2>{t('Homepage.AllCities.title')}</h2>}
      <Loaded isMain={!notVisibleButInHtml} from={entry} retry={() => void hub.flux.actions.locations.fetchApprovedLocations()}>
        {(locations) => (
          <>
            <div className={styles.Groups}>
              {inGroups(byCountry(locations), size).map((countries) => (
                <div key={countries[0]!.country}>
                  {countries.map((country) => (
                    <Country key={country.country} {...country} withTours={withTours} />
                  ))}
                </div>
              ))}
            </div>
            <p className={styles.ComingSoonExplainer}>* {t('Common.ComingSoon')}</p>
          </>
        )}
      </Loaded>
    </div>
  );
}
