/*
 * Shows the loaded months in one scroller and asks for more when either end comes near. Throttled
 * scroll events lead to `watch`, which picks the end to load at. When `months` changes, a layout
 * effect compares the list with the height and first month noted before and corrects the scroll
 * position. `Months` shares a single tab stop among the blocks.
 */
import { max, min } from 'date-fns';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { fromEvent, throttleTime } from 'rxjs';
import { toDateString } from 'core/time/days';
import { LoadFailed } from 'modules/page/components/Loaded';
import { useDayKeys } from 'modules/ui/components/dates/use-day-keys';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { useMonths } from 'modules/agenda/use-months';
import { useNow } from 'core/time/use-now';
import { AgendaColumn } from '../AgendaScreen';
import { MonthBlock, showMonth } from './MonthBlock';
import styles from './Month.module.css';

const WATCH_EVERY = 100;
/** This many pixels before an end further months are asked for. */
const NEAR = 250;

type Props = ReturnType<typeof useMonths>;

/** All months in one list that goes on at both ends. */
export function MonthList({ months, opensAt, hasFailed, retry, onLoadNextMonths, onLoadPreviousMonths }: Props) {
  const list = useRef<HTMLDivElement>(null);

  // As an effect event it sees the current months and callbacks, though the subscription below is
  // made just once.
  const watch = useEffectEvent(() => {
    const { scrollHeight, clientHeight, scrollTop } = list.current!;
    if (months.length === 0) return;
    // The lower end goes first, so a list short enough to have both ends near asks for later
    // months. With a height of 2000, 800 of it visible and scrolled to 1000, 200 are left, which
    // is under 250.
    if (scrollHeight - clientHeight - scrollTop < NEAR) onLoadNextMonths();
    else if (scrollTop < NEAR) onLoadPreviousMonths();
  });
  useEffect(() => {
    // The trailing call looks at the place where scrolling stopped; without it, an end reached
    // within the 100 ms pause could go unnoticed.
    const scrolling = fromEvent(list.current!, 'scroll', { passive: true }).pipe(
      throttleTime(WATCH_EVERY, undefined, { leading: true, trailing: true }),
    );
    const subscription = scrolling.subscribe(() => watch());
    return () => subscription.unsubscribe();
  }, []);

  /** What is read stays where it is when an earlier month comes in above it. */
  const before = useRef({ height: 0, first: months[0] });
  // A layout effect runs after the new months are in the page but before the browser paints, so
  // the correction isn't seen as a jump.
  useLayoutEffect(() => {
    const { height, first } = before.current;
    const { scrollHeight } = list.current!;
    // When the list grows from 3000 to 3600 by an earlier month, it scrolls down by 600. Months
    // added at the end keep the first one as it was and move nothing, and neither does the first
    // load, when there is no earlier `first`.
    if (first && months[0] && months[0].firstDay < first.firstDay) list.current!.scrollBy(0, scrollHeight - height);
    before.current = { height: scrollHeight, first: months[0] };
  }, [months]);

  return (
    <div ref={list} className={styles.Scroller}>
      <AgendaColumn>
        {months.length > 0 && <Months months={months} opensAt={opensAt} />}
        {hasFailed ? <LoadFailed retry={retry} /> : <LoadingDots className={styles.Loading} />}
      </AgendaColumn>
    </div>
  );
}

function Months({ months, opensAt }: Pick<Props, 'months' | 'opensAt'>) {
  const now = useNow();
  const today = toDateString(now);
  const firstDays = months.map(({ firstDay }) => firstDay);
  // `min` and `max` of an empty list would be invalid dates; `MonthList` mounts this component
  // only once there are months.
  const earliest = min(firstDays);
  const { tabStop, grid } = useDayKeys({ initial: now, earliest, from: earliest, to: max(firstDays), show: () => {} });
  // Runs when the blocks are first there, and again only when `opensAt` changes, so months loaded
  // later don't pull the reader back.
  useLayoutEffect(() => showMonth(opensAt), [opensAt]);
  return (
    <div {...grid}>
      {months.map((monthView) => {
        const name = toDateString(monthView.firstDay);
        // A tab stop of 2027-05-10 goes to the block whose name begins with 2027-05; the others
        // get undefined.
        const own = { monthView, today, tabStop: tabStop.startsWith(name.slice(0, 7)) ? tabStop : undefined };
        return <MonthBlock key={name} {...own} />;
      })}
    </div>
  );
}
