import clsx from 'clsx';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState, type KeyboardEvent } from 'react';
import { getHalfHourTimes, sortTimes, type TimeString } from 'core/time/times';
import { LoadingDots } from '../layout/LoadingDots';
import styles from './TimeSlider.module.css';

interface Props {
  label: string;
  selectedTime?: TimeString;
  onSelectTime: (time: TimeString) => void;
  /** The half hours of the day when missing. */
  times?: TimeString[];
  /** Unless it is empty, only these are offered. */
  availableTimes?: TimeString[];
  isLoadingTimes?: boolean;
}

/** As wide as the style sheet makes each time, with the gap beside it. */
const TIME_WIDTH = 80;

/** Leads from one of the times to another. */
function moveFocus(event: KeyboardEvent<HTMLButtonElement>) {
  const { previousElementSibling, nextElementSibling, parentElement } = event.currentTarget;
  const ways: Record<string, Element | null | undefined> = {
    ArrowLeft: previousElementSibling,
    ArrowRight: nextElementSibling,
    Home: parentElement!.firstElementChild,
    End: parentElement!.lastElementChild,
  };
  const next = ways[event.key] as HTMLElement | null | undefined;
  if (!next) return;
  event.preventDefault();
  next.focus();
}

/** The times of a day as a row of buttons that scrolls sideways. Tab reaches one of them, and arrows the others. */
export function TimeSlider({ label, selectedTime, onSelectTime, times, availableTimes = [], isLoadingTimes }: Props) {
  const slider = useRef<HTMLDivElement>(null);
  // The list may belong to a store: a copy is sorted.
  const offered = sortTimes([...(times ?? getHalfHourTimes())]).filter(
    (time) => !availableTimes.length || availableTimes.includes(time),
  );

  const firstAvailable = availableTimes[0];
  const isOffered = !firstAvailable || availableTimes.includes(selectedTime ?? '');
  /** In place of a time that isn't offered the first one counts, so that is what one sees. */
  const activeTime = isOffered ? selectedTime : firstAvailable;

  const centre = useEffectEvent(() => {
    const row = slider.current!;
    const position = offered.indexOf(activeTime ?? '') * TIME_WIDTH;
    if (position > row.clientWidth / 2) row.scrollLeft = position - (row.clientWidth - TIME_WIDTH) / 2;
  });
  // Anew for each day: while its times are loading the row is empty.
  useLayoutEffect(() => centre(), [isLoadingTimes]);

  const [focused, setFocused] = useState<TimeString>();
  const stop = [focused, activeTime].find((time) => time && offered.includes(time)) ?? offered[0];

  const isFirstDrawing = useRef(true);
  const moveOn = useEffectEvent((time: TimeString) => onSelectTime(time));
  // When the times of another day arrive, the choice moves to one of them.
  useEffect(() => {
    if (!isFirstDrawing.current && !isOffered) moveOn(firstAvailable!);
    isFirstDrawing.current = false;
  });

  return (
    <div className={styles.timePicker}>
      <div ref={slider} role="group" aria-label={label} className={styles.timePickerSlider}>
        {isLoadingTimes ? (
          <LoadingDots />
        ) : (
          offered.map((time) => (
            <button
              key={time}
              type="button"
              value={time}
              tabIndex={time === stop ? 0 : -1}
              aria-pressed={time === activeTime}
              className={clsx(styles.timePickerButton, time === activeTime && styles.timePickerButtonActive)}
              onClick={() => onSelectTime(time)}
              onFocus={() => setFocused(time)}
              onKeyDown={moveFocus}
            >
              {time}
            </button>
          ))
        )}
      </div>
    </div>
  );
}
