/*
 * Lists the available filters as links to their dialogs. It serves both the popover of the filter
 * bar and the phone, and differs only in how a link enters the history.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { INVOICES_PATH } from 'modules/finance/finance-paths';
import { trackInvoices } from 'modules/finance/use-track-invoices';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import styles from './InvoiceFilterMenu.module.css';

/**
 * The first part is the end of the dialog's address, the second the key of its text. `as const`
 * keeps both as literal types instead of plain strings.
 */
const ENTRIES = [
  ['period', 'HostInvoices.Filters.period'],
  ['doc-type', 'HostInvoices.Filters.documentType'],
] as const;

/** The filters that there are. On a phone the list is a dialog itself, whose place the chosen one takes. */
export function InvoiceFilterMenu({ onChoose }: { onChoose?: () => void }) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const choose = (dialog: string) => {
    trackInvoices('Open filter', dialog);
    // The popover passes its closing here. Where nothing has to be closed, it is left out.
    onChoose?.();
  };
  // On a phone the history goes from the invoices to this list, and the chosen filter replaces the
  // list. One step back from the filter then reaches the invoices and not the list again.
  return (
    <ul className={styles.InvoiceFilterMenu}>
      {ENTRIES.map(([dialog, text]) => (
        <li key={dialog}>
          <Link
            to={`${INVOICES_PATH}filters/${dialog}/`}
            state={OVER_ITS_PAGE}
            replace={isMobile}
            className={styles.Entry}
            onClick={() => choose(dialog)}
          >
            {t(text)}
            <ChevronIcon width={7} height={12} />
          </Link>
        </li>
      ))}
    </ul>
  );
}
