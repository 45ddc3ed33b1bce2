/*
 * Lets the user choose a year, a quarter or month within it, and which kind of date counts. Values
 * on show come from `period` and choices go out through `dispatch`, so the parent holds the state;
 * only the period to return to on a reset is kept here. Quarters and months write to the same
 * `range`, so picking a month takes the place of a picked quarter.
 */
import { useState, type Dispatch } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { capitalized } from 'core/text/capitalized';
import { useAccount } from 'modules/auth/use-account';
import {
  hasBegun,
  MONTHS,
  QUARTERS,
  yearsSince,
  type InvoiceFilterAction,
  type InvoicePeriod,
  type InvoiceRange,
} from 'modules/finance/invoice-filters';
import { trackInvoices } from 'modules/finance/use-track-invoices';
import { ButtonOptions, FilterBlock, RadioOptions, type FilterOption } from './FilterOptions';
import { InvoiceFilterChoice } from './InvoiceFilterDialog';

interface Props {
  period: InvoicePeriod;
  dispatch: Dispatch<InvoiceFilterAction>;
}

/** A year or a part of it, and which date of a document has to lie in it. */
export function PeriodFilter({ period, dispatch }: Props) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { account } = useAccount();
  // `useState` keeps the value of the first render and ignores later ones, so this stays the
  // period as it was on mounting, however often `period` changes.
  const [before] = useState(period);
  const { year, range, type } = period;

  const chooseType = (value: InvoicePeriod['type']) => {
    // The reducer also sets the range back to the whole year here, as it does for another year.
    dispatch({ type: 'SET_PERIOD_TYPE', value });
    trackInvoices('Select period filter', value);
  };
  const chooseRange = (value: InvoiceRange) => {
    dispatch({ type: 'SET_DATE_RANGE', value });
    trackInvoices('Select period filter', value);
  };
  const reset = () => {
    // The whole period goes back in one action. Sending the year by itself would lose the range,
    // because `SET_YEAR` sets it to `all-quarters`.
    dispatch({ type: 'SET_PERIOD_FILTER', value: before });
    trackInvoices('Reset period filter', 'Reset');
  };
  // Depends on the year on show: in May 2024 `june` is disabled for 2024 but can be chosen for
  // 2023.
  const option = (value: InvoiceRange, text: string): FilterOption<InvoiceRange> => ({
    value,
    text,
    isDisabled: !hasBegun(value, year),
  });
  return (
    <InvoiceFilterChoice onReset={reset} onApply={() => trackInvoices('Apply period filter', `${type} - ${range} - ${year}`)}>
      <FilterBlock title={t('HostInvoices.Filters.filterBy')}>
        <RadioOptions
          value={type}
          onChoose={chooseType}
          options={[
            { value: 'tripDate', text: t('HostInvoices.Table.tripDate') },
            { value: 'confirmationDate', text: t('HostInvoices.Table.confirmationDate') },
          ]}
        />
      </FilterBlock>
      <FilterBlock title={t('HostInvoices.Filters.year')}>
        <ButtonOptions
          columns={4}
          value={year}
          onChoose={(value) => dispatch({ type: 'SET_YEAR', value })}
          options={yearsSince(account?.created_at).map((one) => ({ value: one, text: one }))}
        />
      </FilterBlock>
      <FilterBlock title={t('HostInvoices.Filters.quarter')}>
        <ButtonOptions
          columns={5}
          value={range}
          onChoose={chooseRange}
          options={[
            option('all-quarters', t('HostInvoices.Filters.allQuarters')),
            ...QUARTERS.map((quarter) => option(quarter, quarter.toUpperCase())),
          ]}
        />
      </FilterBlock>
      <FilterBlock title={t('HostInvoices.Filters.months')}>
        <ButtonOptions
          columns={3}
          value={range}
          onChoose={chooseRange}
          options={MONTHS.map((month, at) => option(month, capitalized(writeDate(new Date(2000, at), 'month alone'))))}
        />
      </FilterBlock>
    </InvoiceFilterChoice>
  );
}
