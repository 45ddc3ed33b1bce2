/*
 * Lets the visitor pick adults and children, and holds the numbers locally until they are applied.
 * The selector reports each change to the popover's state; applying compares that state with the
 * numbers found at opening, and turns a real change into filters. The parent closes the popover
 * first and then runs the callback that applies them.
 */
import { useState } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { hub } from 'core/hub';
import { applyFilters } from 'modules/search/apply-filters';
import { chooseGuests } from 'modules/search/choose-guests';
import type { CloseSource, OnFilterClose } from 'modules/search/close-source';
import { FilterPopover } from '../FilterPopover';
import { reportClear } from 'modules/search/report-filters';
import { NrOfPeopleSelector } from 'modules/ui/components/inputs/NrOfPeopleSelector';
import styles from './FilterButton.module.css';
import panel from './GuestsFilterPopover.module.css';

/** How many people come along. */
export default function GuestsFilterPopover({ onClose }: { onClose: OnFilterClose }) {
  // Read from the store once, at opening. The numbers must stay fixed after that, as they are the
  // selector's initial values and the measure of whether anything changed.
  const [initial] = useState(() => {
    const store = hub.flux.store('FiltersStore');
    return { nrOfAdults: store.getAdults(), nrOfChildren: store.getChildren() };
  });
  const [guests, setGuests] = useState(initial);

  // Reports the new party and remembers it, without touching the applied filters. For 2 adults and
  // 1 child the reported string is "2 / 1 / 3", the last number being the sum.
  const change = (nrOfAdults: number, nrOfChildren: number) => {
    const guestCount = nrOfAdults + nrOfChildren;
    const value = { adultCount: nrOfAdults, childCount: nrOfChildren, guestCount };
    trackEvent(
      { type: 'click', subject: 'people selection', value, valueString: `${nrOfAdults} / ${nrOfChildren} / ${guestCount}` },
      { category: 'Search page', action: 'Filter guests', label: `${nrOfAdults}, ${nrOfChildren}` },
    );
    setGuests({ nrOfAdults, nrOfChildren });
  };

  const apply = (source: CloseSource) => {
    const { nrOfAdults, nrOfChildren } = guests;
    // An unchanged party just closes: no callback is passed, so there is neither an apply report
    // nor a new search.
    if (nrOfAdults === initial.nrOfAdults && nrOfChildren === initial.nrOfChildren) return onClose(source);
    const filtersToAdd = chooseGuests(guests);
    // The filters made from the guests may include the family one, and the report tells whether
    // they do.
    const isFamily = filtersToAdd.some(({ uid }) => uid === 'family-friendly');
    const value = { filterCategory: 'people', activeFilters: filtersToAdd };
    const party = `${nrOfAdults} / ${nrOfChildren} / ${nrOfAdults + nrOfChildren}`;
    trackEvent(
      { type: 'click', subject: 'apply filter', value, valueString: `people: ${party} / ${isFamily}` },
      { category: 'Search page', action: 'Filter guests', value: guests },
    );
    // Passed as a callback because FilterButton takes the popover out of the page synchronously
    // before running it.
    onClose(source, () => applyFilters({ filtersToAdd, replace: true }));
  };

  const clear = () => {
    reportClear('people');
    onClose('clear button');
  };
  return (
    <FilterPopover name="peoplePopover" className={styles.Popover} onApply={apply} onClear={clear}>
      <NrOfPeopleSelector
        className={panel.People}
        nrOfAdultsInitialValue={initial.nrOfAdults}
        nrOfChildrenInitialValue={initial.nrOfChildren}
        maxPeople={20}
        onChange={change}
      />
    </FilterPopover>
  );
}
