export const PRIVATE_NOTE =
  'This experience is private, just you and your friends. You can invite your friends after you completed your booking.';

/** How many friends a guest can bring along. */
export function inviteLabel(maxPeople: number) {
  const friends = maxPeople - 1;
  if (friends < 1) return 'Private experience';
  return friends === 1 ? 'Invite 1 friend' : `Invite up to ${friends} friends`;
}
