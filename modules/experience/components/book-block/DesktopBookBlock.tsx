import type { Ref } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { withQueryValues } from 'core/http/address';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { getAvailableTimes, getBookingHost } from 'modules/experience/booking-choice';
import type { PageSubject } from 'modules/experience/page-subject';
import { experiencePath } from 'modules/experience/route-id';
import { fetchTimes, useAvailability } from 'modules/experience/use-availability';
import { useBooking } from 'modules/experience/use-booking';
import { useHostDays } from 'modules/experience/use-host-days';
import { RatingSummary } from '../reviews/RatingSummary';
import { BookBox } from './BookBox';
import { DesktopDateSelector } from './DesktopDateSelector';
import { DesktopPeopleSelector } from './DesktopPeopleSelector';
import { DesktopTimeSelector } from './DesktopTimeSelector';
import { PickALocalInfo, WithHostInfo } from './HostLine';
import { InvitationBlock } from './InvitationBlock';
import { reportBookButton } from './selector-events';
import { useOpenChoice } from './use-open-choice';

interface Props {
  subject: PageSubject;
  /** Gets the box, whose height others go by. */
  setRef?: Ref<HTMLDivElement>;
}

/** The way to book an experience; or, for who was invited, to somebody's booking. */
export function DesktopBookBlock(props: Props) {
  const isInvited = new URLSearchParams(useLocation().search).has('invitation');
  return isInvited ? <InvitationBlock experience={props.subject.experience} ref={props.setRef} /> : <Booking {...props} />;
}

function Booking({ subject, setRef }: Props) {
  const { experience, isOriginals, preferredHost } = subject;
  const { t } = useTranslation();
  const choices = useOpenChoice();
  const { adults, children, date, time, host: selectedHost, timesOfDay } = useAvailability(experience);
  const hostDays = useHostDays(experience.id, preferredHost?.id);
  const { isBooking, hasFailed, book } = useBooking(experience);

  const party = { experience, nrOfAdults: adults, nrOfChildren: children };
  const host = getBookingHost(experience, preferredHost, selectedHost);
  const offered = getAvailableTimes(timesOfDay?.data, isOriginals ? undefined : host.id);
  const isOffered = time !== null && offered.includes(time);
  const isDateUnavailable = !date || !(hostDays ?? experience.availabledates).includes(date);

  const goToLocals = () => {
    const { search } = browserHistory.location;
    const [hostId, preferredLanguage] = ['hostId', 'preferredLanguage'].map((name) => new URLSearchParams(search).get(name));
    const query = { date, hostId, preferredLanguage, time, adults, children };
    browserHistory.push(withQueryValues(experiencePath(experience, 'locals/'), query));
  };
  const press = () => {
    reportBookButton(isOriginals ? 'Pick your favorite local' : 'Book now');
    if (isDateUnavailable) choices.flip('date');
    else if (!isOffered) choices.flip('time');
    else if (isOriginals) goToLocals();
    else book({ hostId: host.id, date, time, adults, children });
  };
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
      hasFailed={hasFailed}
    >
      <DesktopDateSelector
        experience={experience}
        preferredHost={preferredHost}
        selectedDate={date}
        isUnavailable={isDateUnavailable}
        availableDates={experience.availabledates}
        hostDays={hostDays}
        {...choices.of('date')}
      />
      <DesktopTimeSelector
        timesOfDay={timesOfDay}
        retry={() => date && fetchTimes(experience, date)}
        availableTimes={offered}
        selectedTime={time}
        hostName={isOriginals ? undefined : host.firstName}
        isOnline={experience.experienceType === 'online'}
        {...choices.of('time')}
      />
      <DesktopPeopleSelector {...party} {...choices.of('people')} />
    </BookBox>
  );
}
