/*
 * Shows the single month, the scrolled column and the carousel with a selection that responds to
 * clicks. `WithRange` and `WithDay` hold the state and hand it, with a function to change it, to a
 * render function, so a click in a picker comes back to it as new props. The days are counted from
 * `today`, which is fixed when the module loads.
 */
import { addDays, startOfDay } from 'date-fns';
import { useState, type ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { NOW_AT_LOAD, toDateString } from 'core/time/days';
import { toLookup } from './calendar';
import type { Examples } from 'modules/ui/examples';
import { CalendarMonth } from './CalendarMonth';
import { DatePickerCarousel } from './DatePickerCarousel';
import { DateRangePicker } from './DateRangePicker';
import { useDayRange, type DayRange } from './use-day-range';

/**
 * `addDays` keeps the time of day, so starting at midnight makes the days derived from it
 * midnights as well.
 */
const today = startOfDay(NOW_AT_LOAD);
const inDays = (days: number) => addDays(today, days);
/**
 * Thirty days in steps of three, at the offsets 0, 3, 6 and so on up to 87.
 */
const everyThird = Array.from({ length: 30 }, (_day, index) => toDateString(inDays(index * 3)));
/**
 * Drops the offsets 2, 7, 12 and so on up to 37, which leaves 32 of the 40 days free.
 */
const firstMonth = Array.from({ length: 40 }, (_day, index) => toDateString(inDays(index))).filter((_day, i) => i % 5 !== 2);

function WithRange({
  initial,
  children,
}: {
  initial: DayRange;
  children: (range: DayRange, select: (day: Date) => void) => ReactNode;
}) {
  // `pick` is taken out, so that the rest is the range alone.
  const { pick, ...range } = useDayRange(initial);
  return children(range, pick);
}

function WithDay({
  initial,
  children,
}: {
  initial?: Date;
  children: (day: Date | undefined, select: (day: Date) => void) => ReactNode;
}) {
  // The pair from `useState` becomes the two arguments, the day and its setter.
  return children(...useState(initial));
}

/** Two months need more room than a phone has. */
function WideCarousel({ range, select }: { range: DayRange; select: (day: Date) => void }) {
  const slidesToShow = useIsMobile() ? 1 : 2;
  return (
    <div style={{ width: '40rem', maxWidth: '100%' }}>
      <DatePickerCarousel slidesToShow={slidesToShow} startDate={range.from} endDate={range.to} onSelectDate={select} />
    </div>
  );
}

const month = { width: '20rem', maxWidth: '100%' };
const column = { ...month, height: '26rem', display: 'grid' };

/**
 * A single day goes to `DateRangePicker` as both ends, but to the month and the carousel as the
 * start alone. The offsets 33 and 70 lie beyond the present month whatever today is, so those
 * cases open further on.
 */
const examples: Examples = {
  title: 'Calendar',
  cases: {
    'Month with free, full and marked days': (
      <WithDay initial={inDays(5)}>
        {(day, select) => (
          <div style={month}>
            <CalendarMonth
              month={today}
              startDate={day}
              onSelect={select}
              availableDays={toLookup(firstMonth)}
              markedDays={toLookup(everyThird)}
              showDayHeader
            />
          </div>
        )}
      </WithDay>
    ),
    'Column with a range': (
      <WithRange initial={{ from: inDays(3), to: inDays(12) }}>
        {(range, select) => (
          <div style={column}>
            <DateRangePicker startDate={today} selectedFrom={range.from} selectedTo={range.to} onSelectDay={select} />
          </div>
        )}
      </WithRange>
    ),
    'Column that opens at a later day': (
      <WithDay initial={inDays(70)}>
        {(day, select) => (
          <div style={column}>
            <DateRangePicker startDate={today} selectedFrom={day} selectedTo={day} onSelectDay={select} />
          </div>
        )}
      </WithDay>
    ),
    'Carousel with a range': (
      <WithRange initial={{ from: inDays(3), to: inDays(40) }}>
        {(range, select) => <WideCarousel range={range} select={select} />}
      </WithRange>
    ),
    'Carousel, one month at a time': (
      <WithDay initial={inDays(33)}>
        {(day, select) => (
          <div style={month}>
            <DatePickerCarousel slidesToShow={1} startDate={day} availableDays={everyThird} onSelectDate={select} />
          </div>
        )}
      </WithDay>
    ),
  },
};
export default examples;
