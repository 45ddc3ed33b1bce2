/*
 * Shows a button with the chosen starting time and, in a popover, the times that can be picked.
 * The times, the choice and the open state come in as props, and each change goes out through
 * callbacks. The load entry of the day decides whether the popover holds dots, a failure with a
 * retry, a notice that nothing is left, or the list. Picking a time hands it up and then leaves
 * the choice, which closes the popover.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import type { StartingTimesByHost } from 'core/records/agenda';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { LoadEntry } from 'core/store/load-entry';
import type { TimeString } from 'core/time/times';
import { USER_TIMEZONE_OFFSET } from 'core/time/user-timezone';
import { countFreeHosts } from 'modules/experience/booking-choice';
import { ClockIcon } from 'modules/icons/components/ClockIcon';
import { LoadFailed } from 'modules/page/components/Loaded';
import { useTimeStop } from 'modules/ui/components/dates/use-time-stop';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { Popover } from 'modules/ui/components/layers/Popover';
import styles from './DesktopTimeSelector.module.css';
import { SelectorDropdownButton } from './SelectorDropdownButton';
import selector from './Selector.module.css';
import type { ChoiceDoor } from './use-open-choice';

interface Props extends ChoiceDoor {
  /** The times of all hosts on the chosen day. Absent without a day. */
  timesOfDay?: LoadEntry<StartingTimesByHost | null>;
  retry: () => void;
  /** Those that can be chosen. */
  availableTimes: readonly TimeString[];
  /**
   * Null until a time is picked. It may also be a time that availableTimes lacks, for example
   * after a change of day, and then counts as not chosen once the day is loaded.
   */
  selectedTime: TimeString | null;
  /** Absent while there is a choice of hosts: each time then says how many are free. */
  hostName?: string;
  /** The times are those of the guest's own clock, and the list says so. */
  isOnline?: boolean;
  onSelect: (time: TimeString) => void;
}

export function DesktopTimeSelector(props: Props) {
  const { timesOfDay, retry, availableTimes, selectedTime, hostName, isOnline, onSelect, isOpen, onTurn, onLeave } = props;
  const { t } = useTranslation();
  // Neither this nor hasFailed holds while the entry is on its way or when there is no entry. The
  // dots below therefore also ask for timesOfDay itself, so that nothing seems to load without a
  // day.
  const isThere = timesOfDay?.status === LOADING_STATUS.LOADED;
  const hasFailed = timesOfDay?.status === LOADING_STATUS.FAILED;
  // Decides what the button says. While the day is not loaded, the chosen time stays on the button
  // unchecked. Once it is loaded, a time that isn't offered gives way to the request to select
  // one, and the button is marked as an error.
  const isOffered = selectedTime !== null && availableTimes.includes(selectedTime);

  const asStop = useTimeStop(availableTimes, selectedTime);
  const select = (time: TimeString) => {
    // The new time goes up before the choice is left, as leaving closes the list and tells the
    // owner that the choice is over.
    onSelect(time);
    onLeave();
  };
  return (
    <div className={selector.Selector} data-test-id="BookBlockTimeSelector">
      <SelectorDropdownButton
        disabled={!availableTimes.length && !hasFailed}
        error={(isThere && !isOffered) || hasFailed}
        isOpen={isOpen}
        onClick={onTurn}
      >
        <ClockIcon width={19} height={19} />
        {selectedTime && (isOffered || !isThere) ? selectedTime : t('UserEnvironment.DatePicker.selectTime')}
      </SelectorDropdownButton>
      <Popover noBackdrop name="timeSelector" show={isOpen} className={styles.Popover} onClose={onLeave}>
        {hostName && availableTimes.length > 0 && (
          <p className={styles.Title}>{t('UserEnvironment.DatePicker.timeSelectorTitle', { hostName })}</p>
        )}
        {isOnline && availableTimes.length > 0 && (
          <p className={styles.Title}>{t('UserEnvironment.DatePicker.timezone', { offset: USER_TIMEZONE_OFFSET })}</p>
        )}
        {hasFailed && <LoadFailed retry={retry} />}
        {!isThere && !hasFailed && timesOfDay && <LoadingDots />}
        {isThere && availableTimes.length === 0 && <p className={styles.Title}>{t('ExperiencePage.BookBlock.notAvailable')}</p>}
        {availableTimes.map((time) => {
          // With a named host there is nothing to count, and 0 hides the note. Otherwise a count
          // of 1 takes the singular text and a count of 3 the plural one with its number. The
          // empty object stands in for data that is absent or null.
          const free = hostName ? 0 : countFreeHosts(timesOfDay?.data ?? {}, time);
          // The props from asStop are spread before the button's own, so type, data-time, the
          // pressed state, the class and the click handler below win over any of the same name.
          return (
            <button
              key={time}
              {...asStop(time)}
              type="button"
              data-time={time}
              aria-pressed={time === selectedTime}
              className={clsx(styles.Time, time === selectedTime && styles.Selected)}
              onClick={() => select(time)}
            >
              {time}
              {free > 0 && (
                <span className={styles.Free}>
                  {t(free === 1 ? 'Common.localAvailable' : 'Common.localsAvailable', { number: free })}
                </span>
              )}
            </button>
          );
        })}
      </Popover>
    </div>
  );
}
