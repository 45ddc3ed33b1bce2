import { useState } from 'react';
import { FAILED_TRIP_STATUSES } from 'core/constants/trip-status';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { Page } from 'modules/page/components/Page';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import { NewDateForm } from '../components/reschedule/NewDateForm';
import styles from '../components/reschedule/Reschedule.module.css';

/** Where a guest finds another date for a booking, by choice or because the host has asked for one. */
export default function ReschedulePage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  const title = t('UserEnvironment.RescheduleModal.titleNewDateTime');
  return (
    <>
      <TopBar onBack={() => browserHistory.goBack(`/manage-booking/${bookingId}/`)} />
      <ForGuest>
        <Page column="none" className={styles.Page} title={title} heading={title}>
          <HeldBooking key={bookingId} id={bookingId}>
            {(booking) => <NewDate booking={booking} />}
          </HeldBooking>
        </Page>
      </ForGuest>
    </>
  );
}

const isOver = ({ status, datePassed }: Booking) => datePassed || (FAILED_TRIP_STATUSES as readonly string[]).includes(status);

function NewDate({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  const state = useLocation().state as { userRequest?: string } | null;
  const [hostId] = useState(booking.host_id);
  const path = `/reschedule/${booking.id}`;
  if (booking.status === 'CANCELLEDBYHOST') return <Redirect to={`${path}/cancel-success/`} state={{ refunded: true }} />;
  if (booking.host_id !== hostId) return <Redirect to={`${path}/new-host/`} />;
  if (!isOver(booking)) return <NewDateForm booking={booking} userRequest={state?.userRequest} />;
  return (
    <>
      <p>{t('ManageBooking.Reschedule.notPossible')}</p>
      <LinkButton to={`/schedule/${booking.id}/details/`} replace invertedBorder className={styles.Explain}>
        {t('UserEnvironment.ActionText.seeBookingDetails')}
      </LinkButton>
    </>
  );
}
