import { lightFormat } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { ReadableError } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { isUnavailable } from 'core/http/is-unavailable';
import type { Booking } from 'core/records/booking';
import { useAccount } from 'modules/auth/use-account';
import { useInbox } from 'modules/conversations/use-inbox';
import { getGroupText } from 'modules/search/people-text';
import { getBookingStart } from './booking-start';
import { statusLabel } from './components/BookingStatus';
import { getRefundDeadline } from './refund';

/**
 * Looks at a booking right before somebody changes it: the other one may have changed it, too, and the page not have heard of
 * that. Rejects with what is new, which the page shows by then: nobody agrees to what they haven't seen.
 */
export function useBookingCheck(seen: Booking) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { account } = useAccount();
  const { readBooking } = useInbox().actions.bookings;
  const isGuest = account?.id === seen.guest_id;

  const writeTime = (time: Date) => `${writeDate(time, 'day with year')}, ${lightFormat(time, 'HH:mm')}`;
  /** What somebody agrees to, in words where it has become something else. */
  function getNews(now: Booking) {
    const differs = (...names: (keyof Booking)[]) => names.some((name) => now[name] !== seen[name]);
    const status = statusLabel(now);
    const deadline = getRefundDeadline(now);
    const children = now.number_of_children;
    return [
      differs('status') && status && t(status),
      differs('trip_date') && writeTime(getBookingStart(now)),
      differs('number_of_adults', 'number_of_children') && getGroupText(now.number_of_adults, children),
      differs('host_id') && t('Inbox.Bookings.with', { name: now.host.firstName }),
      isGuest &&
        deadline &&
        differs('latestRefundableCancellationDate', 'latestRefundableDate') &&
        t('CheckoutPage.PaymentSection.freeCancellationsBefore', { date: writeTime(deadline) }),
    ].filter((text) => !!text);
  }

  return async () => {
    const news = await readBooking({ id: seen.id }).then(getNews, (failure: unknown) => {
      // A host no longer sees a booking that goes on with another one.
      if (isGuest || !isUnavailable(failure)) throw failure;
      return [t('Common.BookingStatus.transferred')];
    });
    if (news.length > 0) throw new ReadableError(t('ManageBooking.Page.changed', { details: news.join(' • ') }));
  };
}
