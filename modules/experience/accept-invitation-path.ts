import { withoutQueryValue } from 'core/navigation/paths';

/** From the page of an experience to a place in the booking that somebody was invited to. Whatever came with the link goes along. */
export function acceptInvitationPath(search: string) {
  const bookingId = new URLSearchParams(search).get('invitation') ?? '';
  return `/join/${encodeURIComponent(bookingId)}/accept/${withoutQueryValue(search, 'invitation')}`;
}
