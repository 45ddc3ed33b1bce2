/*
 * Lets the guest change the adults and children of a trip in an overlay. The numbers are held here
 * until they are saved, so closing the overlay leaves the trip as it was. Saving hands them to the
 * checkout's `updateGuests`, and `close` serves both the overlay and the saving.
 */
import { useState } from 'react';
import { browserHistory } from 'core/navigation/history';
import { useChange } from 'core/queries/use-change';
import type { Trip } from 'core/records/trip';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { useExperienceById } from 'modules/experience/use-experience-by-id';
import { PeopleSelectorOverlay } from 'modules/search/components/guests/PeopleSelectorOverlay';

/** Changes for how many a trip is, before it is paid. The price follows from the backend. */
export function GroupEditor({ trip }: { trip: Trip }) {
  const { actions } = useCheckout();
  // Taken from the trip once, on mounting; a trip that changes later doesn't overwrite the guest's
  // choice.
  const [group, setGroup] = useState({ adults: trip.number_of_adults, children: trip.number_of_children });
  // Until this has arrived, or if its `maxPeople` is 0, the overlay works with a limit of 8.
  const { data: experience } = useExperienceById(trip.experience_id);
  const close = () => browserHistory.goBack(`/booking/${trip.id}/payment/`);

  const saving = useChange({
    send: () => actions.updateGuests(trip.id, group.adults, group.children),
    leadOn: close,
  });

  return (
    <PeopleSelectorOverlay
      {...group}
      maxPeople={experience?.maxPeople || 8}
      experience={experience}
      isSaving={saving.isRunning}
      error={saving.error}
      onNumberOfPeopleChanged={(adults, children) => setGroup({ adults, children })}
      onSave={() => void saving.run()}
      onClose={close}
    />
  );
}
