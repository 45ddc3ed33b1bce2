/*
 * Loads a host's next bookings and shows them in a carousel, together with the dialogs that the
 * cards link to. The list is read again when useComingBack calls for it and when BookingNews sees
 * the inbox's bookings change. Loaded then chooses between the skeleton, the cards and the note
 * for an empty list. That note depends on the host's status, since a host who is out of office
 * needs to reactivate first.
 */
import { useComingBack } from 'core/browser/use-coming-back';
import { Suspense, useEffect, useEffectEvent, useRef } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { getUpcomingBookings } from 'core/api/bookings';
import { HostStatusType } from 'core/constants/host-status';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Booking } from 'core/records/booking';
import { useNow } from 'core/time/use-now';
import { useInbox } from 'modules/conversations/use-inbox';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Loaded } from 'modules/page/components/Loaded';
import { PathDialog } from 'modules/page/components/PathDialog';
import { Link } from 'modules/ui/components/buttons/Link';
import { EmptyNote } from 'modules/ui/components/layout/EmptyNote';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { getTripTimes } from '../upcoming-booking';
import { useHostStatus } from '../use-host-status';
import { PaymentDetails } from './PaymentDetails';
import { ReactivateButton } from './ReactivateButton';
import { ReviewRequest } from './ReviewRequest';
import { UpcomingBookingCard } from './UpcomingBookingCard';
import styles from './UpcomingBookings.module.css';

const PAGE = '/host/home/';
/**
 * One page of four confirmed bookings; the rest are behind the link to the schedule.
 */
const FIRST = { page: 1, pageSize: 4, onlyConfirmed: true };
/**
 * Unwraps the answer, so that Loaded deals with the plain list and can tell when it is empty.
 */
const nextBookings = question(async () => (await getUpcomingBookings(FIRST)).data);

/** The next trips of a host, each with what the host may want to do about it. */
export function UpcomingBookings({ accountId }: { accountId: string }) {
  const load = useLoad(nextBookings());
  useComingBack(load.retry);
  // BookingNews draws nothing and has a Suspense of its own: should the inbox suspend, the heading
  // and the list stay on screen.
  return (
    <section>
      <Suspense>
        <BookingNews onNews={load.retry} />
      </Suspense>
      <SectionHeader bottomSpacing>Upcoming Bookings</SectionHeader>
      <Loaded from={load} skeleton={<Skeleton />} empty={<NoBookings />}>
        {(bookings) => <Bookings bookings={bookings} accountId={accountId} />}
      </Loaded>
    </section>
  );
}

/** The inbox hears of bookings that change elsewhere, and then reads its own list anew. */
function BookingNews({ onNews }: { onNews: () => void }) {
  const { data } = useInbox().upcomingBookings;
  // Starts at what the inbox holds on the first draw, so mounting alone does not cause a second
  // request. The comparison is by identity: a new object counts as news, and so does the first
  // data to arrive after undefined.
  const known = useRef(data);
  // Calls the latest onNews without making it a dependency, so the effect runs for new data and
  // not for a new function.
  const tell = useEffectEvent(onNews);
  useEffect(() => {
    if (known.current !== data) tell();
    known.current = data;
  }, [data]);
  return null;
}

const Skeleton = () => (
  <ul className={styles.Skeleton} aria-busy>
    {[0, 1, 2].map((card) => (
      <li key={card} />
    ))}
  </ul>
);

const reportAll = () => Analytics.track('Host homepage', 'Click', 'View all bookings');

function Bookings({ bookings, accountId }: { bookings: readonly Booking[]; accountId: string }) {
  // One now serves the scroll position and all the cards, so they agree on which trips are over.
  const now = useNow();
  const isMobile = useIsMobile();
  // On a wide screen the way to all bookings is a link under the carousel. Below that width it
  // becomes the last card, reached by swiping on.
  const hasRoom = !useIsMobile(1200);
  // The carousel starts at the first trip that is not over: if only the first of four has ended,
  // that is index 1. If all have ended, findIndex gives -1. The review dialogs hang on the guest
  // and not on the booking, so the Set drops repeats: guests a, b, a, c make three dialogs.
  // Without it two dialogs would share a key and an address. The payment dialogs go by booking id,
  // which needs no such step.
  return (
    <>
      <Carousel className={styles.Cards} scrollTo={bookings.findIndex((booking) => !getTripTimes(booking, now).isOver)}>
        {bookings.map((booking) => (
          <li key={booking.id}>
            <UpcomingBookingCard booking={booking} accountId={accountId} now={now} />
          </li>
        ))}
        {!hasRoom && (
          <li>
            <Link to="/schedule/" className={styles.AllCard} onClick={reportAll}>
              <span>
                View all your
                <br />
                bookings <ChevronIcon width={7} height={12} />
              </span>
            </Link>
          </li>
        )}
      </Carousel>
      {hasRoom && (
        <Link to="/schedule/" className={styles.AllLink}>
          View all bookings
        </Link>
      )}
      {[...new Set(bookings.map(({ guest_id }) => guest_id))].map((guest) => (
        <PathDialog
          key={guest}
          page={PAGE}
          path={`request-review/${guest}`}
          fullscreen={isMobile}
          className={styles.Dialog}
          aria-label="Request a review"
        >
          <ReviewRequest contactId={guest} onSent={() => browserHistory.goBack(PAGE)} />
        </PathDialog>
      ))}
      {bookings.map(({ id, payment }) => (
        <PathDialog key={id} page={PAGE} path={`explain-amount-${id}`} className={styles.Dialog} aria-label="Payment details">
          <PaymentDetails {...payment} />
        </PathDialog>
      ))}
    </>
  );
}

function NoBookings() {
  const { type } = useHostStatus();
  // Tips about availability would not help a host who cannot be booked, so the way back to active
  // comes first. While the status is unknown, the ordinary note is shown.
  if (type === HostStatusType.OUT_OF_OFFICE) return <OutOfOfficeNotice />;
  return (
    <EmptyNote>
      <p>No upcoming bookings yet.</p>
      <p>
        <Emoji label="Tip">👉</Emoji> Tip: update your <Link to="/host-agenda/">availability</Link> to get booked.
      </p>
    </EmptyNote>
  );
}

/**
 * After reactivation the host is sent on to the success page, as a new entry in the history.
 */
const OutOfOfficeNotice = () => (
  <EmptyNote>
    <p>You have changed your status to inactive and can therefore not receive any new bookings.</p>
    <p>
      <b>Want to continue hosting and receiving bookings? You can reactivate your profile easily below.</b>
    </p>
    <ReactivateButton onActive={() => browserHistory.push('/host/manage-status/success/')} />
  </EmptyNote>
);
