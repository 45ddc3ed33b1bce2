/*
 * Fills the desktop booking box with selectors for date, time and people, and decides what its
 * button does. Selections go to the filter store and come back through the picker, from which the
 * flags here are worked out on each render. Those flags steer the button, its label, the error and
 * the host line together. A press books when the host is free, and otherwise turns to the choice
 * that still stands in the way.
 */
import { Analytics } from 'core/analytics/analytics';
import { hub } from 'core/hub';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { withColon } from 'core/i18n/with-colon';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { refreshTimes } from 'modules/experience/use-availability';
import { useBooking } from 'modules/experience/use-booking';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import { BookBox } from '../book-block/BookBox';
import { DesktopDateSelector } from '../book-block/DesktopDateSelector';
import { DesktopPeopleSelector } from '../book-block/DesktopPeopleSelector';
import { DesktopTimeSelector } from '../book-block/DesktopTimeSelector';
import line from '../book-block/HostLine.module.css';
import { useOpenChoice } from '../book-block/use-open-choice';
import { RatingSummary } from '../reviews/RatingSummary';
import styles from './PickerBookBlock.module.css';
import type { Picker } from './use-picker';

/** Day, time and group for the chosen host, and the button that books them. What is missing opens in place of the booking. */
export function PickerBookBlock({ picker }: { picker: Picker }) {
  const { experience, selected, isPending, adults, children, isTooLarge, date, time, allDays, timesOfDay } = picker;
  const { t } = useTranslation();
  const choices = useOpenChoice();
  // Kept under a name because the selector gets all of it, while the select handler below also
  // calls its onLeave.
  const dateDoor = choices.of('date');
  const { isBooking, error, book } = useBooking(experience, {
    onReserve: () => Analytics.track('Experience page', 'Choose host', selected?.firstName),
  });

  // True without a host, without a time, and also while times are loading. The button label
  // therefore tests isPending too, so that loading isn't presented as a host who can't come. An
  // error from booking is hidden as long as this holds.
  const isMissing = !selected?.isFree;
  // Tells a wrong day from a wrong time. If the host's days are the 3rd and the 5th, choosing the
  // 4th makes the date missing. Choosing the 3rd at 11:00, with times 09:00 and 10:00, leaves the
  // date valid and only the time to change.
  const isDateMissing = isMissing && (!date || !selected?.days.includes(date));
  const press = () => {
    // The date goes first because times belong to a day: there is no use in choosing a time on a
    // day this host doesn't have.
    if (isDateMissing) choices.turn('date');
    else if (isMissing || !date || !time) choices.turn('time');
    else book({ hostId: selected.id, date, time, adults, children });
  };
  /** Days and times are shown for one host, who is chosen with them. */
  const keep = (choice: { date?: DateString; time?: TimeString }) => {
    // Without an explicit choice, selected is just the first in line, and a new day or time can
    // sort somebody else to the front. While new times load there would be no fallback at all.
    // Fixing the host before the filter changes keeps the same person in the box.
    if (selected) picker.choose(selected);
    hub.flux.actions.experiencefilter.setDateTime(choice);
  };
  return (
    <BookBox
      experience={experience}
      nrOfAdults={adults}
      nrOfChildren={children}
      rating={<RatingSummary localPickerPage experience={experience} selectedHost={selected} />}
      host={<LocalInfo picker={picker} isDateMissing={isDateMissing} />}
      buttonText={t(
        isMissing && !isPending
          ? 'ExperiencePage.OriginalsOverlay.checkAvailability'
          : 'ExperiencePage.BookBlock.pickMeAsYourLocal',
      )}
      onPress={press}
      isBooking={isBooking}
      error={isMissing ? undefined : error}
    >
      <DesktopDateSelector
        selectedDate={date}
        isUnavailable={isDateMissing}
        days={allDays}
        markedDates={selected?.days}
        onSelect={(day) => {
          // Gets the picked day directly, since date still holds the previous one during this
          // handler.
          refreshTimes(experience, day);
          keep({ date: day });
          dateDoor.onLeave();
        }}
        {...dateDoor}
      >
        {selected && (
          <p className={styles.Caption}>
            {t('UserEnvironment.DatePicker.dateSelectorCaption', { hostName: selected.firstName })}
          </p>
        )}
      </DesktopDateSelector>
      <DesktopTimeSelector
        timesOfDay={timesOfDay}
        retry={picker.retryTimes}
        availableTimes={selected?.times ?? []}
        selectedTime={time}
        hostName={selected?.firstName}
        isOnline={experience.experienceType === 'online'}
        onSelect={(picked) => keep({ time: picked })}
        {...choices.of('time')}
      />
      <DesktopPeopleSelector
        experience={experience}
        nrOfAdults={adults}
        nrOfChildren={children}
        isTooLarge={isTooLarge}
        onChange={(nrOfAdults, nrOfChildren) => hub.flux.actions.experiencefilter.setGuests({ nrOfAdults, nrOfChildren })}
        {...choices.of('people')}
      />
    </BookBox>
  );
}

/** Who it is booked with, or when else this host is there. */
function LocalInfo({ picker: { selected }, isDateMissing }: { picker: Picker; isDateMissing: boolean }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  if (!selected) return null;
  const { photo, firstName, personal_title, times, days } = selected;
  // A wrong day counts as away even before the times are known, when selected.isAway is still
  // false. With the right day but 11:00 chosen against 09:00 and 10:00, the line offers 09:00 and
  // no other date.
  const isAway = isDateMissing || selected.isAway;
  return (
    <div className={line.HostLine} role="status">
      <Avatar size={56} url={photo} />
      <div>
        <p className={isAway ? styles.Away : styles.Chosen}>
          {t(isAway ? 'ExperiencePage.BookBlock.notAvailable' : 'ExperiencePage.BookBlock.yourSelection')}
        </p>
        <p>
          <b>{firstName}</b> {personal_title}
        </p>
        {isAway && times[0] && (
          <p className={styles.Next}>
            {withColon(t('ExperiencePage.HostSlide.firstAvailableTime'))} {times[0]}
          </p>
        )}
        {isDateMissing && days[0] && (
          <p className={styles.Next}>
            {withColon(t('ExperiencePage.HostSlide.firstAvailableDate'))} {writeDate(days[0], 'short')}
          </p>
        )}
      </div>
    </div>
  );
}
