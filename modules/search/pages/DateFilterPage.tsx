/*
 * Shows the date picker filled with the dates of the filters store and turns the choice into a
 * search. The picked range lives in useDayRange until close hands it to the flux actions and
 * applies the filters; the availability buttons skip that range and apply the filters of
 * chooseAvailability at once. Both ways pass replace: true.
 */
import { parseISO } from 'date-fns';
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useIsOverPage } from 'core/navigation/router';
import { toDateString } from 'core/time/days';
import { useNow } from 'core/time/use-now';
import { Title } from 'modules/page/components/Title';
import { DatePickerOverlay } from 'modules/ui/components/dates/DatePickerOverlay';
import { useDayRange } from 'modules/ui/components/dates/use-day-range';
import { applyFilters } from '../apply-filters';
import { chooseAvailability } from '../choose-availability';
import { getAvailabilityOptions } from '../components/dates/availability-options';
import { useAggregations } from '../search-flux';
import { Availability, findFilter, type FilterUid } from '../search-filters';

const getFilters = () => hub.flux.store('FiltersStore').getFilters();

const dayOf = (uid: FilterUid) => {
  const day = findFilter(getFilters().activeFilters, uid)?.value;
  // parseISO reads '2030-05-01' as midnight in local time, where new Date would take it as UTC and
  // could land on the day before.
  return day ? parseISO(String(day)) : undefined;
};

/** When the guest wants to go, on a phone. Every way out applies the choice. */
export default function DateFilterPage() {
  const { t } = useTranslation();
  const isOverPage = useIsOverPage();
  const { from, to, isChanged, pick, clear } = useDayRange({ from: dayOf('date.from'), to: dayOf('date.to') });
  const aggregations = useAggregations();

  const close = () => {
    // With nothing changed, going back is enough, but only if there is a page beneath; otherwise
    // the filters are applied even unchanged.
    if (!isChanged && isOverPage) return browserHistory.goBack();
    const selectedFrom = from ? toDateString(from) : null;
    hub.flux.actions.filters.setDates({ selectedFrom, selectedTo: to ? toDateString(to) : null });
    hub.flux.actions.experiencefilter.setDate({ date: selectedFrom });
    // The store is read inside the callback, after both actions above have been called, so that
    // the new dates are among the filters.
    setTimeout(() => applyFilters({ filtersToAdd: getFilters().activeFilters, replace: true }));
  };
  const choose = (availability: Availability, label: string) => () => {
    Analytics.track('Search page', 'Apply', label);
    applyFilters({ filtersToAdd: chooseAvailability(availability), replace: true });
  };
  return (
    <>
      <Title>{t('UserEnvironment.DatePicker.selectDate')}</Title>
      <DatePickerOverlay
        startDate={useNow()}
        selectedFrom={from}
        selectedTo={to}
        onSelectDay={pick}
        resetDates={clear}
        showAvailabilityOptions={getAvailabilityOptions(aggregations)}
        onClickNow={choose(Availability.NOW, 'Now')}
        onClickToday={choose(Availability.TODAY, 'Today')}
        onClickTomorrow={choose(Availability.TOMORROW, 'Tomorrow')}
        onClose={close}
      />
    </>
  );
}
