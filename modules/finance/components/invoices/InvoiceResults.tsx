/*
 * Loads the invoices that fit the filters and shows them in one table that grows with each further
 * page. The filters make up the question, and the pages loaded so far are joined on every render.
 * Whether more may follow decides on the heading and on what stands below the table.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { questionInPages, useLoadPages } from 'core/queries/use-load-pages';
import { fetchInvoices, mayHaveMore, type InvoiceFilters } from 'modules/finance/invoice-filters';
import { trackInvoices } from 'modules/finance/use-track-invoices';
import { Loaded } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { EmptyNote } from 'modules/ui/components/layout/EmptyNote';
import styles from './InvoiceResults.module.css';
import { InvoiceTable } from './InvoiceTable';

/**
 * Made once for the module and not on each render. The filters are passed to it below.
 */
const invoices = questionInPages(fetchInvoices);

/** What fits the filters, page by page. */
export function InvoiceResults({ filters }: { filters: InvoiceFilters }) {
  const { t } = useTranslation();
  const load = useLoadPages(invoices(filters), { fresh: true });
  return (
    <Loaded from={load}>
      {(pages) => {
        // The pages are lists of items. Two pages of 20 and 5 become one list of 25.
        const items = pages.flat();
        const hasMore = mayHaveMore(pages);
        // Counts only what is loaded, so it is shown as the total only when no more is expected.
        const total = t('HostInvoices.Results.total', { count: items.length });
        const loadMore = () => {
          // Tracked before loading, while `pages` still holds the old count: with two pages
          // loaded, it reports "new page - 3".
          trackInvoices('Click load more', `new page - ${pages.length + 1}`);
          load.loadMore();
        };
        // With no items there is only the note, without a table or an end.
        return (
          <>
            <h2 className={styles.Count}>{hasMore ? t('HostInvoices.Results.more', { count: items.length }) : total}</h2>
            {items.length > 0 ? <InvoiceTable items={items} /> : <EmptyNote>{t('HostInvoices.Results.nothing')}</EmptyNote>}
            {items.length > 0 && (
              <div className={styles.End}>
                {hasMore ? (
                  <Button invertedBorder isLoading={load.isLoadingMore} onClick={loadMore}>
                    {t('HostInvoices.Results.loadMore')}
                  </Button>
                ) : (
                  <>
                    <strong>{total}</strong>
                    <p>{t('HostInvoices.Results.allLoaded')}</p>
                  </>
                )}
              </div>
            )}
          </>
        );
      }}
    </Loaded>
  );
}
