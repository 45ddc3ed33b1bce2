/*
 * Puts a calendar into the filter popover, with quick choices for now, today and tomorrow above it
 * when these are wanted. It keeps no state: picked days go up through `onSelectDate` and come back
 * as `startDate` and `endDate`. The quick choices bypass `onApply` and call handlers of their own.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import type { CloseSource } from 'modules/search/close-source';
import { Availability } from 'modules/search/search-filters';
import { DatePickerCarousel } from 'modules/ui/components/dates/DatePickerCarousel';
import { RadioButton } from 'modules/ui/components/inputs/RadioButton';
import { FilterPopover } from '../FilterPopover';
import styles from './DatePopover.module.css';

interface Props {
  /**
   * The parent's current range, which may not have been applied yet. Both ends may be missing.
   */
  startDate?: Date;
  endDate?: Date;
  onSelectDate: (day: Date) => void;
  onApply: (source: CloseSource) => void;
  onClear: () => void;
  /**
   * `show` governs the whole block with its title and separator, `showNow` only the first option
   * in it. With `show` false, `showNow` has no effect.
   */
  showAvailabilityOptions: { show: boolean; showNow: boolean };
  noBackdrop?: boolean;
  /** Places the box, where it hangs by something else than its button. */
  className?: string;
  /**
   * The handler has to close the popover itself, since a click on a quick choice does nothing else
   * here. The radio buttons are never checked, so they work as plain buttons.
   */
  onClickNow?: () => void;
  onClickToday?: () => void;
  onClickTomorrow?: () => void;
}

/** A day or a range of days, or one of the next days by a word. Leaving applies the choice. */
export function DatePopover(props: Props) {
  const { startDate, endDate, onSelectDate, onApply, onClear, showAvailabilityOptions, noBackdrop, className } = props;
  const { t } = useTranslation();
  // The order matters: without `showNow` the list is cut from index 1, which leaves today and
  // tomorrow. Anything put before the first entry would be cut in its place.
  const options = [
    { value: Availability.NOW, label: t('SearchPage.DateFilter.availabilityNow'), choose: props.onClickNow },
    { value: Availability.TODAY, label: t('SearchPage.DateFilter.availabilityToday'), choose: props.onClickToday },
    { value: Availability.TOMORROW, label: t('SearchPage.DateFilter.availabilityTomorrow'), choose: props.onClickTomorrow },
  ];
  return (
    <FilterPopover name="agendaPopover" {...{ onApply, onClear, noBackdrop }} className={clsx(styles.DatePopover, className)}>
      <div className={styles.Choice}>
        {showAvailabilityOptions.show && (
          <>
            <h3 className={styles.Title}>{t('Common.DatePicker.whenDoYouWantToGo')}</h3>
            <div className={styles.Options}>
              {options.slice(showAvailabilityOptions.showNow ? 0 : 1).map(({ value, label, choose }) => (
                <label key={value} className={styles.Option}>
                  <RadioButton size="S" name="availability" value={value} checked={false} onClick={choose} />
                  {label}
                </label>
              ))}
            </div>
            <p className={styles.Separator}>{t('Forms.Separator.or')}</p>
          </>
        )}
        <DatePickerCarousel startDate={startDate} endDate={endDate} onSelectDate={onSelectDate} />
      </div>
    </FilterPopover>
  );
}
