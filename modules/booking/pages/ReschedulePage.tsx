/*
 * Decides whether a guest may pick a new date, and leaves for another page when the booking has
 * changed in a way that makes the choice pointless. NewDate runs these checks in order: cancelled
 * by the host, handed to another host, then whether this viewer can still move it. Only a booking
 * that passes them gets the form; otherwise a short explanation links to the details.
 */
import { useState } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Redirect } from 'core/navigation/redirect';
import { useLocation, useParams } from 'core/navigation/router';
import type { Booking } from 'core/records/booking';
import { useAccount } from 'modules/auth/use-account';
import { Page } from 'modules/page/components/Page';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { ForGuest } from '../components/ForGuest';
import { HeldBooking } from '../components/HeldBooking';
import { NewDateForm } from '../components/reschedule/NewDateForm';
import styles from '../components/reschedule/Reschedule.module.css';
import { progressOf } from '../trip-progress';
import { isOnline } from '../trip-values';

/** Where a guest finds another date for a booking, by choice or because the host has asked for one. */
export default function ReschedulePage() {
  const { t } = useTranslation();
  const { bookingId = '' } = useParams();
  const title = t('UserEnvironment.RescheduleModal.titleNewDateTime');
  // The key mounts everything below afresh for another booking. NewDate remembers a host in its
  // state, and without the key it could compare one booking's host with that of another.
  return (
    <ForGuest>
      <TopBar onBack={() => browserHistory.goBack(`/manage-booking/${bookingId}/`)} />
      <Page column="none" className={styles.Page} title={title} heading={title}>
        <HeldBooking key={bookingId} id={bookingId}>
          {(booking) => <NewDate booking={booking} />}
        </HeldBooking>
      </Page>
    </ForGuest>
  );
}

function NewDate({ booking }: { booking: Booking }) {
  const { t } = useTranslation();
  // The state is null when the address is opened directly, and the empty object keeps the
  // destructuring from throwing.
  const { userRequest } = (useLocation().state as { userRequest?: string } | null) ?? {};
  const accountId = useAccount().account?.id;
  // Keeps the host from the first render. A later record with another host_id shows that the
  // booking was handed on while the page was open.
  const [hostId] = useState(booking.host_id);
  const path = `/reschedule/${booking.id}`;
  // Comes before the comparison of hosts, so a cancelled booking doesn't lead to the introduction
  // of a new host.
  if (booking.status === 'CANCELLEDBYHOST') return <Redirect to={`${path}/cancel-success/`} state={{ refunded: true }} />;
  if (booking.host_id !== hostId) return <Redirect to={`${path}/new-host/`} />;
  const isGuest = accountId === booking.guest_id;
  // A host who asks for another date makes it possible when it otherwise is too late.
  const canMove = !isOnline(booking) && (!!userRequest || booking.isReschedulable);
  // A request from the host lifts the limit of isReschedulable, but not this one: with a
  // userRequest and a date that has passed, canMove can be true and the form still isn't shown.
  const isOver = booking.datePassed || progressOf(booking.status) === 'lost';
  if (isGuest && canMove && !isOver) return <NewDateForm booking={booking} userRequest={userRequest} />;
  return (
    <>
      <p>{t(isGuest ? 'ManageBooking.Reschedule.notPossible' : 'ManageBooking.Page.notYours')}</p>
      <LinkButton to={`/schedule/${booking.id}/details/`} replace invertedBorder className={styles.Explain}>
        {t('UserEnvironment.ActionText.seeBookingDetails')}
      </LinkButton>
    </>
  );
}
