import { useState } from 'react';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { refusalText } from 'modules/booking/refusal-text';
import { useCheckout } from 'modules/booking/checkout/use-checkout';
import { useExperienceById } from 'modules/experience/use-experience-by-id';
import { PeopleSelectorOverlay } from 'modules/search/components/guests/PeopleSelectorOverlay';

/** Changes for how many a trip is, before it is paid. The price follows from the backend. */
export function GroupEditor({ trip }: { trip: Trip }) {
  const { actions } = useCheckout();
  const [group, setGroup] = useState({ adults: trip.number_of_adults, children: trip.number_of_children });
  const [isSaving, setIsSaving] = useState(false);
  const [error, setError] = useState<string>();
  const { data: experience } = useExperienceById(trip.experience_id);
  const close = () => browserHistory.goBack(`/booking/${trip.id}/payment/`);

  async function save() {
    setIsSaving(true);
    setError(undefined);
    try {
      await actions.updateGuests(trip.id, group.adults, group.children);
      close();
    } catch (failure) {
      setError(refusalText(failure));
      setIsSaving(false);
    }
  }

  return (
    <PeopleSelectorOverlay
      {...group}
      maxPeople={experience?.maxPeople || 8}
      experience={experience}
      isSaving={isSaving}
      error={error}
      onNumberOfPeopleChanged={(adults, children) => setGroup({ adults, children })}
      onSave={() => void save()}
      onClose={close}
    />
  );
}
