/** Encodes a text for an address. Half an emoji, in which a cut text may end, becomes "�": it has no code. */
export const encodeText = (text: string | number) => encodeURIComponent(String(text).replace(/\p{Surrogate}/gu, '\uFFFD'));
