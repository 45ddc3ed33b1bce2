/*
 * Offers the three choices of document type inside the frame that all filters share. A choice is
 * dispatched at once and comes back as `docType`, which marks the chosen option. The buttons below
 * only undo or confirm it.
 */
import { useState, type Dispatch } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { DocumentType, InvoiceFilterAction } from 'modules/finance/invoice-filters';
import { trackInvoices } from 'modules/finance/use-track-invoices';
import { FilterBlock, RadioOptions } from './FilterOptions';
import { InvoiceFilterChoice } from './InvoiceFilterDialog';

interface Props {
  docType: DocumentType;
  dispatch: Dispatch<InvoiceFilterAction>;
}

/** Invoices, credit notes or both. */
export function DocTypeFilter({ docType, dispatch }: Props) {
  const { t } = useTranslation();
  // State takes its initial value once, so this stays the type from when the filter was opened.
  // Opened with "all", then set to "invoice" and "credit-note", a reset leads back to "all".
  const [before] = useState(docType);
  const choose = (next: DocumentType) => {
    dispatch({ type: 'SET_DOC_TYPE_FILTER', value: next });
    trackInvoices('Select document type filter', next);
  };
  const reset = () => {
    dispatch({ type: 'SET_DOC_TYPE_FILTER', value: before });
    trackInvoices('Reset document type filter', 'Reset');
  };
  // Applying dispatches nothing, since the last choice is in force already. It is only tracked.
  return (
    <InvoiceFilterChoice onReset={reset} onApply={() => trackInvoices('Apply document type filter', docType)}>
      <FilterBlock title={t('HostInvoices.Filters.selectDocumentType')}>
        <RadioOptions
          value={docType}
          onChoose={choose}
          options={[
            { value: 'all', text: t('HostInvoices.Filters.allDocuments') },
            { value: 'invoice', text: t('HostInvoices.Filters.invoices') },
            { value: 'credit-note', text: t('HostInvoices.Filters.creditNotes') },
          ]}
        />
      </FilterBlock>
    </InvoiceFilterChoice>
  );
}
