import { useEffect, useMemo } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import type { Experience } from 'core/records/experience';
import { getAvailableTimes } from 'modules/experience/booking-choice';
import { daysToKnow } from 'modules/experience/offered-times';
import { fetchTimes, useAvailability } from 'modules/experience/use-availability';
import { useDaysPerHost } from 'modules/experience/use-host-days';
import { useSortedHosts } from '../card/HostSorter';
import { timesPerHost, withAvailability } from './picker-hosts';

const { LOADED, FAILED } = LOADING_STATUS;

/** The choice among the hosts of an experience, with all that it depends on. The first host in line is chosen by itself. */
export function usePicker(experience: Experience) {
  const { id: experienceId, hosts: all } = experience;
  const { adults, children, date, time, host: chosen, availableTimes } = useAvailability(experience);
  const days = useDaysPerHost(experienceId);
  const perHost = days?.data;
  const allDays = useMemo(() => [...new Set(Object.values(perHost ?? {}).flat())].sort(), [perHost]);

  const timesOfDay = date ? availableTimes?.[date] : undefined;
  const statuses = date ? daysToKnow(experience, date).map((day) => availableTimes?.[day]?.status) : [];
  const haveTimesFailed = statuses.includes(FAILED);
  const areTimesKnown = !!date && statuses.every((status) => status === LOADED);
  const isPending = !!date && !areTimesKnown && !haveTimesFailed;
  const times = useMemo(() => timesPerHost(experience, availableTimes, date), [experience, availableTimes, date]);
  const onDay = useMemo(() => (date ? { [date]: { data: times } } : undefined), [date, times]);
  const sorted = useSortedHosts({
    experienceId,
    hosts: all,
    date,
    time,
    availableDates: perHost ?? undefined,
    availableTimes: onDay,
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
    haveTimesFailed,
    retryTimes: () => date && fetchTimes(experience, date),
  };
}
export type Picker = ReturnType<typeof usePicker>;
