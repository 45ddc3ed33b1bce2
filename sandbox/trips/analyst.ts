/** Words of people who weren't happy. */
const COMPLAINT = /\b(not|never|bad|boring|late|rude|disappoint\w*|overpriced|unfortunately|worst)\b/i;

/** What has been written since the sandbox started. The analyst asks without a cookie, so it can't tell worlds apart. */
const written = new Map<string, string>();

export const handToAnalyst = ({ id, comment }: { id: string; comment: string }) => void written.set(id, comment);

/** Whether a review sounds happy; nothing for one that nobody has written. */
export function isHappy(id: string, older: readonly { id: string; comment: string }[]) {
  const comment = written.get(id) ?? older.find((review) => review.id === id)?.comment;
  return comment === undefined ? undefined : comment !== '' && !COMPLAINT.test(comment);
}
