import creditCardType from 'credit-card-type';

/** How the digits of a card stand. */
export interface CardKind {
  /** "visa", "mastercard", "american-express", "discover" … */
  type?: string;
  maxDigits: number;
  /** After how many digits a space is shown. */
  gaps: readonly number[];
}

export const UNKNOWN_CARD: CardKind = { maxDigits: 20, gaps: [4, 8, 12] };

export const digitsOf = (text: string) => text.replace(/\D/g, '');

/** The kind of card that a number begins like, once there is enough of it. */
export function cardKindOf(number: string): CardKind {
  const [likely] = number.length > 1 ? creditCardType(number) : [];
  return likely ? { type: likely.type, maxDigits: Math.min(20, Math.max(...likely.lengths)), gaps: likely.gaps } : UNKNOWN_CARD;
}

/** Where the caret belongs in the grouped number so that as many digits lie before it as did in the typed text. */
export function caretAfter(typedBefore: string, grouped: string) {
  const digits = digitsOf(typedBefore).length;
  let at = 0;
  for (let seen = 0; seen < digits && at < grouped.length; at++) if (grouped[at] !== ' ') seen += 1;
  return at;
}

/** An expiry date while it is typed, as "MM/YY"; nothing when the text can't become one. Deleting the "/" deletes on. */
export function formatExpiry(typed: string, before: string) {
  const text = typed.replace(/\s/g, '');
  if (!/^[\d/]*$/.test(text)) return undefined;
  if (before === `${text}/`) return text.slice(0, -1);
  if (text.startsWith('/')) return '';
  const [month = '', year = ''] = text.includes('/') ? text.split('/') : [text.slice(0, 2), text.slice(2)];
  if (month.length < 2 && !text.includes('/')) return month;
  // Some browsers fill in all four digits of a year.
  return `${month.padStart(2, '0').slice(0, 2)}/${year.length === 4 ? year.slice(2) : year.slice(0, 2)}`;
}

/** Month and year as the payment provider wants them. */
export function readExpiry(text: string) {
  const [month = '', year = ''] = text.split('/');
  return { expiryMonth: month, expiryYear: year.length === 2 ? `20${year}` : '' };
}

/** A card can be used until the end of its month. */
export const isExpired = ({ expiryMonth, expiryYear }: ReturnType<typeof readExpiry>, now = new Date()) =>
  Number(expiryYear) * 12 + Number(expiryMonth) < now.getFullYear() * 12 + now.getMonth() + 1;
