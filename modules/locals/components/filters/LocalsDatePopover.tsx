/*
 * Joins the date popover to the dates of the locals search. Picking and clearing go straight to
 * the hook, whereas applying and the two shortcuts close the popover first.
 */
import { flushSync } from 'react-dom';
import { useSearchDates } from 'modules/locals/use-search-dates';
import { DatePopover } from 'modules/search/components/dates/DatePopover';

/** The days themselves. Leaving applies them. */
export default function LocalsDatePopover({ className, onClose }: { className?: string; onClose: () => void }) {
  const { from, to, isChanged, pick, clear, apply, applyToday, applyTomorrow } = useSearchDates();
  // Without flushSync React would batch the closing with the updates that the change sets off.
  // This way the parent has already rendered its closed state when the change runs.
  const closeFor = (change: () => void) => () => {
    flushSync(onClose);
    change();
  };
  return (
    <DatePopover
      noBackdrop
      className={className}
      startDate={from}
      endDate={to}
      onSelectDate={pick}
      onClear={clear}
      onApply={closeFor(() => isChanged && apply())}
      showAvailabilityOptions={{ show: true, showNow: false }}
      onClickToday={closeFor(applyToday)}
      onClickTomorrow={closeFor(applyTomorrow)}
    />
  );
}
