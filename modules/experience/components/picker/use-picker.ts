import { useEffect, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { getAvailableTimes } from 'modules/experience/booking-choice';
import { fetchTimes, useAvailability } from 'modules/experience/use-availability';
import { useDaysPerHost } from 'modules/experience/use-host-days';
import { useSortedHosts } from '../hosts/HostSorter';
import { withAvailability } from './picker-hosts';

const { LOADING, LOADED, FAILED } = LOADING_STATUS;
const NO_TIMES = {};

/** The choice among the hosts of an experience, with all that it depends on. The first host in line is chosen by itself. */
export function usePicker(experience: Experience) {
  const { id: experienceId, hosts: all } = experience;
  const { adults, children, date, time, host: chosen, timesOfDay, availableTimes } = useAvailability(experience);
  const days = useDaysPerHost(experienceId);
  const perHost = days?.data;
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
  const selected = hosts.find(({ id }) => id === chosen?.id);

  const firstId = perHost && !isPending ? hosts[0]?.id : undefined;
  const isNobodyChosen = !selected;
  useEffect(() => {
    const first = all.find(({ id }) => id === firstId);
    if (isNobodyChosen && first) hub.flux.actions.experiencefilter.setSelectedHost({ host: first });
  }, [isNobodyChosen, firstId, all]);

  return {
    experience,
    adults,
    children,
    date,
    time,
    /** Those first who are free, then by their next opportunity. */
    hosts,
    selected,
    days,
    /** The days of all hosts. */
    allDays,
    /** The times of all hosts on the chosen day. */
    allTimes: getAvailableTimes(times),
    timesOfDay,
    /** Of the chosen day, the times are on their way. */
    isPending,
    haveTimesFailed: timesOfDay?.status === FAILED,
    retryTimes: () => date && fetchTimes(experience, date),
  };
}
export type Picker = ReturnType<typeof usePicker>;
