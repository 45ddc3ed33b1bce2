/*
 * Lays out the hosts of a search answer in blocks, with a banner, an experience slider and links
 * to further hosts between them. Both components cut their lists by position from the same kind of
 * answer. One spreads a single list over three blocks, the other shows the matching hosts first
 * and then a second list taken from others.
 */
import { useTranslation } from 'core/i18n/use-translation';
import type { HostSearchResult } from 'core/records/host';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { LocalsResultList } from '../cards/LocalsResultList';
import { LocalSearchExperienceSlider } from '../search/LocalSearchExperienceSlider';
import { PersonalizeOfferBanner } from '../search/PersonalizeOfferBanner';
import { ViewAllLocalsButton } from '../search/ViewAllLocalsButton';
import styles from './LocalsBlocks.module.css';

/**
 * With 14 hosts, the unfiltered page shows 6, then 6, then the last 2. A slice past the end is an
 * empty list, so short answers need no case of their own.
 */
const BLOCK = 6;

interface Props {
  filterObject: LocalsSearchFilters;
  found: HostSearchResult;
}

/** All hosts of a place, with what else there is between them. */
export function UnfilteredLocalsResults({ filterObject, found: { results } }: Props) {
  // hits are the hosts at hand and total is the full count. With 24 at hand of 40 the last button
  // appears, with 24 of 24 it does not.
  const { hits, total } = results.hits;
  const { country, city } = filterObject;
  return (
    <>
      <LocalsResultList hosts={hits.slice(0, BLOCK)} place={filterObject} />
      <PersonalizeOfferBanner />
      <LocalsResultList hosts={hits.slice(BLOCK, 2 * BLOCK)} place={filterObject} />
      {total > 0 && <LocalSearchExperienceSlider filterObject={filterObject} />}
      <LocalsResultList hosts={hits.slice(2 * BLOCK)} place={filterObject} />
      {total > hits.length && <ViewAllLocalsButton country={country} city={city} />}
    </>
  );
}

/** The hosts who fit, and then others of the country. */
export function FilteredLocalsResults({ filterObject, found: { results, others } }: Props) {
  const { t } = useTranslation();
  const { hits, total } = results.hits;
  // An answer without others gives an empty list, which also keeps the title above them away.
  const otherHosts = others?.hits.hits ?? [];
  const { country, city } = filterObject;
  // The first button gets the whole filterObject, the second just country and city, as the hosts
  // above it come from others. Each needs more than one block at hand as well as a larger total: 6
  // of 20 shows no button, 7 of 20 does. That length check is also why others! holds.
  return (
    <>
      <LocalsResultList hosts={hits.slice(0, BLOCK)} place={filterObject} />
      <PersonalizeOfferBanner />
      <LocalsResultList hosts={hits.slice(BLOCK)} place={filterObject} />
      {hits.length > BLOCK && total > hits.length && <ViewAllLocalsButton {...filterObject} />}
      {otherHosts.length > 0 && <h2 className={styles.Title}>{t('LocalSearch.Title.otherLocalGuides')}</h2>}
      <LocalsResultList hosts={otherHosts.slice(0, BLOCK)} place={filterObject} />
      <LocalSearchExperienceSlider filterObject={filterObject} />
      <LocalsResultList hosts={otherHosts.slice(BLOCK)} place={filterObject} />
      {otherHosts.length > BLOCK && others!.hits.total > otherHosts.length && (
        <ViewAllLocalsButton country={country} city={city} />
      )}
    </>
  );
}
