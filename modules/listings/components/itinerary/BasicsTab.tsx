/*
 * Lays out the basics tab of an itinerary: it takes the record apart and hands each block the part
 * that it shows. The blocks decide for themselves whether they have something to show, so some of
 * them may render nothing. No state is kept here; a new itinerary simply flows down.
 */
import type { Itinerary } from 'core/records/itinerary';
import { TabbedSection } from '../tabs/TabbedLayout';
import styles from './Blocks.module.css';
import { ItineraryMeetingPoint } from './ItineraryMeetingPoint';
import { ItineraryPointsOfInterest } from './ItineraryPointsOfInterest';
import { ItineraryStartingTimes } from './ItineraryStartingTimes';
import { ItineraryUsefulReads } from './ItineraryUsefulReads';
import { NutshellDetails } from './NutshellDetails';
import { OtherLocals } from './OtherLocals';

export function BasicsTab({ itinerary }: { itinerary: Itinerary }) {
  // The tier and concept go to the useful reads, which look up articles by them.
  const { details, startingTimes, meetingPoint, pointsOfInterest, tier, concept, hosts } = itinerary;
  return (
    <TabbedSection id="basics">
      <div className={styles.Blocks}>
        <NutshellDetails
          className={styles.Aside}
          duration={details.duration}
          hostCriteria={details.hostCriteria}
          area={details.district}
          maxGuests={details.maxNumberOfGuests}
        />
        <ItineraryStartingTimes startingTimes={startingTimes} />
        <ItineraryMeetingPoint {...meetingPoint} guestPickup={details.guestPickup} />
        <ItineraryPointsOfInterest pointsOfInterest={pointsOfInterest} />
        <ItineraryUsefulReads tier={tier} concept={concept} />
        <OtherLocals hosts={hosts} />
      </div>
    </TabbedSection>
  );
}
