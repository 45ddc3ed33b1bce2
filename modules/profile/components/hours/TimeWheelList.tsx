/*
 * Offers values on a scrolling wheel and keeps its position and the caller's selectedValue in
 * step, in both directions. A new value from outside turns the wheel to its row; a wheel that the
 * user turned reports its middle row once it rests. The goal tells the two apart, so that a turn
 * made by the code isn't taken for a choice.
 */
import clsx from 'clsx';
import { useEffect, useEffectEvent, useId, useLayoutEffect, useRef, type RefObject } from 'react';
import { StepButton } from './StepButton';
import styles from './TimeLists.module.css';
import { useTimeList, type TimeListProps } from './use-time-list';

/** How long a wheel has to rest before its middle row counts. */
const REST = 40;
/**
 * Falls back to 48 when there is no row or it has no height yet, so that nothing is divided by
 * zero.
 */
const rowHeight = (wheel: HTMLElement) => (wheel.firstElementChild as HTMLElement | null)?.offsetHeight || 48;

/** Hours or minutes on a wheel: the row in the middle is the choice. */
export function TimeWheelList(props: TimeListProps) {
  const { label, items, selectedValue, onSelect, control } = props;
  const { index, step, isFirst, isLast } = useTimeList(props);
  const id = useId();
  const wheel = control as RefObject<HTMLDivElement | null>;
  /** The row that the wheel turns to by itself; what passes the middle on the way isn't chosen. */
  const goal = useRef<number>(undefined);
  const resting = useRef<ReturnType<typeof setTimeout>>(undefined);

  // An effect event reads the latest index without making the effects below run for it.
  const turn = useEffectEvent((behavior: ScrollBehavior) => {
    const row = rowHeight(wheel.current!);
    // Without a match the index is -1, and the wheel goes to its first row.
    const at = Math.max(index, 0);
    // Already there, as after a turn by hand that has just been reported: no goal is set, since no
    // scrolling would follow to clear it.
    if (Math.round(wheel.current!.scrollTop / row) === at) return;
    goal.current = at;
    wheel.current!.scrollTo({ top: at * row, behavior });
  });
  // Another number of rows can shift the chosen one, so the wheel is put right before the browser
  // paints.
  useLayoutEffect(() => turn('instant'), [items.length]);
  // Here "auto" leaves it to the style sheet whether the wheel glides or jumps.
  useEffect(() => turn('auto'), [selectedValue]);
  useEffect(() => () => clearTimeout(resting.current), []);

  function onScroll() {
    clearTimeout(resting.current);
    resting.current = setTimeout(() => {
      // Rounds to the nearest row: 130 pixels with rows of 48 are 2.7, so row 3.
      const at = Math.round(wheel.current!.scrollTop / rowHeight(wheel.current!));
      // Resting elsewhere than at the goal chooses nothing, and the goal stays.
      if (goal.current !== undefined && goal.current !== at) return;
      goal.current = undefined;
      const item = items[at];
      if (item !== undefined && item !== selectedValue) onSelect(item);
    }, REST);
  }
  // Once somebody touches the wheel or scrolls it, the row where it rests counts as a choice.
  const takeOver = () => (goal.current = undefined);

  return (
    <div className={styles.Wheel}>
      <StepButton direction="top" disabled={isFirst} onClick={() => step(-1)} />
      <div className={styles.Window}>
        <div
          ref={wheel}
          role="listbox"
          tabIndex={0}
          aria-label={label}
          aria-activedescendant={index < 0 ? undefined : `${id}${index}`}
          className={styles.Rows}
          onScroll={onScroll}
          onPointerDown={takeOver}
          onWheel={takeOver}
        >
          {items.map((item, at) => (
            // oxlint-disable-next-line jsx-a11y/click-events-have-key-events -- the list answers the keys
            <div
              key={item}
              id={`${id}${at}`}
              role="option"
              tabIndex={-1}
              aria-selected={at === index}
              className={clsx(styles.Row, at === index && styles.Chosen)}
              onClick={() => onSelect(item)}
            >
              {item}
            </div>
          ))}
        </div>
      </div>
      <StepButton direction="bottom" disabled={isLast} onClick={() => step(1)} />
    </div>
  );
}
