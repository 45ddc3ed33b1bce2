import { useState, type Ref } from 'react';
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
import { Button } from 'modules/ui/components/buttons/Button';
import { RatingSummary } from '../reviews/RatingSummary';
import styles from './DesktopBookBlock.module.css';
import { DesktopDateSelector } from './DesktopDateSelector';
import { DesktopPeopleSelector } from './DesktopPeopleSelector';
import { DesktopTimeSelector } from './DesktopTimeSelector';
import { PickALocalInfo, WithHostInfo } from './HostLine';
import { InvitationBlock } from './InvitationBlock';
import { ExperiencePrice } from './ExperiencePrice';
import { KidsForFree } from './KidsForFree';
import { reportBookButton } from './selector-events';

/** The price, the choice of day, time and group, and the way to book them. */
export function DesktopBookBlock({ subject, setRef }: { subject: PageSubject; setRef?: Ref<HTMLDivElement> }) {
  const isInvited = new URLSearchParams(useLocation().search).has('invitation');
  return (
    <div ref={setRef} className={styles.DesktopBookBlock}>
      {isInvited ? <InvitationBlock experience={subject.experience} /> : <Booking subject={subject} />}
    </div>
  );
}

function Booking({ subject }: { subject: PageSubject }) {
  const { experience, isOriginals, preferredHost } = subject;
  const { t } = useTranslation();
  const [open, setOpen] = useState<'date' | 'time' | 'people' | null>(null);
  const { adults, children, date, time, host: selectedHost, timesOfDay } = useAvailability(experience);
  const hostDays = useHostDays(experience.id, preferredHost?.id);
  const { isBooking, hasFailed, book } = useBooking(experience);

  const host = getBookingHost(experience, preferredHost, selectedHost);
  const offered = getAvailableTimes(timesOfDay?.data, isOriginals ? undefined : host.id);
  const isOffered = time !== null && offered.includes(time);
  const isDateUnavailable = !date || !(hostDays ?? experience.availabledates).includes(date);
  const toggle = (selector: typeof open) => (isOpen: boolean) => setOpen(isOpen ? selector : null);

  const goToLocals = () => {
    const { search } = browserHistory.location;
    const [hostId, preferredLanguage] = ['hostId', 'preferredLanguage'].map((name) => new URLSearchParams(search).get(name));
    const query = { date, hostId, preferredLanguage, time, adults, children };
    browserHistory.push(withQueryValues(experiencePath(experience, 'locals/'), query));
  };
  const press = () => {
    reportBookButton(isOriginals ? 'Pick your favorite local' : 'Book now');
    if (isDateUnavailable) setOpen(open === 'date' ? null : 'date');
    else if (!isOffered) setOpen(open === 'time' ? null : 'time');
    else if (isOriginals) goToLocals();
    else book({ hostId: host.id, date, time, adults, children });
  };
  return (
    <>
      <ExperiencePrice experience={experience} nrOfAdults={adults} nrOfChildren={children} />
      <KidsForFree experience={experience} />
      <div className={styles.Rating}>
        <RatingSummary experience={experience} />
      </div>
      <div className={styles.Selectors}>
        <DesktopDateSelector
          experience={experience}
          preferredHost={preferredHost}
          selectedDate={date}
          isUnavailable={isDateUnavailable}
          availableDates={experience.availabledates}
          hostDays={hostDays}
          isOpen={open === 'date'}
          toggle={toggle('date')}
        />
        <DesktopTimeSelector
          timesOfDay={timesOfDay}
          retry={() => date && fetchTimes(experience, date)}
          availableTimes={offered}
          selectedTime={time}
          hostName={isOriginals ? undefined : host.firstName}
          isOnline={experience.experienceType === 'online'}
          isOpen={open === 'time'}
          toggle={toggle('time')}
        />
        <DesktopPeopleSelector
          experience={experience}
          nrOfAdults={adults}
          nrOfChildren={children}
          isOpen={open === 'people'}
          toggle={toggle('people')}
        />
      </div>
      {isOriginals ? (
        <PickALocalInfo experience={experience} times={timesOfDay?.data} selectedTime={isOffered ? time : null} />
      ) : (
        <WithHostInfo host={host} />
      )}
      <Button gradient fullWidth size="L" type="button" data-test-id="BookButton" isLoading={isBooking} onClick={press}>
        {t(isOriginals ? 'ExperiencePage.BookBlock.pickYourFavoriteLocal' : 'ExperiencePage.BookBlock.bookNow')}
      </Button>
      {hasFailed && (
        <p role="alert" className={styles.Failure}>
          {t('Errors.general')}
        </p>
      )}
    </>
  );
}
