/*
 * Shows the same example booking through the eyes of three people. The viewer's name doubles as
 * the account id, and that id decides which role the pane is drawn for.
 */
import type { Account } from 'core/records/account';
import type { Booking } from 'core/records/booking';
import { exampleBooking } from 'modules/booking/example-booking';
import type { Examples } from 'modules/ui/examples';
import { BookingDetails } from './BookingDetails';

function pane(viewer: string, more?: Partial<Booking>) {
  const booking = exampleBooking(more);
  // One place is filled by e-mail address alone, without a name, and inviting does nothing.
  const crew = { places: [{ guest: { seqId: 0, email: 'jonas@example.com' }, isSaving: false }], invite: async () => {} };
  const account = { id: viewer, firstName: viewer } as Account;
  return <BookingDetails booking={booking} account={account} mainGuest={booking.guest} crew={crew} />;
}

export default {
  title: 'Booking details',
  cases: {
    'For the guest': pane('emma'),
    'For the host, who has to answer': pane('giulia', { status: 'UNCONFIRMED', hide_meeting_point: true }),
    'For somebody who comes along': pane('jonas', { hide_meeting_point: true }),
  },
} satisfies Examples;
