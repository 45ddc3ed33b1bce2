/*
 * Lets a guest pick a day, a time and a group and books them with the host; with an 'invitation'
 * in the address it shows the invitation instead. The picks are kept in one state object, but the
 * day and time in use are worked out from it at each render, so that a day gone by or a time no
 * longer offered drops out. The day decides which times are loaded, and those decide whether the
 * time still holds. Pressing the button checks day, time and group size, in that order, before it
 * books.
 */
import { useState } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useQueryValues } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import type { DateString } from 'core/time/days';
import type { TimeString } from 'core/time/times';
import { USER_TIMEZONE_OFFSET } from 'core/time/user-timezone';
import { getAvailableTimes } from 'modules/experience/booking-choice';
import { BookBox } from 'modules/experience/components/book-block/BookBox';
import { DesktopDateSelector } from 'modules/experience/components/book-block/DesktopDateSelector';
import { DesktopPeopleSelector } from 'modules/experience/components/book-block/DesktopPeopleSelector';
import { DesktopTimeSelector } from 'modules/experience/components/book-block/DesktopTimeSelector';
import { InvitationBlock } from 'modules/experience/components/book-block/InvitationBlock';
import { useOpenChoice } from 'modules/experience/components/book-block/use-open-choice';
import { RatingSummary } from 'modules/experience/components/reviews/RatingSummary';
import { fetchTimes, refreshTimes, useTimesOfDay } from 'modules/experience/use-availability';
import { useBooking } from 'modules/experience/use-booking';
import { useBookableDays, useToday } from 'modules/experience/use-days';
import { PRIVATE_NOTE } from 'modules/online/group-texts';
import { getOnlineHost } from 'modules/experience/online-host';
import { Loaded } from 'modules/page/components/Loaded';
import { LargerGroupNote } from './LargerGroupNote';
import styles from './OnlineBookBlock.module.css';

const PROBLEMS = {
  date: 'Please fill in a date',
  time: 'Please fill in a time',
  booking: 'Couldn’t book this experience',
};

/** The way to book an online experience; or, for who was invited, to somebody's booking. */
export function OnlineBookBlock({ experience }: { experience: Experience }) {
  // Only the presence of the key counts, so an 'invitation' without a value leads there too. As
  // Booking is a component of its own, its hooks don't run for who was invited.
  const isInvited = useQueryValues().has('invitation');
  return isInvited ? <InvitationBlock experience={experience} /> : <Booking experience={experience} />;
}

/**
 * The raw picks, with null for what isn't picked yet. Show and book the `date` and `time` that
 * Booking derives from them, not these.
 */
interface Choice {
  date: DateString | null;
  time: TimeString | null;
  adults: number;
  children: number;
}

/** Days and times are those of the guest's own clock. The group begins as the page's, and from then on is the box's own. */
function Booking({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  const choices = useOpenChoice();
  const [choice, setChoice] = useState<Choice>(() => {
    const { adults, children } = hub.flux.store('ExperienceFilterStore').getFilters();
    return { date: null, time: null, adults, children };
  });
  const [problem, setProblem] = useState<keyof typeof PROBLEMS>();
  const { adults, children } = choice;
  const today = useToday();
  // A picked day can pass while the page stays open. It then counts as not picked, and its times
  // are no longer asked for.
  const date = choice.date && choice.date >= today ? choice.date : null;
  // Children count as much as adults. With a maximum of 8, a group of 6 and 2 still fits, while 6
  // and 3 make 9 and are too many.
  const isTooLarge = adults + children > experience.maxPeople;
  const host = getOnlineHost(experience);
  const days = useBookableDays(experience);
  const dateDoor = choices.of('date');
  const timesOfDay = useTimesOfDay(experience, date);
  const offered = getAvailableTimes(timesOfDay?.data, host.id);
  /** By somebody else, since it was chosen. */
  const isTaken = timesOfDay?.status === LOADING_STATUS.LOADED && !!choice.time && !offered.includes(choice.time);
  // The pick is dropped only once the times have loaded; while they load, `offered` may lack it
  // without its being taken. The state keeps the pick, so it counts again if the time comes back
  // into the offer.
  const time = isTaken ? null : choice.time;
  const { isBooking, error, book } = useBooking(experience);

  const change = (changes: Partial<Choice>) => {
    // Each call starts from the choice of this render, so a second call in the same handler would
    // undo the first. Changes that belong together have to go in one call.
    setChoice({ ...choice, ...changes });
    // This also hides the message of a failed booking, which shows only while the problem is
    // 'booking'.
    setProblem(undefined);
  };
  const press = () => {
    // The first gap wins: with neither day nor time, the guest is asked for the day. 'booking' is
    // set even when nothing is wrong yet, and stays invisible until `useBooking` gives an error to
    // show with it.
    setProblem(!date ? 'date' : !time ? 'time' : 'booking');
    if (!date || !time) return;
    // A group that is too large doesn't get as far as booking; the press goes to the choice of
    // people instead.
    if (isTooLarge) choices.turn('people');
    else book({ hostId: host.id, date, time, adults, children });
  };
  const party = { experience, nrOfAdults: adults, nrOfChildren: children };
  return (
    <>
      <BookBox
        {...party}
        rating={<RatingSummary experience={experience} />}
        host={
          <p role="alert" className={styles.Problem}>
            {problem === 'booking' ? error && `${PROBLEMS.booking}. ${error}` : problem && PROBLEMS[problem]}
          </p>
        }
        buttonText={t('ExperiencePage.BookBlock.bookNow')}
        onPress={press}
        isBooking={isBooking}
      >
        <DesktopDateSelector
          selectedDate={date}
          isUnavailable={!date}
          days={days.data ?? []}
          onSelect={(picked) => {
            refreshTimes(experience, picked);
            // The time was picked from the old day's offer, so it goes along with that day.
            change({ date: picked, time: null });
            dateDoor.onLeave();
          }}
          {...dateDoor}
        >
          <Loaded from={days}>{() => null}</Loaded>
        </DesktopDateSelector>
        <div>
          <DesktopTimeSelector
            timesOfDay={timesOfDay}
            retry={() => date && fetchTimes(experience, date)}
            availableTimes={offered}
            selectedTime={time}
            hostName={host.firstName}
            onSelect={(picked) => change({ time: picked })}
            {...choices.of('time')}
          />
          <p className={styles.Timezone}>{t('UserEnvironment.DatePicker.timezone', { offset: USER_TIMEZONE_OFFSET })}</p>
        </div>
        <DesktopPeopleSelector
          {...party}
          isTooLarge={isTooLarge}
          onChange={(nrOfAdults, nrOfChildren) => change({ adults: nrOfAdults, children: nrOfChildren })}
          {...choices.of('people')}
        >
          {adults === experience.maxPeople && <LargerGroupNote />}
        </DesktopPeopleSelector>
      </BookBox>
      {experience.maxPeople > 1 && <p className={styles.Invites}>{PRIVATE_NOTE}</p>}
    </>
  );
}
