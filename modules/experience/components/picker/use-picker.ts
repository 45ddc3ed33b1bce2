import { useCallback, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import type { Offer } from 'modules/experience/booking-choice';
import { fetchTimes, useAvailability } from 'modules/experience/use-availability';
import { useDays, useDaysPerHost } from 'modules/experience/use-days';
import { useSortedHosts } from '../hosts/use-sorted-hosts';
import { withAvailability, type PickerHost } from './picker-hosts';

const { LOADING, LOADED, FAILED } = LOADING_STATUS;
const NO_TIMES = {};

/** The choice among the hosts of an experience, with all that it depends on. Until one is chosen, the first in line holds. */
export function usePicker(experience: Experience, proposes: Offer['proposes']) {
  const { id: experienceId, hosts: all } = experience;
  const firstDays = useDays(experience);
  const { host: chosen, timesOfDay, availableTimes, ...choice } = useAvailability(experience, { days: firstDays, proposes });
  const { date, time } = choice;
  const days = useDaysPerHost(experience);
  const perHost = days.data;
  const allDays = useMemo(() => [...new Set(Object.values(perHost ?? {}).flat())].sort(), [perHost]);

  const areTimesKnown = timesOfDay?.status === LOADED;
  const isPending = timesOfDay?.status === LOADING;
  const times = timesOfDay?.data ?? NO_TIMES;
  const sorted = useSortedHosts({
    experienceId,
    hosts: all,
    date,
    time,
    availableDates: perHost ?? undefined,
    availableTimes,
    sortByAvailability: true,
  });
  const hosts = useMemo(
    () => sorted.map(withAvailability({ days: perHost, times, areTimesKnown, time })),
    [sorted, perHost, times, areTimesKnown, time],
  );
  const choose = useCallback(
    ({ id }: PickerHost) =>
      hub.flux.actions.experiencefilter.setSelectedHost({ host: all.find((host) => host.id === id) ?? null }),
    [all],
  );
  const wanted = hosts.find(({ id }) => id === chosen?.id);

  return {
    experience,
    /** The day, the time and the group. */
    ...choice,
    /** Those first who are free, then by their next opportunity. */
    hosts,
    selected: wanted ?? (perHost && !isPending ? hosts[0] : undefined),
    isHostProposed: !wanted,
    choose,
    days,
    /** The days of all hosts. */
    allDays,
    timesOfDay,
    /** Of the chosen day, the times are on their way. */
    isPending,
    haveTimesFailed: timesOfDay?.status === FAILED,
    retryTimes: () => date && fetchTimes(experience, date),
  };
}
export type Picker = ReturnType<typeof usePicker>;
