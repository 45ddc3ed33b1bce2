/*
 * Brings together the bookable days, the times of the chosen day and the host to book with, and
 * hands them to the date and time picker. The choice goes into the filter store through actions
 * and comes back through useAvailability. From here the guest goes on to the group step, or to a
 * list of other hosts when the present one has no times that day.
 */
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { useFluxStore } from 'core/store/bindings';
import { toDateString } from 'core/time/days';
import { getAvailableTimes, getBookingHost } from '../booking-choice';
import { DateTimePickerModal } from '../components/choosing/DateTimePickerModal';
import { PendingDays } from '../components/choosing/PendingDays';
import { ExperienceAtAddress } from '../components/page/ExperienceAtAddress';
import { getPageSubject } from '../page-subject';
import { experiencePath } from '../route-id';
import { fetchTimes, useAvailability } from '../use-availability';
import { useBookableDays, useDaysPerHost } from '../use-days';

/** The first step of a booking in narrow windows: the day and the time. */
export default function ExperienceDateTimePage() {
  return <ExperienceAtAddress>{(experience) => <DateAndTime experience={experience} />}</ExperienceAtAddress>;
}

function DateAndTime({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  const { search } = useLocation();
  const selectedHost = useFluxStore(['ExperienceFilterStore'], (flux) => flux.store('ExperienceFilterStore').getSelectedHost());
  const isOnline = experience.experienceType === 'online';
  const { preferredHost } = getPageSubject(experience, new URLSearchParams(search).get('hostId'));
  const host = getBookingHost(experience, preferredHost, selectedHost);
  const bookable = useBookableDays(experience);
  // Days per host matter only when the guest came for one of several hosts of an experience that
  // is not online; otherwise ownDays stays undefined.
  const isForOne = !!preferredHost && !isOnline;
  const perHost = useDaysPerHost(experience, isForOne);

  const days = bookable.data ?? [];
  const { date, time, timesOfDay, availableTimes } = useAvailability(experience, {
    days,
    ownDays: isForOne ? perHost.data?.[preferredHost.id] : undefined,
    hostId: host.id,
    proposes: 'what can be had',
  });
  // Without an entry for the day there is nothing to wait for, so it counts as loaded and the
  // picker shows no loading state.
  const status = timesOfDay?.status ?? LOADING_STATUS.LOADED;
  const hasFailed = status === LOADING_STATUS.FAILED;
  const isLoading = status !== LOADING_STATUS.LOADED && !hasFailed;
  const times = getAvailableTimes(timesOfDay?.data, host.id);
  // An empty list means that the host is away only after the times have come; during loading or
  // after a failure it proves nothing.
  const isHostAway = !isLoading && !hasFailed && !times.length;
  // Needs a date, because the link to the other hosts carries it.
  const canChooseOther = !!date && isHostAway && experience.hosts.length > 1 && !isOnline;

  const { setDate, setDateTime, setSelectedHost } = hub.flux.actions.experiencefilter;
  // The query goes along to the group step, which reads hostId from it to find the same preferred
  // host.
  const goOn = () => {
    if (canChooseOther) browserHistory.push(`${experiencePath(experience, 'locals/')}?date=${date}`);
    else browserHistory.push(experiencePath(experience, 'filters/guests/') + search, { modal: true });
  };
  const close = () => browserHistory.goBack(experiencePath(experience));
  // What is proposed first may be a day of the host for whom the guest came.
  const pending = !bookable.data ? bookable : isForOne && perHost.status === LOADING_STATUS.LOADING && !perHost.data && perHost;
  // Waits for the days themselves, and for the days per host only while these load with nothing
  // held from before. If they fail, the picker opens all the same, without a proposal based on the
  // host's own days.
  if (pending) return <PendingDays days={pending} close={close} />;
  return (
    <DateTimePickerModal
      showModal
      updateOnClose
      initialDate={date ? `${date}T${time ?? '09:00'}` : undefined}
      buttonText={t(canChooseOther ? 'ExperiencePage.BookBlock.bookDifferentLocal' : 'Common.Buttons.select')}
      isDisabled={!date || (isHostAway && !canChooseOther) || hasFailed}
      retry={hasFailed && date ? () => fetchTimes(experience, date) : undefined}
      experience={isOnline ? undefined : { data: experience }}
      preferredHost={host}
      availableDays={days}
      availableTimes={times}
      isLoadingTimes={isLoading}
      allHostTimes={availableTimes}
      availableTimesInUsersTimezone={isOnline}
      onDateChange={(day) => setDate({ date: toDateString(day) })}
      onDateUpdate={(dateTime) => {
        // Splits a value such as "2030-07-05T09:00". The picker is opened with 09:00 when no time
        // is chosen yet, so a time is kept only if the host offers it: with times of just 10:00,
        // this one is stored as null.
        const [day, chosen] = dateTime.split('T') as [string, string];
        setSelectedHost({ host });
        setDateTime({ date: day, time: times.includes(chosen) ? chosen : null });
      }}
      onNext={goOn}
      onClose={close}
    />
  );
}
