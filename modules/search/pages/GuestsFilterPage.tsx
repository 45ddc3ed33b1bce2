/*
 * Lets the guest set the numbers of adults and children and applies them on closing. Both start
 * from the FiltersStore and live in local state while the overlay is open; nothing reaches the
 * search before close runs.
 */
import { useState } from 'react';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage } from 'core/navigation/router';
import { Title } from 'modules/page/components/Title';
import { PeopleSelectorOverlay } from '../components/guests/PeopleSelectorOverlay';
import { applyFilters } from '../apply-filters';
import { chooseGuests } from '../choose-guests';

/** How many people come along, on a phone. Every way out applies the choice. */
export default function GuestsFilterPage() {
  const { t } = useTranslation();
  const isOverPage = useIsOverPage();
  // Read on the first render only, so close compares with the numbers the page opened with, even
  // if the store changes meanwhile.
  const [initial] = useState(() => {
    const store = hub.flux.store('FiltersStore');
    return { nrOfAdults: store.getAdults(), nrOfChildren: store.getChildren() };
  });
  const [guests, setGuests] = useState(initial);
  const close = () => {
    const isChanged = guests.nrOfAdults !== initial.nrOfAdults || guests.nrOfChildren !== initial.nrOfChildren;
    // Going from 2 adults to 3 and back to 2 counts as unchanged. Without a page beneath,
    // unchanged numbers are applied as well.
    if (!isChanged && isOverPage) return browserHistory.goBack();
    applyFilters({ filtersToAdd: chooseGuests(guests), replace: true });
  };
  return (
    <>
      <Title>{t('Forms.Labels.numberOfPeople')}</Title>
      <PeopleSelectorOverlay
        {...{ adults: guests.nrOfAdults, children: guests.nrOfChildren }}
        onNumberOfPeopleChanged={(nrOfAdults, nrOfChildren) => setGuests({ nrOfAdults, nrOfChildren })}
        onClose={close}
      />
    </>
  );
}
