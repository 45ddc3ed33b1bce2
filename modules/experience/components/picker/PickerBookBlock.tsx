import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import { useBooking } from 'modules/experience/use-booking';
import { Button } from 'modules/ui/components/buttons/Button';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import box from '../book-block/DesktopBookBlock.module.css';
import { DesktopDateSelector } from '../book-block/DesktopDateSelector';
import { DesktopPeopleSelector } from '../book-block/DesktopPeopleSelector';
import { DesktopTimeSelector } from '../book-block/DesktopTimeSelector';
import line from '../book-block/HostLine.module.css';
import { ExperiencePrice } from '../book-block/ExperiencePrice';
import { KidsForFree } from '../book-block/KidsForFree';
import { RatingSummary } from '../reviews/RatingSummary';
import styles from './PickerBookBlock.module.css';
import type { Picker } from './use-picker';

/** Day, time and group for the chosen host, and the button that books them. What is missing opens in place of the booking. */
export function PickerBookBlock({ picker }: { picker: Picker }) {
  const { experience, selected, isPending, adults, children, date, time, allDays, timesOfDay } = picker;
  const { t } = useTranslation();
  const [open, setOpen] = useState<'date' | 'time' | 'people' | null>(null);
  const { isBooking, hasFailed, book } = useBooking(experience);
  const toggle = (selector: typeof open) => (isOpen: boolean) => setOpen(isOpen ? selector : null);

  const party = { nrOfAdults: adults, nrOfChildren: children };
  const isMissing = !selected?.isFree;
  const isDateMissing = isMissing && (!date || !selected?.days.includes(date));
  const press = () => {
    if (isDateMissing) setOpen(open === 'date' ? null : 'date');
    else if (isMissing || !date || !time) setOpen(open === 'time' ? null : 'time');
    else {
      Analytics.track('Experience page', 'Choose host', selected.firstName);
      book({ hostId: selected.id, date, time, adults, children });
    }
  };
  return (
    <div className={box.DesktopBookBlock}>
      <ExperiencePrice experience={experience} {...party} />
      <KidsForFree experience={experience} />
      <div className={box.Rating}>
        <RatingSummary localPickerPage experience={experience} selectedHost={selected} />
      </div>
      <div className={box.Selectors}>
        <DesktopDateSelector
          experience={experience}
          selectedDate={date}
          isUnavailable={isDateMissing}
          availableDates={allDays}
          markedDates={selected?.days}
          isOpen={open === 'date'}
          toggle={toggle('date')}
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
          isOpen={open === 'time'}
          toggle={toggle('time')}
        />
        <DesktopPeopleSelector experience={experience} {...party} isOpen={open === 'people'} toggle={toggle('people')} />
      </div>
      <LocalInfo picker={picker} isDateMissing={isDateMissing} />
      <Button gradient fullWidth size="L" type="button" data-test-id="BookButton" isLoading={isBooking} onClick={press}>
        {t(
          isMissing && !isPending
            ? 'ExperiencePage.OriginalsOverlay.checkAvailability'
            : 'ExperiencePage.BookBlock.pickMeAsYourLocal',
        )}
      </Button>
      {hasFailed && !isMissing && (
        <p role="alert" className={box.Failure}>
          {t('Errors.general')}
        </p>
      )}
    </div>
  );
}

/** Who it is booked with, or when else this host is there. */
function LocalInfo({ picker: { selected }, isDateMissing }: { picker: Picker; isDateMissing: boolean }) {
  const { t } = useTranslation();
  const writeDate = useDateText();
  if (!selected) return null;
  const { photo, firstName, personal_title, times, days } = selected;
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
            {t('ExperiencePage.HostSlide.firstAvailableTime')}: {times[0]}
          </p>
        )}
        {isDateMissing && days[0] && (
          <p className={styles.Next}>
            {t('ExperiencePage.HostSlide.firstAvailableDate')}: {writeDate(days[0], 'short')}
          </p>
        )}
      </div>
    </div>
  );
}
