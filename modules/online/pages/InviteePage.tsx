/*
 * Shows an invitation to a booked trip, found by the booking's id in the address. The same page
 * serves the invitation and its acceptance: when the third word of the path is "accept",
 * AcceptInvitation is mounted beside the invitation. A refusal it reports is kept here and passed
 * to Invitation.
 */
import { useState } from 'react';
import { getInvitation } from 'core/api/trips';
import { wordsOf } from 'core/navigation/paths';
import { useLocation, useParams } from 'core/navigation/router';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { UnderAppTopBar } from 'modules/page/components/AppTopBar';
import { Loaded } from 'modules/page/components/Loaded';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { PageLoading } from 'modules/page/components/PageLoading';
import { AcceptInvitation } from '../components/invitee/AcceptInvitation';
import { Invitation } from '../components/invitee/Invitation';
import { InviteeHead } from '../components/invitee/InviteeHead';

/**
 * Made once for the module, not at each render.
 */
const invitationTo = question(getInvitation);

/** Somebody who has booked invites a friend to come along. */
export default function InviteePage() {
  const { bookingId = '' } = useParams();
  const { pathname } = useLocation();
  // Lives in the page because its writer and its reader are siblings. It is undefined until a
  // refusal is reported.
  const [refusal, setRefusal] = useState<string>();
  const invitation = useLoad(invitationTo(bookingId));
  return (
    <Loaded isMain frame={UnderAppTopBar} from={invitation} skeleton={<PageLoading />} empty={<NotFoundPage />}>
      {(booking) => (
        <>
          <InviteeHead booking={booking} />
          <Invitation booking={booking} refusal={refusal} />
          {wordsOf(pathname)[2] === 'accept' && <AcceptInvitation bookingId={bookingId} onRefused={setRefusal} />}
        </>
      )}
    </Loaded>
  );
}
