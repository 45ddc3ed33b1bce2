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
  const tellChanged = (details: string) => t('ManageBooking.Page.changed', { details });
  /** What to tell somebody who agrees to something, where it isn't what they have seen. */
  function getNews(now: Booking) {
    const differs = (...names: (keyof Booking)[]) => names.some((name) => now[name] !== seen[name]);
    const status = statusLabel(now);
    const children = now.number_of_children;
    const [known, deadline] = [getRefundDeadline(seen), getRefundDeadline(now)];
    const isNew = isGuest && !!deadline && deadline.getTime() !== known?.getTime();
    const refund = isNew && t('CheckoutPage.PaymentSection.freeCancellationsBefore', { date: writeTime(deadline) });
    const changes = [
      differs('status') && status && t(status),
      differs('trip_date') && writeTime(getBookingStart(now)),
      differs('number_of_adults', 'number_of_children') && getGroupText(now.number_of_adults, children),
      differs('host_id') && t('Inbox.Bookings.with', { name: now.host.firstName }),
      known && refund,
    ].filter((text) => !!text);
    // Lists may leave the deadline out: then it is new to the guest, but hasn't changed.
    return changes.length > 0 ? tellChanged(changes.join(' • ')) : refund;
  }

  return async () => {
    const news = await readBooking({ id: seen.id }).then(getNews, (failure: unknown) => {
      // A host no longer sees a booking that goes on with another one.
      if (isGuest || !isUnavailable(failure)) throw failure;
      return tellChanged(t('Common.BookingStatus.transferred'));
    });
    if (news) throw new ReadableError(news);
  };
}
