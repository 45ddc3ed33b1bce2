/*
 * Draws as many buttons as there are slides and holds no state: a click only reports its index,
 * and the mark moves when the caller passes a new one.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './CarouselDots.module.css';

interface Props {
  length: number;
  /**
   * Counts from 0, while the spoken label counts from 1: index 0 is slide 1.
   */
  activeIndex: number;
  onDotClick: (index: number) => void;
  className?: string;
}

/** One dot for each slide: shows where a carousel stands, and leads to the others. */
export function CarouselDots({ length, activeIndex, onDotClick, className }: Props) {
  const { t } = useTranslation();
  return (
    <div className={clsx(styles.Dots, className)}>
      {Array.from({ length }, (_dot, index) => (
        <button
          key={index}
          type="button"
          className={clsx(styles.Dot, index === activeIndex && styles.DotActive)}
          aria-label={t('Common.Labels.goToSlide', { number: index + 1 })}
          aria-current={index === activeIndex}
          onClick={() => onDotClick(index)}
        />
      ))}
    </div>
  );
}
