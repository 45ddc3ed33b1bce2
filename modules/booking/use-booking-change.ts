import { announce } from 'core/browser/announce';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import { useChange } from 'core/queries/use-change';
import { useInbox } from 'modules/conversations/use-inbox';

interface BookingChange {
  send: () => Promise<unknown>;
  /** Says what has become of the booking to those who can't see its new status. */
  outcome?: TextKey;
}

/**
 * Runs one change of a booking at a time. When it fails, the booking is read again before anything is said: the change may
 * have been made, and only its answer got lost. Then the record tells so, and there is nobody left to show the error.
 */
export function useBookingChange(id: string) {
  const { t } = useTranslation();
  const { fetchBooking } = useInbox().actions.bookings;
  const { run, ...state } = useChange<BookingChange>({
    async send({ send }) {
      try {
        await send();
      } catch (failure) {
        await fetchBooking({ id });
        throw failure;
      }
    },
    leadOn: ({ outcome }) => outcome && announce(t(outcome)),
  });
  return { ...state, run: (send: BookingChange['send'], outcome?: TextKey) => run({ send, outcome }) };
}
