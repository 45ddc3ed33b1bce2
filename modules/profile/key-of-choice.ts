/** What a host has chosen is told apart by its type, and what they have added of their own by their words. */
export const keyOfChoice = ({ type, what }: { type: string; what?: string | null }) => (type === 'Other' ? `own ${what}` : type);
