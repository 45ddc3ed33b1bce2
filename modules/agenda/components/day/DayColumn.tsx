/*
 * Draws a day as 24 rows and lays closed hours, events and the line of the present time over them.
 * A calendar that is there is shown even if loading has failed; without one, either the failure
 * with a retry or the loading dots appear. Events turns minutes into pixels, has overlapping boxes
 * laid out and then works out how much of each stays readable.
 */
import { isSameDay } from 'date-fns';
import { useMemo } from 'react';
import type { HostingHoursBlock } from 'core/records/portfolio';
import type { AgendaState } from 'modules/agenda/known-events';
import type { Calendar } from 'modules/agenda/calendar';
import { layoutOverlappingEvents, type EventPlace } from 'modules/agenda/layout-overlapping-events';
import { useNow } from 'core/time/use-now';
import { LoadFailed } from 'modules/page/components/Loaded';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { ClosedHours } from './ClosedHours';
import styles from './DayColumn.module.css';
import { EventBox } from './EventBox';
import { HOUR_HEIGHT, HOUR_LINE } from './hour-height';

const HOURS = Array.from({ length: 24 }, (_hour, hour) => `${String(hour).padStart(2, '0')}:00`);
const MINUTE_HEIGHT = HOUR_HEIGHT / 60;
const DAY_HEIGHT = 24 * HOUR_HEIGHT;
/** From here on a box would reach below the last hour. */
const LAST_HOUR = 23 * HOUR_HEIGHT;
/** So high are the words of an event, which stand at its top. */
const WORDS_HEIGHT = 80;
/** Enough for a finger, however short the event is. */
const LEAST_HEIGHT = 20;

interface Props extends AgendaState {
  date: Date;
  hostingHours: readonly HostingHoursBlock[];
  retry: () => void;
}

/** The hours of a day, with what is booked and blocked at its time. */
export function DayColumn({ date, hostingHours, calendar, hasFailed, retry }: Props) {
  return (
    <div className={styles.Column}>
      <ClosedHours date={date} hostingHours={hostingHours} />
      {HOURS.map((hour) => (
        <div key={hour} className={styles.Hour}>
          {hour}
        </div>
      ))}
      {calendar && <Events calendar={calendar} date={date} />}
      {!calendar && hasFailed && (
        <div className={styles.Message}>
          <LoadFailed retry={retry} />
        </div>
      )}
      {!calendar && !hasFailed && <LoadingDots className={styles.Message} />}
      <NowLine date={date} />
    </div>
  );
}

function Events({ calendar, date }: { calendar: Calendar; date: Date }) {
  // Compares calendar and date by identity, so a new Date object for the same day lays the boxes
  // out again.
  const boxes = useMemo(() => {
    const items = calendar.getDayView(date).events.map((eventInstance) => {
      const [from, to] = eventInstance.minutesOfDayBlocked(date).map((minute) => minute * MINUTE_HEIGHT) as [number, number];
      // An end after 23:00 gives up the 8 pixels of HOUR_LINE: 22:00 to 24:00 runs from 1980 to
      // 2160 and gets 2160 - 8 - 1980 = 172. Ten minutes would be 15 pixels and are raised to 20.
      const height = Math.max(LEAST_HEIGHT, (to > LAST_HOUR ? to - HOUR_LINE : to) - from);
      return { top: from, height, startDate: eventInstance.start, endDate: eventInstance.end, eventInstance };
    });
    return layoutOverlappingEvents(items);
  }, [calendar, date]);
  return (
    <div className={styles.Events}>
      {boxes.map(({ event, style }, index) => {
        // Without a type on this date an event gets no box, though it has taken part in the
        // layout.
        const type = event.eventType(date);
        const later = boxes.slice(index + 1).map((box) => box.style);
        return type && <EventBox key={event.id} {...{ event, date, type }} {...style} room={roomOfWords(style, later)} />;
      })}
    </div>
  );
}

/** The percentage of a box in which its words can be read, as later boxes lie over it. */
function roomOfWords({ top, width, xOffset }: EventPlace, later: readonly EventPlace[]) {
  // Counts only boxes that start further right and cross the upper 80 pixels, where the words
  // stand.
  const covering = later.filter((box) => box.xOffset > xOffset && box.top < top + WORDS_HEIGHT && box.top + box.height > top);
  // A box at 0 with a width of 80 that is covered from 40 on keeps 40 / 80, so 50 percent. The
  // leftmost cover decides; with none, 100 remains.
  return Math.min(100, ...covering.map((box) => ((box.xOffset - xOffset) / width) * 100));
}

function NowLine({ date }: { date: Date }) {
  const now = useNow();
  if (!isSameDay(now, date)) return null;
  const minute = now.getHours() * 60 + now.getMinutes();
  // 13:30 is minute 810 and lies at 810 * 1.5 + 8 = 1223. From 23:55 on the sum would pass the
  // 2160 pixels of the day, so the line stops there.
  return <i className={styles.Now} style={{ top: Math.min(minute * MINUTE_HEIGHT + HOUR_LINE, DAY_HEIGHT) }} />;
}
