/*
 * Lets a guest choose day, time and group beside the experience, and then either books or leads on
 * to the choice of a local. Choices go into the shared store through its actions and come back
 * through useAvailability; the component keeps no copy. From them it derives the host, the times
 * on offer and whether the day can be booked, and these decide what the button does. Invited
 * guests get a different block instead.
 */
import { useMemo, type Ref } from 'react';
import { withQueryValues } from 'core/http/address';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useQueryValues } from 'core/navigation/router';
import type { DateString } from 'core/time/days';
import { getAvailableTimes, getBookingHost } from 'modules/experience/booking-choice';
import type { PageSubject } from 'modules/experience/page-subject';
import { experiencePath } from 'modules/experience/route-id';
import { fetchTimes, refreshTimes, useAvailability } from 'modules/experience/use-availability';
import { useBooking } from 'modules/experience/use-booking';
import { useDays, useHostDays } from 'modules/experience/use-days';
import { RatingSummary } from '../reviews/RatingSummary';
import { BookBox } from './BookBox';
import { DesktopDateSelector } from './DesktopDateSelector';
import { DesktopPeopleSelector } from './DesktopPeopleSelector';
import { DesktopTimeSelector } from './DesktopTimeSelector';
import { PickALocalInfo, WithHostInfo } from './HostLine';
import { InvitationBlock } from './InvitationBlock';
import { NotAvailableBlock } from './NotAvailableBlock';
import { reportBookButton } from './selector-events';
import { useReportedChoices } from './use-reported-choices';

interface Props {
  subject: PageSubject;
  /** Gets the box, whose height others go by. */
  setRef?: Ref<HTMLDivElement>;
}

/** The way to book an experience; or, for who was invited, to somebody's booking. */
export function DesktopBookBlock(props: Props) {
  const isInvited = useQueryValues().has('invitation');
  // The booking is a component of its own so that its hooks don't run for an invited guest.
  return isInvited ? <InvitationBlock experience={props.subject.experience} ref={props.setRef} /> : <Booking {...props} />;
}

function Booking({ subject, setRef }: Props) {
  const { experience, isOriginals, preferredHost } = subject;
  const { t } = useTranslation();
  // These are the values that hold, which may differ from what the guest picked. Date and time can
  // be null.
  const { adults, children, isTooLarge, date, time, host: selectedHost, timesOfDay } = useAvailability(experience);
  const { choices, report } = useReportedChoices({ adults, children });
  const sharedDays = useDays(experience);
  // Without a preferred host there may be no days here, which the code below takes as no
  // restriction.
  const hostDays = useHostDays(experience, preferredHost?.id);
  /** The host for whom the guest came may be free on further ones. */
  const days = useMemo(() => [...new Set([...sharedDays, ...(hostDays ?? [])])].sort(), [sharedDays, hostDays]);
  const { isBooking, error, book } = useBooking(experience);

  const party = { experience, nrOfAdults: adults, nrOfChildren: children };
  // The preferred host wins over the selected one, and the leading account steps in where neither
  // fits.
  const host = getBookingHost(experience, preferredHost, selectedHost);
  // Where a local is picked later, the times of all hosts count; otherwise only those of the host
  // booked with. Until the times have come, the list is empty.
  const offered = getAvailableTimes(timesOfDay?.data, isOriginals ? undefined : host.id);
  // A time can be set and still not be on offer, for instance one picked before the day was
  // changed.
  const isOffered = time !== null && offered.includes(time);
  // Stricter than the calendar if the preferred host's days are known. With shared days 5 and 8
  // and host days 8 and 12, the calendar offers 5, 8 and 12, but 5 isn't free: it can be picked,
  // and counts as unavailable.
  const isFree = (day: DateString) => (hostDays ?? days).includes(day);
  const isDateUnavailable = !date || !isFree(date);
  const { setDate, setTime, setGuests } = hub.flux.actions.experiencefilter;
  const dateDoor = choices.of('date');

  // Works with the day it is given, because date still holds the former choice until the next
  // render.
  const selectDate = (day: DateString) => {
    refreshTimes(experience, day);
    setDate({ date: day });
    report.date(day, days);
    // On a day without the host, the others are offered below the calendar.
    if (!hostDays || isFree(day)) dateDoor.onLeave();
  };
  const goToLocals = () => {
    const { search } = browserHistory.location;
    const [hostId, preferredLanguage] = ['hostId', 'preferredLanguage'].map((name) => new URLSearchParams(search).get(name));
    // Day, time and group are taken from the values that hold, the host and language from the
    // current address. Other query values aren't copied.
    const query = { date, hostId, preferredLanguage, time, adults, children };
    browserHistory.push(withQueryValues(experiencePath(experience, 'locals/'), query));
  };
  const press = () => {
    reportBookButton(isOriginals ? 'Pick your favorite local' : 'Book now');
    // The day is checked before the time, since the times depend on it. Past both checks neither
    // date nor time is null, which booking needs. A missing choice turns to its selector and ends
    // the press there, so a guest may press several times before anything is booked.
    if (isDateUnavailable) choices.turn('date');
    else if (!isOffered) choices.turn('time');
    else if (isOriginals) goToLocals();
    else book({ hostId: host.id, date, time, adults, children });
  };
  // The line about locals gets the time only if it is on offer, else null. The time selector gets
  // it as it stands, next to the list of offered ones.
  return (
    <BookBox
      ref={setRef}
      {...party}
      rating={<RatingSummary experience={experience} />}
      host={
        isOriginals ? (
          <PickALocalInfo experience={experience} times={timesOfDay?.data} selectedTime={isOffered ? time : null} />
        ) : (
          <WithHostInfo host={host} />
        )
      }
      buttonText={t(isOriginals ? 'ExperiencePage.BookBlock.pickYourFavoriteLocal' : 'ExperiencePage.BookBlock.bookNow')}
      onPress={press}
      isBooking={isBooking}
      error={error}
    >
      <DesktopDateSelector selectedDate={date} isUnavailable={isDateUnavailable} days={days} onSelect={selectDate} {...dateDoor}>
        {preferredHost && date && isDateUnavailable && (
          <NotAvailableBlock experience={experience} preferredHost={preferredHost} selectedDate={date} />
        )}
      </DesktopDateSelector>
      <DesktopTimeSelector
        timesOfDay={timesOfDay}
        retry={() => date && fetchTimes(experience, date)}
        availableTimes={offered}
        selectedTime={time}
        hostName={isOriginals ? undefined : host.firstName}
        onSelect={(picked) => {
          // Reported along with the times that were on offer at that moment.
          report.time(picked, offered);
          setTime({ time: picked });
        }}
        {...choices.of('time')}
      />
      <DesktopPeopleSelector
        {...party}
        isTooLarge={isTooLarge}
        onChange={(nrOfAdults, nrOfChildren) => {
          report.group({ adults: nrOfAdults, children: nrOfChildren });
          setGuests({ nrOfAdults, nrOfChildren });
        }}
        {...choices.of('people')}
      />
    </BookBox>
  );
}
