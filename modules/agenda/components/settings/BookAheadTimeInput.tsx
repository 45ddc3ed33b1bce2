/*
 * Lets a host pick a notice by its place among the offered options, not by the hours themselves.
 * `findOption` turns the hours into a place, and a move of the slider goes back to the parent as
 * hours. No choice is kept here: what shows follows from the `hours` passed in.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { findOption, toUnit, type BookAheadOption } from 'modules/agenda/book-ahead-options';
import { RangeSlider } from 'modules/ui/components/inputs/RangeSlider';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './BookAheadTime.module.css';

interface Props {
  hours: number;
  times: readonly BookAheadOption[];
  maximum?: number;
  onChange: (hours: number) => void;
}

/** A slider for the notice that a host asks for, with what it does to the chance of being booked. */
export function BookAheadTimeInput({ hours, times, maximum, onChange }: Props) {
  const { t } = useTranslation();
  const { offered, place } = findOption(times, hours, maximum);
  // The label takes its hours from the option found, not from the prop. This needs `offered` to
  // have an entry at `place`.
  const { chance, hours: shown } = offered[place]!;
  const { value, unit } = toUnit(shown);
  const label = `${value} ${t(`HostAgenda.Settings.${unit}`)}`;
  // If 3, 6 and 12 hours were offered, the slider would run from 0 to 2, and moving it to 2 would
  // report 12. A chance of -20 is written as a decrease of 20 percent.
  return (
    <div className={styles.Input}>
      <output className={styles.Label}>{label}</output>
      <RangeSlider
        min={0}
        max={offered.length - 1}
        value={place}
        aria-label={t('HostAgenda.BookAheadTime.BookAheadTime')}
        aria-valuetext={label}
        onChange={(chosen) => onChange(offered[chosen]!.hours)}
      />
      {/* Its line stays when there is nothing to say. */}
      <p className={styles.Chance}>
        {chance !== 0 && (
          <>
            <Strong>
              {t(chance > 0 ? 'HostAgenda.Settings.increase' : 'HostAgenda.Settings.decrease', { percent: Math.abs(chance) })}
            </Strong>{' '}
            {t('HostAgenda.Settings.chanceTextP3')}
          </>
        )}
      </p>
    </div>
  );
}
