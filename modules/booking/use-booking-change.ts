import { useEffect, useEffectEvent } from 'react';
import { announce } from 'core/browser/announce';
import { isUnavailable } from 'core/http/is-unavailable';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import { useChange } from 'core/queries/use-change';
import type { Booking } from 'core/records/booking';
import { useInbox } from 'modules/conversations/use-inbox';
import { useBookingCheck } from './use-booking-check';

interface Change {
  send: () => Promise<unknown>;
  /**
   * Whether a booking looks as if it had been made: its answer may get lost, or say no to what is done already. Nothing: the
   * account no longer sees the booking.
   */
  isMade: (now: Booking | undefined) => boolean;
  /** Says what has become of the booking to those who can't see its new status. */
  outcome?: TextKey;
  leadOn?: () => void;
}

export type BookingChange = ReturnType<typeof useBookingChange>;

/** Changes a booking as it stands on the page, one press at a time. Where it has become another one meanwhile, nothing is sent. */
export function useBookingChange(seen: Booking) {
  const { t } = useTranslation();
  const { readBooking } = useInbox().actions.bookings;
  const check = useBookingCheck(seen);
  const change = useChange<Change>({
    async send({ send }) {
      await check();
      await send();
    },
    async hasArrived({ isMade }) {
      try {
        return isMade(await readBooking({ id: seen.id }));
      } catch (failure) {
        if (isUnavailable(failure)) return isMade(undefined);
        throw failure;
      }
    },
    leadOn({ outcome, leadOn }) {
      if (outcome) announce(t(outcome));
      leadOn?.();
    },
  });
  // The backend may have gone on with what seemed to fail: then the booking says so, and no error beside it.
  const forget = useEffectEvent(change.reset);
  useEffect(() => forget(), [seen.status]);
  return change;
}
