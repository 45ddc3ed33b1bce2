import { format } from 'date-fns';
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { toDateString } from 'core/time/days';
import { Loaded } from 'modules/page/components/Loaded';
import { Modal } from 'modules/ui/components/layers/Modal';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { reportDay } from '../book-block/selector-events';
import { DateTimePickerModal } from '../choosing/DateTimePickerModal';
import type { PickerHost } from './picker-hosts';
import type { Picker } from './use-picker';

interface Props {
  picker: Picker;
  /** Without one, the days and times of all hosts are offered. */
  host?: PickerHost;
  close: () => void;
}

const report = (label: string) => Analytics.track(window.currentPageCategory, 'Click', label);

/** Chooses day and time for the host picker, which follows at once. */
export function DateTimeDialog({ picker, host, close }: Props) {
  const { experience, date, time, allDays, allTimes, isPending, haveTimesFailed, retryTimes } = picker;
  const days = host?.days ?? allDays;
  const times = host?.times ?? allTimes;
  const isFull = !isPending && !times.length;
  const { setDate, setTime, setDateTime } = hub.flux.actions.experiencefilter;

  const [firstDay] = days;
  useEffect(() => {
    if (!date && firstDay) setDate({ date: firstDay });
  }, [date, firstDay, setDate]);

  if (!date || !picker.days?.data) {
    return (
      <Modal show fullscreen hideClose onClose={close}>
        <TopBar onBack={close} />
        <Loaded from={picker.days}>{() => null}</Loaded>
      </Modal>
    );
  }
  return (
    <DateTimePickerModal
      showModal
      initialDate={`${date}T${time ?? times[0] ?? '09:00'}`}
      availableDays={[...days]}
      availableTimes={[...times]}
      availableTimesInUsersTimezone={experience.experienceType === 'online'}
      isLoadingTimes={isPending}
      isFull={isFull}
      isDisabled={isFull}
      retry={haveTimesFailed ? retryTimes : undefined}
      onDateChange={(day) => {
        setDate({ date: toDateString(day) });
        report('Select date');
        reportDay(day);
      }}
      onTimeChange={(moment) => {
        setTime({ time: format(moment, 'HH:mm') });
        report('Select time');
      }}
      onDateUpdate={(dateTime) => {
        const [day, chosen] = dateTime.split('T') as [string, string];
        setDateTime({ date: day, time: chosen });
        report('Select datetime');
      }}
      onNext={close}
      onClose={close}
    />
  );
}
