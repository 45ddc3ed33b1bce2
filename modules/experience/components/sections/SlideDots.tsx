/*
 * Draws one button per slide and marks the one on show, both by its class and by aria-current. It
 * keeps no state: the parent holds the current index and changes it when onSelect is called.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './SlideDots.module.css';

interface Props {
  count: number;
  /**
   * Counted from 0, as is the index given to onSelect; only the spoken label counts from 1, so
   * index 0 is read out as slide 1.
   */
  current: number;
  onSelect: (index: number) => void;
}

/** Which of several slides is on show. */
export function SlideDots({ count, current, onSelect }: Props) {
  const { t } = useTranslation();
  return (
    <div className={styles.SlideDots}>
      {Array.from({ length: count }, (_slide, index) => (
        <button
          key={index}
          type="button"
          className={clsx(styles.Dot, index === current && styles.SliderDotActive)}
          aria-label={t('Common.Labels.goToSlide', { number: index + 1 })}
          aria-current={index === current}
          onClick={() => onSelect(index)}
        />
      ))}
    </div>
  );
}
