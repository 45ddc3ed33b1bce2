/*
 * Draws two buttons that sum up the choice, one for day and time and one for the group. Neither
 * changes anything itself: each leads to an address under which PickerDialogs opens the matching
 * dialog. The first shows its prompt until both a date and a time are chosen.
 */
import clsx from 'clsx';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { experiencePath } from 'modules/experience/route-id';
import { CalendarIcon } from 'modules/icons/components/CalendarIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { ProfileIcon } from 'modules/icons/components/ProfileIcon';
import { getPeopleText } from 'modules/search/people-text';
import { NavigationButton } from 'modules/ui/components/buttons/NavigationButton';
import styles from './PickLocalFilters.module.css';
import type { Picker } from './use-picker';

/** What is chosen, each a way to change it. */
export function PickLocalFilters({ picker }: { picker: Picker }) {
  const { experience, selected, days, date, time, adults, children } = picker;
  // Marks the date button when the host can't make the chosen time, or when no date is chosen
  // although the days have loaded. A host with 09:00 and 10:00 is away at 11:00, so the button is
  // marked. While days load, a lacking date is not held against the guest.
  const isMissing = selected?.isAway || (!!days.data && !date);
  const { t } = useTranslation();
  const writeDate = useDateText();
  const { search } = useLocation();
  // Keeps the query, in which the picker holds group, date and time.
  const leadsTo = (filter: string) => ({ pathname: experiencePath(experience, `locals/filters/${filter}/`), search });
  return (
    <div className={styles.Filters}>
      <NavigationButton
        className={clsx(styles.Filter, isMissing && styles.Missing)}
        data-test-id="DateTimeNavButton"
        to={leadsTo('date-time')}
      >
        <CalendarIcon width={16} height={20} />
        <span className={styles.Text}>
          {date && time ? (
            <>
              {writeDate(date, 'short')}
              <i className={styles.Line}>|</i>
              {time}
            </>
          ) : (
            t('UserEnvironment.DatePicker.selectDate')
          )}
        </span>
        <ChevronIcon direction="bottom" width={10} height={6} />
      </NavigationButton>
      <NavigationButton className={styles.Filter} data-test-id="GuestsNavButton" to={leadsTo('guests')}>
        <ProfileIcon width={18} height={18} />
        <span className={styles.Text}>{getPeopleText(adults, children)}</span>
        <ChevronIcon direction="bottom" width={10} height={6} />
      </NavigationButton>
    </div>
  );
}
