/** How many friends a guest can bring along. */
export function inviteLabel(maxPeople: number) {
  const friends = maxPeople - 1;
  if (friends < 1) return 'Private experience';
  return friends === 1 ? 'Invite 1 friend' : `Invite up to ${friends} friends`;
}
