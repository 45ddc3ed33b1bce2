/*
 * Connects the date and time modal with the picker and the store of the experience filter. Days
 * come from the given host or from all hosts together, times from the availability of the chosen
 * day. Each choice in the modal goes through `keep`, which writes it to the store at once, so that
 * leaving has nothing left to save and takes nothing back.
 */
import { format, parseISO } from 'date-fns';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { toDateString, type DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { getAvailableTimes } from 'modules/experience/booking-choice';
import { fetchTimes, useAvailability } from 'modules/experience/use-availability';
import { reportDay } from '../book-block/selector-events';
import { DateTimePickerModal } from '../choosing/DateTimePickerModal';
import { PendingDays } from '../choosing/PendingDays';
import type { PickerHost } from './picker-hosts';
import type { Picker } from './use-picker';

interface Props {
  picker: Picker;
  /** Without one, the days and times of all hosts are offered. */
  host?: PickerHost;
  close: () => void;
}

const report = (label: string) => Analytics.track(window.currentPageCategory, 'Click', label);

/**
 * A day is reported twice, as a click on this page and through the day report shared with the
 * booking block.
 */
function reportDate(day: Date) {
  report('Select date');
  reportDay(day);
}

/** Chooses day and time for the host picker, which follows at once. */
export function DateTimeDialog({ picker, host, close }: Props) {
  const { experience } = picker;
  const days = host?.days ?? picker.allDays;
  const { date, time, timesOfDay } = useAvailability(experience, { days, hostId: host?.id, proposes: 'what can be had' });
  const times = getAvailableTimes(timesOfDay?.data, host?.id);
  // The three states come from one request. An empty list of times counts as full only when
  // loading is over; until then the modal is told that times are loading. A retry is offered after
  // a failure, and only with a date, since `fetchTimes` needs one.
  const isPending = timesOfDay?.status === LOADING_STATUS.LOADING;
  const hasFailed = timesOfDay?.status === LOADING_STATUS.FAILED;
  const isFull = !isPending && !times.length;

  // With a given host, changing the day or time also makes that host the chosen one. Callers pass
  // just the part that changed.
  const keep = (choice: { date?: DateString; time?: TimeString }) => {
    if (host) picker.choose(host);
    hub.flux.actions.experiencefilter.setDateTime(choice);
  };
  const leave = () => {
    report('Select datetime');
    close();
  };
  // Has to stay below `useAvailability`: returning before a hook would change the order of hooks
  // once the days arrive.
  if (!picker.days.data) return <PendingDays days={picker.days} close={close} />;
  return (
    <DateTimePickerModal
      showModal
      initialDate={date ? `${date}T${time ?? '09:00'}` : undefined}
      availableDays={[...days]}
      availableTimes={times}
      availableTimesInUsersTimezone={experience.experienceType === 'online'}
      isLoadingTimes={isPending}
      isFull={isFull}
      isDisabled={isFull}
      retry={hasFailed && date ? () => fetchTimes(experience, date) : undefined}
      onDateChange={(day) => {
        keep({ date: toDateString(day) });
        reportDate(day);
      }}
      onTimeChange={(moment) => {
        // Writes hours and minutes with leading zeros, so five past nine becomes 09:05, the same
        // form as the 09:00 that stands in for a missing time above.
        keep({ time: format(moment, 'HH:mm') });
        report('Select time');
      }}
      onDateUpdate={(dateTime) => {
        // Day and time arrive joined by a T, and the split gives back both halves to be stored in
        // one step. `parseISO` reads a bare day as local midnight; `new Date` would take it as
        // UTC, which west of Greenwich is still the day before.
        const [day, chosen] = dateTime.split('T') as [string, string];
        keep({ date: day, time: chosen });
        reportDate(parseISO(day));
      }}
      onNext={leave}
      onClose={leave}
    />
  );
}
