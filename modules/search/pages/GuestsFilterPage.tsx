import { useState } from 'react';
import { hub } from 'core/hub';
import { PeopleSelectorOverlay } from 'modules/experience/components/choosing/PeopleSelectorOverlay';
import { applyFilters } from '../apply-filters';
import { chooseGuests } from '../choose-guests';

/** How many people come along, on a phone. Every way out applies the choice. */
export default function GuestsFilterPage() {
  const [guests, setGuests] = useState(() => {
    const store = hub.flux.store('FiltersStore');
    return { nrOfAdults: store.getAdults(), nrOfChildren: store.getChildren() };
  });
  return (
    <PeopleSelectorOverlay
      {...{ adults: guests.nrOfAdults, children: guests.nrOfChildren }}
      onNumberOfPeopleChanged={(nrOfAdults, nrOfChildren) => setGuests({ nrOfAdults, nrOfChildren })}
      onClose={() => applyFilters({ filtersToAdd: chooseGuests(guests), replace: true })}
    />
  );
}
