/*
 * Writes the date, the time, the size of the group and the reference of a booking, and below them
 * what is and isn't included. One start date is worked out at the top and feeds the calendar line,
 * the hands of the clock icon, the time text and the timezone note, so they can't disagree. The
 * times are formatted on the clock of the device.
 */
import { format } from 'date-fns';
import type { ReactNode } from 'react';
import { useDateText } from 'core/i18n/date-text';
import { formatDuration } from 'core/i18n/duration-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { getBookingStart, isOnReadersClock } from 'modules/booking/booking-start';
import { addTripDuration } from 'modules/booking/trip-end';
import { shortIdOf } from 'modules/booking/trip-values';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { CrossIcon } from 'modules/icons/components/CrossIcon';
import { InfoIcon } from 'modules/icons/components/InfoIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { getGroupText } from 'modules/search/people-text';
import styles from './Details.module.css';
import { DetailsBlock } from './DetailsBlock';

/**
 * In hours. A trip of exactly 24 hours still gets an end, a longer one doesn't.
 */
const A_DAY = 24;

/** When a booking is, for how many, and what is part of it. */
export function BookingFacts({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  const start = getBookingStart(booking);
  // Where the number of adults is 0 or missing, it is worked out from the total: 5 guests with 2
  // children make 3 adults. The subtraction comes before the ||, so a known number of adults is
  // used as it is.
  const { number_of_adults, number_of_guest, number_of_children: children } = booking;
  // The timezone note writes the offset of the start date itself, in the form +02:00, so it
  // follows summer time on the day of the trip and not today's.
  return (
    <DetailsBlock title={t('BookingDetails.Facts.title')}>
      <ul className={styles.Facts}>
        <li>
          <CalendarIcon />
          {writeDate(start, 'in full')}
        </li>
        <li>
          <ClockIcon fill="currentColor" hour={start.getHours()} minutes={start.getMinutes()} />
          <TimeText booking={booking} start={start} />
        </li>
        <li>
          <ProfileIcon />
          {getGroupText(number_of_adults || number_of_guest - children, children)}
        </li>
        <li title={t('BookingDetails.Facts.reference')}>
          <InfoIcon />
          {shortIdOf(booking.id)}
        </li>
      </ul>
      {isOnReadersClock(booking) && (
        <p className={styles.Timezone}>{t('BookingDetails.Facts.timezone', { offset: format(start, 'xxx') })}</p>
      )}
      <div className={styles.Lists}>
        <PartsList
          title={t('BookingDetails.Facts.including')}
          parts={booking.included}
          mark={<CheckmarkIcon width={12} height={10} />}
        />
        <PartsList
          className={styles.Not}
          title={t('BookingDetails.Facts.notIncluding')}
          parts={booking.not_included}
          mark={<CrossIcon width={12} height={12} />}
        />
      </div>
    </DetailsBlock>
  );
}

/** "13:30 – 15:00 (1.5 hours)"; what takes days has no end that anybody would look up. */
function TimeText({ booking, start }: { booking: Booking; start: Date }) {
  const { language } = useTranslation();
  const { tripDuration, prettyDuration, duration } = booking;
  // The backend writes it in English, if at all.
  const { days, hours, minutes } = tripDuration;
  // Minutes become a fraction of an hour: 1 hour and 30 minutes give 1.5. Days are handed over
  // separately. Other languages skip the ready-made text, and so does English when it is empty.
  const length = (language === 'en' && prettyDuration) || formatDuration(hours + minutes / 60, days);
  // The dash belongs to the end, so both vanish together: a start at 10:00 with a duration of 48
  // gives "10:00" and then the length in brackets.
  const end = duration > A_DAY ? '' : ` – ${format(addTripDuration(start, tripDuration), 'HH:mm')}`;
  return `${format(start, 'HH:mm')}${end} (${length})`;
}

interface PartsListProps {
  title: string;
  /**
   * Each text is also the key of its line, so it should occur once in a list.
   */
  parts: readonly string[];
  mark: ReactNode;
  className?: string;
}

/**
 * A missing list is put up with: undefined > 0 is false, so neither it nor an empty list leaves a
 * heading behind.
 */
const PartsList = ({ title, parts, mark, className }: PartsListProps) =>
  parts?.length > 0 && (
    <div className={className}>
      <h3>{title}</h3>
      <ul>
        {parts.map((part) => (
          <li key={part}>
            {mark}
            {part}
          </li>
        ))}
      </ul>
    </div>
  );
