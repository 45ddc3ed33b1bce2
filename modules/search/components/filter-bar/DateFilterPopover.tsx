/*
 * Lets the guest choose days in the filter bar and searches again with them. Picked days stay in a
 * local range until the popover is left; then `apply` writes them to the stores, reports them and
 * hands the new search to `onClose` as a callback. The quick choices skip the range and search at
 * once. Both ways replace the current history entry, so going back does not step through each
 * change of dates.
 */
import { NewAnalytics } from 'core/analytics/new-analytics';
import { trackEvent } from 'core/analytics/track-event';
import { hub } from 'core/hub';
import { toDateString } from 'core/time/days';
import { applyFilters } from 'modules/search/apply-filters';
import type { CloseSource, OnFilterClose } from 'modules/search/close-source';
import { getAvailabilityOptions } from '../dates/availability-options';
import { DatePopover } from '../dates/DatePopover';
import { createEmptyFilter } from 'modules/search/catalogue/filter-catalogue';
import { chooseAvailability } from 'modules/search/choose-availability';
import { reportClear } from 'modules/search/report-filters';
import { useAggregations } from 'modules/search/search-flux';
import { Availability } from 'modules/search/search-filters';
import { useDayRange } from 'modules/ui/components/dates/use-day-range';
import styles from './FilterButton.module.css';

interface Props {
  initialDateFrom?: Date;
  initialDateTo?: Date;
  onClose: OnFilterClose;
}

/**
 * Null stands for no day, in the stores as well as in the filters.
 */
const textOf = (day?: Date) => (day ? toDateString(day) : null);

/** When the guest wants to go. */
export default function DateFilterPopover({ initialDateFrom, initialDateTo, onClose }: Props) {
  const range = useDayRange({ from: initialDateFrom, to: initialDateTo }, { startsAnew: true });
  const aggregations = useAggregations();

  const pick = (day: Date) => {
    // The report uses the range that `pick` returns, because `range` still holds the one from this
    // render. A missing end is reported as '-'.
    const next = range.pick(day);
    const [dateFrom, dateTo] = [textOf(next.from) ?? '-', textOf(next.to) ?? '-'];
    const label = `${dateFrom} / ${dateTo}`;
    trackEvent(
      { type: 'click', subject: 'date selection', value: { dateFrom, dateTo }, valueString: label },
      { category: 'Search page', action: 'Filter date', label },
    );
  };

  const apply = (source: CloseSource) => {
    // Leaving without a change only closes: no store is written and no new search is made.
    if (!range.isChanged) return onClose(source);
    const [selectedFrom, selectedTo] = [textOf(range.from), textOf(range.to)];
    // Both ends are passed even when one is null, because `applyFilters` starts from the active
    // filters and an end left out would keep its old day.
    const dates = [
      { ...createEmptyFilter('date.from'), value: selectedFrom },
      { ...createEmptyFilter('date.to'), value: selectedTo },
    ];
    hub.flux.actions.filters.setDates({ selectedFrom, selectedTo });
    // This store gets the first day only, not the range.
    hub.flux.actions.experiencefilter.setDate({ date: selectedFrom });
    const value = { source, filterCategory: 'date', activeFilters: dates };
    trackEvent(
      { type: 'click', subject: 'apply filter', value, valueString: `date: ${selectedFrom} - ${selectedTo}` },
      { category: 'Search page', action: 'Filter date', value: { dates: { selectedFrom, selectedTo }, now: false } },
    );
    // The search is a callback so that the popover can be taken away before the address changes.
    onClose(source, () => applyFilters({ filtersToAdd: dates, replace: true }));
  };

  // Returns the click handler, so calling it while rendering reports and changes nothing yet.
  const choose = (availability: Availability, label: string) => () => {
    const filterValue = label.toLowerCase();
    const item = { type: 'click', subject: 'toggle filter item', value: { filterValue }, valueString: filterValue } as const;
    trackEvent(item, { category: 'Search page', action: 'Apply', label });
    // Also sets the availability in the store. For tomorrow it gives that option, an emptied end
    // date and tomorrow as the start date.
    const filtersToAdd = chooseAvailability(availability);
    // Only the first filter, the availability itself, is reported; the two dates follow from it.
    const value = { filterCategory: 'date', activeFilters: filtersToAdd.slice(0, 1) };
    NewAnalytics.event({ type: 'click', subject: 'apply filter', value, valueString: `date: ${availability}` });
    // Does not pass through `apply`, so days picked in the calendar but not yet applied are
    // dropped.
    onClose('availability button', () => applyFilters({ filtersToAdd, replace: true }));
  };

  return (
    <DatePopover
      className={styles.Popover}
      startDate={range.from}
      endDate={range.to}
      onSelectDate={pick}
      onApply={apply}
      onClear={() => {
        // Clearing touches the local range only; the search stays as it is until the popover is
        // left.
        reportClear('date');
        range.clear();
      }}
      showAvailabilityOptions={getAvailabilityOptions(aggregations)}
      onClickNow={choose(Availability.NOW, 'Now')}
      onClickToday={choose(Availability.TODAY, 'Today')}
      onClickTomorrow={choose(Availability.TOMORROW, 'Tomorrow')}
    />
  );
}
