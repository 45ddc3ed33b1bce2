import { clsx } from 'clsx';
import { addMonths, differenceInCalendarMonths, parseISO } from 'date-fns';
import { memo, useMemo, useRef, useState, type CSSProperties } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { useTranslation } from 'core/i18n/use-translation';
import { NOW_AT_LOAD, type DateString } from 'core/time/days';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { toLookup } from './calendar';
import { useDayKeys } from './use-day-keys';
import { CalendarMonth } from './CalendarMonth';
import styles from './DatePickerCarousel.module.css';

interface Props {
  onSelectDate: (day: Date) => void;
  /** The start of the range, or the single chosen day. The carousel opens at its month. */
  startDate?: Date;
  endDate?: Date;
  availableDays?: DateString[];
  markedDays?: readonly DateString[];
  /** Months side by side. */
  slidesToShow?: number;
}

const monthAt = (index: number) => addMonths(NOW_AT_LOAD, index);
const indexOf = (day: Date) => Math.max(differenceInCalendarMonths(day, NOW_AT_LOAD), 0);

/** Where to open: at the chosen day's month, or so that the first free day is on show. */
function firstIndex({ startDate, availableDays: [first] = [] }: Props, shown: number) {
  if (startDate) return indexOf(startDate);
  return first ? Math.max(indexOf(parseISO(first)) - shown + 1, 0) : 0;
}

/** The months from the present one on, a few side by side. It never comes to an end. */
export const DatePickerCarousel = memo(function DatePickerCarousel(props: Props) {
  const { onSelectDate, startDate, endDate, availableDays, markedDays } = props;
  // Letters twice as large leave no room for a second month.
  const shown = props.slidesToShow || (window.matchMedia('(max-width: 30em)').matches ? 1 : 2);
  const { t } = useTranslation();
  const [slideIndex, setSlideIndex] = useState(() => firstIndex(props, shown));
  const [months, setMonths] = useState(slideIndex + 3);
  const next = useRef<HTMLButtonElement>(null);
  const available = useMemo(() => toLookup(availableDays), [availableDays]);
  const marked = useMemo(() => toLookup(markedDays), [markedDays]);

  const moveTo = (index: number) => {
    setSlideIndex(index);
    // One month beyond those on show is always there to slide in.
    setMonths((count) => Math.max(count, index + 3));
  };
  const press = (step: 1 | -1) => {
    const subject = step > 0 ? 'slider next button' : 'slider previous button';
    const event = { type: 'click', subject, value: { sourceSlider: 'datepicker' }, valueString: 'datepicker' } as const;
    trackEvent(event);
    moveTo(slideIndex + step);
    // At the first month the pressed button goes away, and would take the focus with it.
    if (slideIndex + step === 0) next.current?.focus();
  };
  const { tabStop, grid } = useDayKeys({
    initial: startDate ?? monthAt(slideIndex),
    earliest: monthAt(0),
    from: monthAt(slideIndex),
    to: monthAt(slideIndex + shown - 1),
    show: (day) => moveTo(Math.min(Math.max(slideIndex, indexOf(day) - shown + 1), indexOf(day))),
  });

  return (
    <div className={styles.Carousel} style={{ '--shown': shown, '--index': slideIndex } as CSSProperties}>
      {slideIndex > 0 && (
        <button
          type="button"
          className={clsx(styles.Button, styles.Previous)}
          aria-label={t('Forms.Buttons.previous')}
          onClick={() => press(-1)}
        >
          <ChevronIcon direction="left" width={7} height={12} />
        </button>
      )}
      <button
        type="button"
        className={clsx(styles.Button, styles.Next)}
        aria-label={t('Forms.Buttons.next')}
        ref={next}
        onClick={() => press(1)}
      >
        <ChevronIcon width={7} height={12} />
      </button>
      <div className={styles.Frame} {...grid}>
        <div className={styles.Months}>
          {Array.from({ length: months }, (_month, index) => (
            <div key={index} className={styles.Slide} inert={index < slideIndex || index >= slideIndex + shown}>
              <CalendarMonth
                month={monthAt(index)}
                showDayHeader
                startDate={startDate}
                endDate={endDate}
                availableDays={available}
                markedDays={marked}
                onSelect={onSelectDate}
                tabStop={tabStop}
              />
            </div>
          ))}
        </div>
      </div>
    </div>
  );
});
