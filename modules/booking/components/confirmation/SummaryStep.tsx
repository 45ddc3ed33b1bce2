/*
 * Shows the trip details as a step of its own and leads on to the language. No `onBack` is given,
 * so this step offers no way back, and going on adds a history entry.
 */
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { confirmationEvents } from 'modules/booking/confirmation-events';
import { stepPath } from 'modules/booking/confirmation-steps';
import { TripCard, TripDetails } from '../trip/TripDetails';
import { StepLayout } from './StepLayout';
import styles from './SummaryStep.module.css';

/** What has been booked. In wide windows it stands beside every step. */
export const SummaryStep = ({ trip }: { trip: Trip }) => (
  <StepLayout
    trip={trip}
    onNext={() => {
      confirmationEvents.leaveSummary();
      browserHistory.push(stepPath(trip.id, 'language'));
    }}
  >
    <TripCard className={styles.Trip}>
      <TripDetails trip={trip} />
    </TripCard>
  </StepLayout>
);
