/*
 * Connects the date picker to useSearchDates, which holds the range and knows whether it was
 * changed. Closing with a change runs apply in place of onClose; closing without one just calls
 * onClose. The shortcuts for today and tomorrow apply at once.
 */
import { useNow } from 'core/time/use-now';
import { useSearchDates } from 'modules/locals/use-search-dates';
import { DatePickerOverlay } from 'modules/ui/components/dates/DatePickerOverlay';
import type { LocalSearchModalProps } from './LocalSearchModals';

/** When the guest travels, on a phone. Every way out applies the choice. */
export default function DateFilterModal({ onClose }: LocalSearchModalProps) {
  const { from, to, isChanged, pick, clear, apply, applyToday, applyTomorrow } = useSearchDates({ replace: true });
  return (
    <DatePickerOverlay
      startDate={useNow()}
      selectedFrom={from}
      selectedTo={to}
      onSelectDay={pick}
      resetDates={clear}
      showAvailabilityOptions={{ show: true, showNow: false }}
      onClickNow={() => {}}
      onClickToday={applyToday}
      onClickTomorrow={applyTomorrow}
      onClose={() => (isChanged ? apply() : onClose())}
    />
  );
}
