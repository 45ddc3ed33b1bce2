/*
 * Lists the found hosts as cards, and draws placeholders in the same list style while they load.
 * Both ask isPremiumCity about the same place, so the placeholders already take the greeting
 * variant when the cards will. No hosts means no list at all, not an empty one.
 */
import clsx from 'clsx';
import type { FoundHost } from 'core/records/host';
import type { SearchHit } from 'core/records/hits';
import { isPremiumCity } from 'modules/locals/place-name';
import type { LocalsSearchFilters } from 'modules/search/locals/locals-filters';
import { LocalsHostCard } from './LocalsHostCard';
import styles from './LocalsResultList.module.css';

/**
 * The city and country are enough here: they decide whether hosts greet, and the country tells
 * getHelloGreet whose word to use.
 */
type Place = Pick<LocalsSearchFilters, 'country' | 'city'>;

/** Found hosts, two beside each other where there is room. */
export const LocalsResultList = ({ hosts, place }: { hosts: readonly SearchHit<FoundHost>[]; place: Place }) =>
  hosts.length > 0 && (
    <ul className={styles.ResultList}>
      {hosts.map(({ _source: host }) => (
        <li key={host.id} className={styles.ResultItem}>
          <LocalsHostCard host={host} greetsIn={isPremiumCity(place) ? place.country : undefined} />
        </li>
      ))}
    </ul>
  );

/** As many outlines of cards. */
export const LocalsSkeletonList = ({ numberOfResults, place }: { numberOfResults: number; place: Place }) => (
  <ul className={styles.ResultList} aria-hidden>
    {Array.from({ length: numberOfResults }, (_, index) => (
      <li key={index} className={clsx(styles.Loading, isPremiumCity(place) && styles.LoadingGreeting)}>
        <i className={styles.LoadingText} />
        <i className={styles.LoadingTextSmall} />
        <i className={styles.LoadingButton} />
      </li>
    ))}
  </ul>
);
