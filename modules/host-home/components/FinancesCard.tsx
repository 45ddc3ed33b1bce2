/*
 * Lists the host's invoices and credit notes of the current month, each in a table of its own,
 * above a link to the full overview. The card watches its own place on the page: once it comes
 * near the viewport, isSeen turns true, which sends the view event and lets both MonthDocuments
 * start loading. Each of those works out the month, asks for one type and passes the outcome to
 * Loaded.
 */
import { endOfMonth, startOfMonth } from 'date-fns';
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { getInvoices } from 'core/api/finance';
import { useInView } from 'core/browser/use-in-view';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { InvoiceType } from 'core/records/invoice';
import { toDateString, type DateString } from 'core/time/days';
import { useNow } from 'core/time/use-now';
import { useAccount } from 'modules/auth/use-account';
import { InvoiceTable } from 'modules/finance/components/invoices/InvoiceTable';
import { Loaded } from 'modules/page/components/Loaded';
import { Box } from './Box';
import { BoxLink } from './BoxLink';
import styles from './HomeCards.module.css';

const SHOWN = 3;
const AN_HOUR = 60 * 60 * 1000;

/**
 * Invoices are picked by confirmation date, credit notes by trip date. The date column that
 * MonthDocuments asks of the table follows the same split, so change both together.
 */
const documents = question((type: InvoiceType, from: DateString, to: DateString) =>
  getInvoices({ page: 1, pageSize: 60, type, dateType: type === 'invoice' ? 'confirmationDate' : 'tripDate', from, to }),
);

/** What a host got in writing this month. It is asked for once the card is near. */
export function FinancesCard() {
  const { realAccountId = '' } = useAccount();
  // With triggerOnce, isSeen stays true after the first sighting, so scrolling away and back does
  // not send a second view.
  const [watch, isSeen] = useInView({ rootMargin: '100px', triggerOnce: true });
  const report = (action: string) => Analytics.track('Finances card', action, realAccountId.replaceAll('-', ''));
  useEffect(() => {
    if (isSeen) report('View');
    // oxlint-disable-next-line react/exhaustive-deps -- seen once
  }, [isSeen]);
  return (
    <div ref={watch}>
      <Box title="Invoices and credit notes">
        <MonthDocuments isSeen={isSeen} type="invoice" name="Invoices" />
        <MonthDocuments isSeen={isSeen} type="credit-note" name="Credit notes" />
        <BoxLink to="/host/finance/invoices/" onClick={() => report('Click overview button')}>
          Go to overview
        </BoxLink>
      </Box>
    </div>
  );
}

interface MonthDocumentsProps {
  isSeen: boolean;
  type: InvoiceType;
  name: string;
}

/** The latest few, the last one first. */
function MonthDocuments({ isSeen, type, name }: MonthDocumentsProps) {
  const isInvoice = type === 'invoice';
  const now = useNow();
  // On 14 April the range runs from the 1st to the 30th.
  const [from, to] = [startOfMonth(now), endOfMonth(now)].map(toDateString) as [DateString, DateString];
  const load = useLoad(documents(type, from, to), { enabled: isSeen, staleTime: AN_HOUR });
  const nothing = (
    <div className={styles.Nothing}>
      <h4>No {name.toLowerCase()} found</h4>
      <p>You do not have {name.toLowerCase()} for this month.</p>
    </div>
  );
  // The slice takes the end of the list and then turns it round: of five items a to e, the rows
  // are e, d, c. toReversed makes a copy, so the loaded list keeps its order.
  return (
    <section className={styles.Documents}>
      <h3>{name} for this month</h3>
      <Loaded from={load} empty={nothing}>
        {(items) => (
          <InvoiceTable noBookingNr confDateOnly={isInvoice} tripDateOnly={!isInvoice} items={items.slice(-SHOWN).toReversed()} />
        )}
      </Loaded>
    </section>
  );
}
