import { useRef, useState } from 'react';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { isApiError, isRefusal } from 'core/http/api-client';
import { withQueryValues } from 'core/http/address';
import { readableRefusal } from 'core/i18n/refusal-text';
import { browserHistory } from 'core/navigation/history';
import { useChange } from 'core/queries/use-change';
import type { Experience } from 'core/records/experience';
import type { ReservationRequest } from 'core/records/trip';
import { isLoggedIn } from 'core/streams/is-logged-in';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { bookingFlux } from './booking-flux';
import { getBookingDetails } from './booking-choice';
import { toExperienceClock } from './offered-times';
import { refreshTimes } from './use-availability';

/** What a guest has chosen, on the clock that they chose it by. */
interface Choice {
  hostId: string;
  date: DateString;
  time: TimeString;
  adults: number;
  children: number;
}

/** Reserves, and tells the statistics of a refusal. Asking twice for the same hour gives the same reservation. */
async function reserve(reservation: ReservationRequest) {
  try {
    const trip = await bookingFlux().actions.booking.makeBooking(reservation);
    return `/booking/${trip.id}/payment/`;
  } catch (failure) {
    console.error('Booking block error ', failure);
    const valueString = isApiError(failure) ? failure.responseText : String(failure);
    NewAnalytics.event({ type: 'error', subject: 'book button', value: failure as object, valueString });
    throw failure;
  }
}

/**
 * Makes the reservation and leads to its payment. A visitor logs in on the way; the choice goes along in the address. Further
 * presses do nothing until this one has failed.
 */
export function useBooking(experience: Experience, { onReserve }: { onReserve?: () => void } = {}) {
  const next = useRef<Parameters<typeof browserHistory.push>>(['/']);
  const [isLeaving, setIsLeaving] = useState(false);

  const { run, isRunning, error } = useChange<Choice>({
    async send({ hostId, date, time, ...group }) {
      const moment = toExperienceClock(experience, date, time);
      const details = getBookingDetails(experience, hostId, { ...group, ...moment });
      const reservation = {
        experienceId: experience.id,
        hostId,
        dateTime: `${moment.date}T${moment.time}`,
        numberOfPeople: details.nrOfPeople,
        numberOfChildren: details.nrOfChildren,
      };
      if (await isLoggedIn()) {
        onReserve?.();
        next.current = [
          await reserve(reservation).catch((failure: unknown) => {
            // Somebody else may have taken the time: the day is looked at again.
            if (isRefusal(failure)) refreshTimes(experience, date);
            throw readableRefusal(failure);
          }),
        ];
        return;
      }
      const { pathname: returnPath, search: returnQuery } = browserHistory.location;
      // Links to online bookings have the reservation's own names as well.
      const query = experience.experienceType === 'online' ? { ...details, ...reservation } : details;
      next.current = [withQueryValues('/booking/auth/', query), { returnPath, returnQuery }];
    },
    leadOn() {
      setIsLeaving(true);
      browserHistory.push(...next.current);
    },
  });

  return {
    isBooking: isRunning || isLeaving,
    error,
    book(choice: Choice) {
      if (!isLeaving) void run(choice);
    },
  };
}
