/*
 * Shows a host's invoices and holds the one filter state that the whole page shares. It starts
 * from the query in the address, changes through the `dispatch` given to the filter bar and to the
 * period and document type filters, and flows back down to them and to the results. The dialogs
 * are always part of the page and are told apart by their `path`; the one with the menu takes
 * neither filters nor `dispatch`.
 */
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { useLoggedReducer } from 'core/store/use-logged-reducer';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { Page } from 'modules/page/components/Page';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { DocTypeFilter } from '../components/invoices/DocTypeFilter';
import { FilterBlock } from '../components/invoices/FilterOptions';
import { InvoiceFilterBar } from '../components/invoices/InvoiceFilterBar';
import { InvoiceFilterDialog } from '../components/invoices/InvoiceFilterDialog';
import { InvoiceFilterMenu } from '../components/invoices/InvoiceFilterMenu';
import { InvoiceResults } from '../components/invoices/InvoiceResults';
import { PeriodFilter } from '../components/invoices/PeriodFilter';
import { invoiceFiltersReducer, readInvoiceFilters, type InvoiceFilterAction } from '../invoice-filters';
import { useTrackInvoices } from '../use-track-invoices';
import styles from './InvoicesPage.module.css';

/**
 * A string stays bare, where JSON.stringify would put quotes around it; an object becomes JSON, so
 * that its fields can be read.
 */
const detailOf = ({ value }: InvoiceFilterAction) => (typeof value === 'string' ? value : JSON.stringify(value));

/** What a host has got in writing about bookings and money. Its filters open over it, with addresses of their own. */
export default function InvoicesPage() {
  const { t } = useTranslation();
  const { search } = useLocation();
  // The query is handed over as a function that reads it, not as filters already read, which
  // leaves the moment of reading to the hook.
  const [filters, dispatch] = useLoggedReducer(invoiceFiltersReducer, () => readInvoiceFilters(search), detailOf);
  const trackAccount = useTrackInvoices();
  // The empty dependency list ties the report to mounting, and the effect event lets it use the
  // current `trackAccount` without listing it. An account id that arrives later doesn't send a
  // second report.
  const reportView = useEffectEvent(() => trackAccount('Loaded'));
  useEffect(() => reportView(), []);
  const title = t('HostInvoices.Results.title');
  return (
    <Page title={title} column="none">
      <AppTopBar above="/host/finance/" />
      <InvoiceFilterBar filters={filters} dispatch={dispatch} />
      <PageContainer className={styles.Results}>
        <h1>{title}</h1>
        <InvoiceResults filters={filters} />
      </PageContainer>
      <InvoiceFilterDialog path="add-filter" title={t('HostInvoices.Filters.add')}>
        <ModalBody>
          <FilterBlock title={t('HostInvoices.Filters.selectFilter')}>
            <InvoiceFilterMenu />
          </FilterBlock>
        </ModalBody>
      </InvoiceFilterDialog>
      <InvoiceFilterDialog path="filters/period" title={t('HostInvoices.Filters.period')}>
        <PeriodFilter period={filters.period} dispatch={dispatch} />
      </InvoiceFilterDialog>
      <InvoiceFilterDialog path="filters/doc-type" title={t('HostInvoices.Filters.documentType')}>
        <DocTypeFilter docType={filters.docType} dispatch={dispatch} />
      </InvoiceFilterDialog>
    </Page>
  );
}
