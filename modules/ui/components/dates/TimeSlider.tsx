import clsx from 'clsx';
import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { getHalfHourTimes, sortTimes, type TimeString } from 'core/time/times';
import { LoadingDots } from '../layout/LoadingDots';
import styles from './TimeSlider.module.css';
import { useTimeStop } from './use-time-stop';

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

/** The times of a day as a row of buttons that scrolls sideways. */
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

  const asStop = useTimeStop(offered, activeTime);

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
              {...asStop(time)}
              aria-pressed={time === activeTime}
              className={clsx(styles.timePickerButton, time === activeTime && styles.timePickerButtonActive)}
              onClick={() => onSelectTime(time)}
            >
              {time}
            </button>
          ))
        )}
      </div>
    </div>
  );
}
