/*
 * Asks for the size of the group and then books, using the day, time and guests that
 * useAvailability gives. It needs a day and a time and sends the guest back to the previous step
 * without them. If the chosen time turns out to be gone, the same button leads back there instead
 * of booking.
 */
import { Analytics } from 'core/analytics/analytics';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation } from 'core/navigation/router';
import type { Experience } from 'core/records/experience';
import { getBookingHost } from '../booking-choice';
import { PeopleSelectorOverlay } from 'modules/search/components/guests/PeopleSelectorOverlay';
import { ExperienceAtAddress } from '../components/page/ExperienceAtAddress';
import { getPageSubject } from '../page-subject';
import { experiencePath } from '../route-id';
import { useAvailability } from '../use-availability';
import { useBooking } from '../use-booking';

/** The second step of a booking in narrow windows: the group. It ends in a reservation. */
export default function ExperienceGuestsPage() {
  return <ExperienceAtAddress>{(experience) => <Guests experience={experience} />}</ExperienceAtAddress>;
}

function Guests({ experience }: { experience: Experience }) {
  const { t } = useTranslation();
  const { search } = useLocation();
  const { date, time, adults, children, isTooLarge, host: selectedHost, timesOfDay } = useAvailability(experience);
  const party = { adults, children };
  const { isBooking, error, book } = useBooking(experience);
  const { preferredHost } = getPageSubject(experience, new URLSearchParams(search).get('hostId'));
  const host = getBookingHost(experience, preferredHost, selectedHost);

  // Keeps the query, so that a hostId in it survives the way back. Redirect, close button and the
  // button for a taken time all lead here.
  const dateAndTime = experiencePath(experience, 'filters/date-time/') + search;
  // Opened by its address: the day and the time come first.
  if (!date || !time) return <Redirect to={dateAndTime} />;
  // Holds only once the day's times have loaded: while they load or after they fail, the guest can
  // still go on. A day on which the host has no entry counts as taken.
  const isTaken = timesOfDay?.status === LOADING_STATUS.LOADED && !timesOfDay.data?.[host.id]?.includes(time);
  const next = () => {
    Analytics.track('Experience page', 'Click', 'Check your details');
    book({ hostId: host.id, date, time, ...party });
  };
  // Shown last: a taken time comes before an error from booking, and that before the limit.
  const limit = isTooLarge ? t('ExperiencePage.BookBlock.maxGroupSize', { maxPeople: experience.maxPeople }) : undefined;
  return (
    <PeopleSelectorOverlay
      {...party}
      maxPeople={experience.maxPeople || 8}
      experience={experience}
      buttonText={t(isTaken ? 'ExperiencePage.OriginalsOverlay.checkAvailability' : 'Forms.Buttons.next')}
      isSaving={isBooking}
      error={isTaken ? t('ExperiencePage.Host.unavailableDateAndTime') : (error ?? limit)}
      onNumberOfPeopleChanged={(nrOfAdults, nrOfChildren) =>
        hub.flux.actions.experiencefilter.setGuests({ nrOfAdults, nrOfChildren })
      }
      onSave={isTaken ? () => browserHistory.replace(dateAndTime) : next}
      onClose={() => browserHistory.goBack(dateAndTime)}
    />
  );
}
