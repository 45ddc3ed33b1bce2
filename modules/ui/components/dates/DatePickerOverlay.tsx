/*
 * Puts the column of months into a modal, with a reset action and, on request, quick choices for
 * now, today and tomorrow. It holds no selection: days, quick choices and the reset go to the
 * caller's callbacks, and the chosen days come back as props. Saving and closing share `onClose`,
 * so leaving by either way takes no choice back.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Button } from '../buttons/Button';
import { ChooserModal } from '../layers/ChooserModal';
import styles from './DatePickerOverlay.module.css';
import { DateRangePicker } from './DateRangePicker';
import { RadioButton } from '../inputs/RadioButton';

interface Props {
  /** A day of the first month. */
  startDate: Date;
  /**
   * Both ends are handed on unchanged, so a single chosen day has to be given in both.
   */
  selectedFrom?: Date;
  selectedTo?: Date;
  onSelectDay: (day: Date) => void;
  /**
   * The caller has to clear its own state here; the reset does not call `onClose`.
   */
  resetDates: () => void;
  /** The quick choices under the calendar. */
  showAvailabilityOptions: { show: boolean; showNow: boolean };
  /**
   * The radio buttons of the quick choices are drawn with `checked={false}`, so a choice shows
   * only through what the caller changes.
   */
  onClickNow: () => void;
  onClickToday: () => void;
  onClickTomorrow: () => void;
  onClose: () => void;
}

/** Chooses a day or a range of days. Every click leaves at once, so saving only closes. */
export function DatePickerOverlay(props: Props) {
  const { startDate, selectedFrom, selectedTo, onSelectDay, resetDates, showAvailabilityOptions, onClose } = props;
  const { t } = useTranslation();
  // `now` has to stay first, as `slice(1)` leaves it out when `showNow` is false.
  const options = [
    { value: 'now', label: t('SearchPage.DateFilter.availabilityNow'), choose: props.onClickNow },
    { value: 'today', label: t('SearchPage.DateFilter.availabilityToday'), choose: props.onClickToday },
    { value: 'tomorrow', label: t('SearchPage.DateFilter.availabilityTomorrow'), choose: props.onClickTomorrow },
  ];
  return (
    <ChooserModal
      className={styles.DatePickerModal}
      title={t('UserEnvironment.DatePicker.selectDate')}
      actions={
        <Button plain type="button" className={styles.Reset} onClick={resetDates}>
          {t('UserEnvironment.DatePicker.reset')}
        </Button>
      }
      saveText={t('UserEnvironment.DatePicker.save')}
      onSave={onClose}
      onClose={onClose}
    >
      <div className={styles.Choice}>
        <DateRangePicker
          className={styles.Calendar}
          startDate={startDate}
          selectedFrom={selectedFrom}
          selectedTo={selectedTo}
          onSelectDay={onSelectDay}
        />
        {showAvailabilityOptions.show && (
          <div role="radiogroup" aria-label={t('SearchPage.DateFilter.availabilityLabel')} className={styles.Options}>
            {options.slice(showAvailabilityOptions.showNow ? 0 : 1).map(({ value, label, choose }) => (
              <label key={value} className={styles.Option}>
                {/* A click on the row arrives here too, once. */}
                <RadioButton size="S" name="availability" value={value} checked={false} onClick={choose} />
                {label}
              </label>
            ))}
          </div>
        )}
      </div>
    </ChooserModal>
  );
}
