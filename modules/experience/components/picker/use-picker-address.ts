import { useEffect, useState } from 'react';
import { tabStorage } from 'core/browser/device-storage';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { useFluxStore } from 'core/store/bindings';
import { readDay } from 'modules/search/guests-and-dates';
import { toAdults, toChildren } from 'modules/search/remembered-search';
import type { Picker } from './use-picker';

/** Takes over what the address of the host picker says, and then keeps it in step with what holds there. */
export function usePickerAddress({ experience, adults, children, date, time }: Picker) {
  const { id: experienceId, hosts } = experience;
  const chosenId = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getSelectedHost()?.id);
  const { pathname, search, state, key } = useLocation();
  const [isRead, setIsRead] = useState(false);
  const named = new URLSearchParams(search).get('hostId');
  /** Where a reload finds whom the guest chose after coming for this host, or for none. */
  const memory = `picked-host-${experienceId}-${named ?? ''}`;

  useEffect(() => {
    const query = new URLSearchParams(search);
    const { setGuests, setDateTime, setSelectedHost } = hub.flux.actions.experiencefilter;
    const [namedAdults, namedChildren] = [query.get('adults'), query.get('children')];
    const before = hub.flux.store('ExperienceFilterStore').getFilters();
    setGuests({
      nrOfAdults: namedAdults ? toAdults(namedAdults) : before.adults,
      nrOfChildren: namedChildren ? toChildren(namedChildren) : before.children,
    });
    setDateTime({ date: readDay(query.get('date')), time: query.get('time') });
    // Who comes back finds the host still chosen; who comes anew gets the one they came for, or whoever is free.
    const isNew = browserHistory.action === 'PUSH';
    const wantedId = (!isNew && tabStorage.read(memory)) || named;
    const wanted = hosts.find(({ id }) => id === wantedId);
    if (wanted || isNew) setSelectedHost({ host: wanted ?? null });
    // oxlint-disable-next-line react/set-state-in-effect -- what was taken over is drawn anew anyway
    setIsRead(true);
    // oxlint-disable-next-line react/exhaustive-deps -- once, when the picker opens
  }, []);

  useEffect(() => {
    if (chosenId) tabStorage.write(memory, chosenId);
  }, [chosenId, memory]);

  useEffect(() => {
    // Under a dialog with an address of its own this one isn't on show.
    if (!isRead || browserHistory.location.key !== key) return;
    const query = new URLSearchParams(search);
    for (const [name, value] of Object.entries({ adults: adults || 4, children, date, time })) {
      if (value === null) query.delete(name);
      else query.set(name, String(value));
    }
    if (String(query) !== String(new URLSearchParams(search))) browserHistory.replace({ pathname, search: `?${query}`, state });
  }, [isRead, adults, children, date, time, pathname, search, state, key]);
}
