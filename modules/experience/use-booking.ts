import { useRef, useState } from 'react';
import { NewAnalytics } from 'core/analytics/new-analytics';
import { isApiError } from 'core/http/api-client';
import { withQueryValues } from 'core/http/address';
import { hub } from 'core/hub';
import { browserHistory } from 'core/navigation/history';
import type { Experience } from 'core/records/experience';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { isLoggedIn } from 'core/streams/is-logged-in';
import { bookingFlux } from './booking-flux';
import { getBookingDetails } from './booking-choice';
import { toExperienceClock } from './offered-times';

/** What a guest has chosen, on the clock that they chose it by. */
interface Choice {
  hostId: string;
  date: DateString;
  time: TimeString;
  adults: number;
  children: number;
}

/**
 * Makes the reservation and leads to its payment. A visitor logs in on the way; the choice goes along in the address. Further
 * presses do nothing until this one has failed.
 */
export function useBooking(experience: Experience) {
  const [status, setStatus] = useState<'ready' | 'booking' | 'failed'>('ready');
  const isBooking = useRef(false);

  async function reserve({ hostId, date, time, ...group }: Choice) {
    const moment = toExperienceClock(experience, date, time);
    const details = getBookingDetails(experience, hostId, { ...group, ...moment });
    const reservation = {
      experienceId: experience.id,
      hostId,
      dateTime: `${moment.date}T${moment.time}`,
      numberOfPeople: details.nrOfPeople,
      numberOfChildren: details.nrOfChildren,
    };
    if (!(await isLoggedIn())) {
      const { pathname: returnPath, search: returnQuery } = browserHistory.location;
      // Links to online bookings have the reservation's own names as well.
      const query = experience.experienceType === 'online' ? { ...details, ...reservation } : details;
      browserHistory.push(withQueryValues('/booking/auth/', query), { returnPath, returnQuery });
      return;
    }
    try {
      const trip = await bookingFlux().actions.booking.makeBooking(reservation);
      browserHistory.push(`/booking/${trip.id}/payment/`);
    } catch (failure) {
      console.error('Booking block error ', failure);
      const valueString = isApiError(failure) ? failure.responseText : String(failure);
      NewAnalytics.event({ type: 'error', subject: 'book button', value: failure as object, valueString });
      // Somebody else may have taken the time: the day is looked at again.
      void hub.flux.actions.experiences.fetchAvailableTimes(experience.id, moment.date);
      setStatus('failed');
      isBooking.current = false;
    }
  }

  return {
    isBooking: status === 'booking',
    hasFailed: status === 'failed',
    book(choice: Choice) {
      if (isBooking.current) return;
      isBooking.current = true;
      setStatus('booking');
      void reserve(choice);
    },
  };
}
