/*
 * Draws the rating as ten radio buttons that look like hearts. The parent owns the value: rating
 * comes in, a pick goes out through onChange, and nothing is kept here.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { HeartIcon } from 'modules/icons/components/HeartIcon';
import styles from './Review.module.css';

/**
 * The index runs from 0 to 9, so the values are 1 to 10. With a rating of 7 only the seventh radio
 * is checked, but hearts 1 to 7 are filled.
 */
const HEARTS = Array.from({ length: 10 }, (_heart, index) => index + 1);

/** One to ten hearts. */
export function HeartsField({ rating, onChange }: { rating: number; onChange: (rating: number) => void }) {
  const { t } = useTranslation();
  return (
    <fieldset className={styles.Hearts}>
      <legend>{t('ReviewPage.ReviewForm.yourRating')}</legend>
      <div>
        {HEARTS.map((value) => (
          <label key={value} className={styles.Heart}>
            <input
              type="radio"
              name="rating"
              checked={value === rating}
              aria-label={t('ReviewPage.ReviewForm.outOfTen', { number: String(value) })}
              data-name="rating"
              data-value={value}
              data-test-id={`rating-${value}`}
              onChange={() => onChange(value)}
            />
            <HeartIcon width={22} height={26} fill={`var(${rating >= value ? '--brand' : '--idle'})`} />
          </label>
        ))}
      </div>
    </fieldset>
  );
}
