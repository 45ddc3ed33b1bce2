import clsx from 'clsx';
import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, type ReactElement, type Ref } from 'react';
import { debounceTime, filter, fromEvent } from 'rxjs';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import styles from './DaySwipe.module.css';

/** Scrolling that has paused for this many milliseconds may have ended. */
const PAUSE = 60;

type Direction = -1 | 1;

export interface DayTurner {
  turn: (direction: Direction) => void;
}

interface Props {
  /** Names what is in the middle. */
  name: string;
  /** How far down the days are scrolled at first, in pixels. */
  top: number;
  /** The day before, the day itself and the next one. */
  children: readonly ReactElement[];
  onTurned: (direction: Direction) => void;
  className?: string;
  ref: Ref<DayTurner>;
}

/**
 * Three days side by side, of which the middle one shows. Once a finger or `turn` has brought a neighbour into view, its
 * owner puts that one into the middle. All of them show the same hours.
 */
export function DaySwipe({ name, top, children, onTurned, className, ref }: Props) {
  const row = useRef<HTMLDivElement>(null);
  const hours = useRef(top);

  const showHours = () => {
    for (const slide of row.current!.children) if (slide.scrollTop !== hours.current) slide.scrollTop = hours.current;
  };
  const showMiddle = () => void row.current!.scrollTo({ left: row.current!.clientWidth, behavior: 'instant' });
  useLayoutEffect(() => {
    showMiddle();
    showHours();
  }, [name]);
  useImperativeHandle(ref, () => ({
    turn(direction) {
      const left = (1 + direction) * row.current!.clientWidth;
      void row.current!.scrollTo({ left, behavior: smoothly() });
    },
  }));

  const follow = useEffectEvent(({ target }: Event) => {
    if (target === row.current) showHours();
    else if (target === row.current!.children[1]) hours.current = (target as Element).scrollTop;
  });
  const settle = useEffectEvent(() => {
    const { scrollLeft, clientWidth } = row.current!;
    if (scrollLeft < 2) onTurned(-1);
    else if (scrollLeft > 2 * clientWidth - 2) onTurned(1);
  });
  useEffect(() => {
    const scrolling = fromEvent(row.current!, 'scroll', { capture: true, passive: true });
    const subscription = scrolling.subscribe((event) => follow(event));
    const isSideways = ({ target }: Event) => target === row.current;
    subscription.add(scrolling.pipe(filter(isSideways), debounceTime(PAUSE)).subscribe(() => settle()));
    // A window that changes its width moves what was in the middle.
    const resizing = new ResizeObserver(showMiddle);
    resizing.observe(row.current!);
    return () => {
      subscription.unsubscribe();
      resizing.disconnect();
    };
  }, []);

  return (
    <div ref={row} className={clsx(styles.Row, className)}>
      {children.map((day, place) => (
        <div key={day.key} className={styles.Slide} inert={place !== 1}>
          {day}
        </div>
      ))}
    </div>
  );
}
