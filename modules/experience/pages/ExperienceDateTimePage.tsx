import { useEffect } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { toDateString, type DateString } from 'core/time/days';
import { getBookingHost } from '../booking-choice';
import { DateTimePickerModal } from '../components/choosing/DateTimePickerModal';
import { ExperienceAtAddress } from '../components/page/ExperienceAtAddress';
import { getPageSubject } from '../page-subject';
import { experiencePath } from '../route-id';
import { fetchTimes, useAvailability } from '../use-availability';
import { useDaysPerHost } from '../use-host-days';

/** The first step of a booking in narrow windows: the day and the time. */
export default function ExperienceDateTimePage() {
  return <ExperienceAtAddress>{(experience) => <DateAndTime experience={experience} />}</ExperienceAtAddress>;
}

/** The days that can be booked, once they are known. Online, those of the host who leads. */
function useDays({ id, experienceType, is_originals, availabledates }: Experience, host: ExperienceHost) {
  const isOneOfSeveral = experienceType === 'online' && is_originals;
  const perHost = useDaysPerHost(id, isOneOfSeveral);
  if (!isOneOfSeveral || perHost?.status === LOADING_STATUS.FAILED) return availabledates;
  return perHost?.data && (perHost.data[host.id] ?? []);
}

/** The first of them; with the host for whom the guest came, as soon as that is known. */
function useFirstDay(id: string, days: readonly DateString[], host?: ExperienceHost) {
  const perHost = useDaysPerHost(id, !!host);
  if (!host) return days[0];
  if (perHost?.status === LOADING_STATUS.FAILED) return days[0];
  return perHost?.data && (perHost.data[host.id]?.find((day) => days.includes(day)) ?? days[0]);
}

function DateAndTime({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  const { search } = useLocation();
  const { date, time, host: selectedHost, timesOfDay, availableTimes } = useAvailability(experience);
  const isOnline = experience.experienceType === 'online';
  const { preferredHost } = getPageSubject(experience, new URLSearchParams(search).get('hostId'));
  const host = getBookingHost(experience, preferredHost, selectedHost);
  const knownDays = useDays(experience, host);
  const days = knownDays ?? [];
  const firstDay = useFirstDay(experience.id, days, isOnline ? undefined : preferredHost);
  const hasDay = !!date && days.includes(date);
  const status = hasDay ? timesOfDay?.status : LOADING_STATUS.LOADED;
  const hasFailed = status === LOADING_STATUS.FAILED;
  const isLoading = status !== LOADING_STATUS.LOADED && !hasFailed;
  const times = timesOfDay?.data?.[host.id] ?? [];
  const firstTime = times[0];
  const isOffered = time !== null && times.includes(time);
  const isHostAway = !isLoading && !hasFailed && !times.length;
  const canChooseOther = hasDay && isHostAway && experience.hosts.length > 1 && !isOnline;

  const { setDate, setTime, setDateTime, setSelectedHost } = hub.flux.actions.experiencefilter;
  useEffect(() => {
    if (!hasDay && firstDay) setDate({ date: firstDay });
  }, [hasDay, firstDay, setDate]);
  useEffect(() => {
    if (selectedHost?.id !== host.id) setSelectedHost({ host });
  }, [selectedHost, host, setSelectedHost]);
  useEffect(() => {
    if (firstTime && !isOffered) setTime({ time: firstTime });
  }, [firstTime, isOffered, setTime]);

  const goOn = () => {
    if (canChooseOther) browserHistory.push(`${experiencePath(experience, 'locals/')}?date=${date}`);
    else browserHistory.push(experiencePath(experience, 'filters/guests/') + search, { modal: true });
  };
  // The picker reads the day that it starts with once.
  if (!knownDays || (!hasDay && days.length)) return null;
  return (
    <DateTimePickerModal
      showModal
      updateOnClose
      initialDate={`${date}T${time ?? hub.flux.store('ExperienceStore').getDefaultTime() ?? '09:00'}`}
      buttonText={t(canChooseOther ? 'ExperiencePage.BookBlock.bookDifferentLocal' : 'Common.Buttons.select')}
      isDisabled={!hasDay || (isHostAway && !canChooseOther) || hasFailed}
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
        const [day, chosen] = dateTime.split('T') as [string, string];
        setDateTime({ date: day, time: times.includes(chosen) ? chosen : null });
      }}
      onNext={goOn}
      onClose={() => browserHistory.goBack(experiencePath(experience))}
    />
  );
}
