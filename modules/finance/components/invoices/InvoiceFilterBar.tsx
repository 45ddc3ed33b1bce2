/*
 * Shows the filters in force above the invoices and leads to the dialogs that change them. The
 * period is always there, while the document type appears only when it narrows the list; otherwise
 * a button for adding a filter stands in its place. The filters come from the caller, and removing
 * one goes back to it through `dispatch`. The dialogs have addresses of their own, so they are
 * opened by links and not by a state kept here.
 */
import { useState, type Dispatch, type RefCallback } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { capitalized } from 'core/text/capitalized';
import { INVOICES_PATH } from 'modules/finance/finance-paths';
import { MONTHS, type InvoiceFilterAction, type InvoiceFilters, type InvoicePeriod } from 'modules/finance/invoice-filters';
import { trackInvoices } from 'modules/finance/use-track-invoices';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { Popover } from 'modules/ui/components/layers/Popover';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './InvoiceFilterBar.module.css';
import { InvoiceFilterMenu } from './InvoiceFilterMenu';

interface Props {
  filters: InvoiceFilters;
  dispatch: Dispatch<InvoiceFilterAction>;
}

/** "2027", "Q1 2027", "March 2027" */
function usePeriodText({ year, range }: InvoicePeriod) {
  const writeDate = useDateText();
  // The position is used as the month of a `Date`, which counts from 0: position 2 with "2027"
  // gives March 2027. Anything that is no month gives -1 and is left to the last line.
  const month = MONTHS.findIndex((name) => name === range);
  if (month >= 0) return capitalized(writeDate(new Date(Number(year), month), 'month'));
  // A whole year is written as the year alone, and "q1" becomes "Q1 2027".
  return range === 'all-quarters' ? year : `${range.toUpperCase()} ${year}`;
}

/** What takes the place of a removed filter goes on with its focus. A dialog that removes one keeps its own. */
const takeLostFocus = (button: HTMLElement | null) => {
  // When the focused element leaves the page, the browser falls back to the body. Any other active
  // element means that the focus was not lost and must not be moved.
  if (document.activeElement === document.body) takeFocus(button);
};

/** What is being looked for, and the ways to change it. */
export function InvoiceFilterBar({ filters: { period, docType }, dispatch }: Props) {
  const { t } = useTranslation();
  const periodText = usePeriodText(period);
  // Keeps the add button from taking the focus when the page has just opened, as the body is the
  // active element then, too.
  const [hasRemoved, setHasRemoved] = useState(false);
  const remove = () => {
    setHasRemoved(true);
    trackInvoices('Delete filter', 'Type');
    // "all" stands for no filter, so the next render swaps this filter for the add button. Both
    // updates come from one event and are rendered together, so that button mounts with its ref in
    // place.
    dispatch({ type: 'SET_DOC_TYPE_FILTER', value: 'all' });
  };
  // The period gets no `onRemove` and therefore no cross: it can be changed but not taken away.
  return (
    <div className={styles.InvoiceFilterBar}>
      <PageContainer className={styles.Row}>
        <h2 className={styles.Heading}>{t('HostInvoices.Filters.filters')}</h2>
        <InvoiceFilterButton
          name={t(`HostInvoices.Filters.${period.type === 'tripDate' ? 'tripDates' : 'confirmationDates'}`)}
          value={periodText}
          dialog="period"
        />
        {docType === 'all' ? (
          <AddInvoiceFilterButton ref={hasRemoved ? takeLostFocus : undefined} />
        ) : (
          <InvoiceFilterButton
            name={t('HostInvoices.Filters.type')}
            value={t(`HostInvoices.Filters.${docType === 'invoice' ? 'invoice' : 'creditNote'}`)}
            dialog="doc-type"
            onRemove={remove}
          />
        )}
      </PageContainer>
    </div>
  );
}

interface ButtonProps {
  name: string;
  value: string;
  /** The end of the address of the dialog in which it is changed. */
  dialog: 'period' | 'doc-type';
  /**
   * Without it the filter has no button for removing it.
   */
  onRemove?: () => void;
}

function InvoiceFilterButton({ name, value, dialog, onRemove }: ButtonProps) {
  const { t } = useTranslation();
  // The cross stands beside the link, not in it, so pressing it does not open the dialog. Its
  // label names the filter because the icon has no text.
  return (
    <span className={styles.Filter}>
      <Link
        to={`${INVOICES_PATH}filters/${dialog}/`}
        state={OVER_ITS_PAGE}
        className={styles.Change}
        onClick={() => trackInvoices('Open filter', dialog)}
      >
        <strong>{withColon(name)}</strong> {value}
      </Link>
      {onRemove && (
        <button
          type="button"
          className={styles.Remove}
          aria-label={t('HostInvoices.Filters.remove', { name })}
          onClick={onRemove}
        >
          <CrossIcon width={8} height={8} />
        </button>
      )}
    </span>
  );
}

function AddInvoiceFilterButton({ ref }: { ref?: RefCallback<HTMLElement> }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const [isOpen, setIsOpen] = useState(false);
  const text = `+ ${t('HostInvoices.Filters.add')}`;
  // On a phone the menu is a page address of its own, elsewhere a popover. The hooks stand above
  // this return because they must run in the same order when the width changes.
  if (isMobile) {
    return (
      <Link ref={ref} to={`${INVOICES_PATH}add-filter/`} state={OVER_ITS_PAGE} className={styles.Add}>
        {text}
      </Link>
    );
  }
  // Used by the popover itself and by the menu, which calls it once an entry is chosen.
  const close = () => setIsOpen(false);
  return (
    <span className={styles.Place}>
      <button ref={ref} type="button" className={styles.Add} aria-expanded={isOpen} onClick={() => setIsOpen(!isOpen)}>
        {text}
      </button>
      <Popover show={isOpen} name="add-filters" noBackdrop className={styles.Popover} onClose={close}>
        <InvoiceFilterMenu onChoose={close} />
      </Popover>
    </span>
  );
}
