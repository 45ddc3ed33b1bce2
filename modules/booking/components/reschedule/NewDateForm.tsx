/*
 * Lets a guest move a booking: a chosen day loads its start times, a chosen time enables the
 * button, and the button sends both as one local date and time. If the host asked for the move,
 * the guest can also answer that no time suits, which deletes the request and fetches the booking
 * again. Moving and refusing are separate changes. While one runs, the button of the other is
 * disabled, and a single line shows the error of either.
 */
import { addHours, parseISO, startOfDay } from 'date-fns';
import { useEffect, useMemo, useRef, useState } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { Analytics } from 'core/analytics/analytics';
import { getRescheduleDays, getRescheduleTimes } from 'core/api/bookings';
import { deleteUserRequest } from 'core/api/messages';
import { rescheduleTrip } from 'core/api/trips';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import type { Booking } from 'core/records/booking';
import type { LocalDateTime } from 'core/records/trip';
import { toDateString } from 'core/time/days';
import { useInbox } from 'modules/conversations/use-inbox';
import { Loaded } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { DatePickerCarousel } from 'modules/ui/components/dates/DatePickerCarousel';
import { useTimeStop } from 'modules/ui/components/dates/use-time-stop';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { useBookingChange } from 'modules/booking/use-booking-change';
import { ConfirmButton } from '../manage/ConfirmButton';
import styles from './Reschedule.module.css';

/** Hosts need to know about a new date this many hours before its day begins. */
const NOTICE = 72;
/**
 * parseISO reads a bare day as its local midnight, so the notice is counted to the start of the
 * day. On 1 May at 10:00 the limit is 4 May at 10:00: 4 May began before that and drops out, and 5
 * May is the first day that passes.
 */
const isFarEnough = (day: string) => parseISO(day) > addHours(new Date(), NOTICE);

interface Props {
  booking: Booking;
  /** The host's request for another date. Who finds none can say so, and gets another host or the money back. */
  userRequest?: string;
}

const rescheduleDays = question(getRescheduleDays);
const rescheduleTimes = question(getRescheduleTimes);

/** Moves a booking to another free day and time of its host. */
export function NewDateForm({ booking, userRequest }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const { fetchBooking } = useInbox().actions.bookings;
  const { id } = booking;
  // Cut from the text and not read from a Date, so no time zone can shift them: 2024-05-03T14:30
  // gives 2024-05-03 and 14:30.
  const [bookedDay, bookedTime] = [booking.trip_date.slice(0, 10), booking.trip_date.slice(11, 16)];
  const [date, setDate] = useState(() => startOfDay(parseISO(booking.trip_date)));
  const [time, setTime] = useState<string>();
  const day = toDateString(date);
  const days = useLoad(rescheduleDays(id));
  // Undefined until the days have loaded, and availableDays with it. The booked day is then put in
  // front without the test for notice.
  const free = days.data?.availability;
  // On the day that is booked, where the calendar opens, only the hour changes: the host decides whether that is still possible.
  const availableDays = useMemo(() => free && [bookedDay, ...free.filter(isFarEnough)], [free, bookedDay]);
  // The day is part of the question, so another day asks for its own times.
  const times = useLoad(rescheduleTimes(id, day));
  // Cut to hours and minutes, 14:30:00 becoming 14:30, to compare with bookedTime. The booked time
  // is left out on the booked day alone, where choosing it would change nothing; on other days
  // 14:30 stays on offer.
  const startTimes = (times.data ?? [])
    .map((text) => text.slice(0, 5))
    .filter((text) => day !== bookedDay || text !== bookedTime);
  const asStop = useTimeStop(startTimes, time);
  // Holds a real time only once one is chosen. Until then the submit button is disabled, so move
  // can't send it.
  const start: LocalDateTime = `${day}T${time}`;
  const moving = useBookingChange(booking);
  const refusing = useBookingChange(booking);

  const submit = useRef<HTMLButtonElement>(null);
  // Brings the submit button into view once a time is chosen. With 'nearest' the page stays put if
  // the button is already visible, and clearing the time doesn't scroll.
  useEffect(() => {
    if (time) submit.current?.scrollIntoView({ behavior: smoothly(), block: 'nearest' });
  }, [time]);

  // A time belongs to its day. Without the reset, a time picked for the previous day could be sent
  // with a new day that doesn't offer it.
  const chooseDay = (chosen: Date) => {
    setTime(undefined);
    setDate(chosen);
  };
  async function move() {
    Analytics.track('Booking environment', 'Guest reschedule booking', id);
    const isMoved = await moving.run({
      send: () => rescheduleTrip({ id, date: start }),
      // Compares the whole text, so start has to be written just as trip_date is, with a T and no
      // seconds: 2024-05-03T14:30.
      isMade: (now) => now?.trip_date === start,
      // Replaces the form in the history and hands the new day and time to the success page as
      // state.
      leadOn: () => browserHistory.replace(`/reschedule/${id}/success/`, { date: day, time }),
    });
    if (!isMoved) times.retry(); // somebody else may have taken the time
  }
  const refuse = (requestId: string) => {
    Analytics.track('Booking environment', 'Guest reschedule reject', requestId);
    // The page around this one sees what has become of the booking, and leads there.
    void refusing.run({
      async send() {
        // The request has to be deleted before the booking is fetched, or the fetched booking
        // couldn't show what followed from it. If the deletion fails, nothing is fetched.
        await deleteUserRequest({ requestId });
        await fetchBooking({ id });
      },
      // Either result of a refusal counts: another host, or a cancelled booking. One that is no
      // longer there counts as well.
      isMade: (now) => now?.host_id !== booking.host_id || now.status.startsWith('CANCELLED'),
    });
  };

  // The times pass through Loaded as the filtered list, but only once they have loaded, so a day
  // that is still loading isn't taken for an empty one. With no times left, the booked day shows
  // nothing and another day shows a text naming the host.
  return (
    <Loaded from={days}>
      {() => (
        <>
          <DatePickerCarousel
            startDate={date}
            availableDays={availableDays}
            slidesToShow={isMobile ? 1 : 2}
            onSelectDate={chooseDay}
          />
          <div className={styles.Times}>
            <Loaded
              from={{ ...times, data: times.data && startTimes }}
              empty={day === bookedDay ? null : t('ExperiencePage.LocalNotAvailable.title', { hostName: booking.host.firstName })}
            >
              {(texts) =>
                texts.map((text) => (
                  <button
                    key={text}
                    {...asStop(text)}
                    type="button"
                    className={styles.Time}
                    aria-pressed={text === time}
                    onClick={() => setTime(text)}
                  >
                    {text}
                  </button>
                ))
              }
            </Loaded>
          </div>
          {userRequest && <p className={styles.Explain}>{t('UserEnvironment.RescheduleModal.explain')}</p>}
          <div className={styles.Error}>
            <ValidationError error={moving.error ?? refusing.error} />
          </div>
          <div className={styles.Buttons}>
            <Button
              gradient
              ref={submit}
              data-test-id="RescheduleBookingSubmit"
              disabled={!time || refusing.isRunning}
              isLoading={moving.isRunning}
              onClick={() => void move()}
            >
              {t('UserEnvironment.RescheduleModal.reschedule')}
            </Button>
            {userRequest && (
              <ConfirmButton
                confirmLabel={t('UserEnvironment.RescheduleModal.noTimesConfirm')}
                disabled={moving.isRunning}
                isLoading={refusing.isRunning}
                onConfirm={() => refuse(userRequest)}
              >
                {t('UserEnvironment.RescheduleModal.noTimes')}
              </ConfirmButton>
            )}
          </div>
        </>
      )}
    </Loaded>
  );
}
