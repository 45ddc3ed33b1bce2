/** In these countries the zero that a number begins with at home belongs to it abroad, too. */
const KEEPS_ZERO = ['39', '225', '241', '242', '378', '379'];

/** A phone number as it can be called from anywhere, whether or not it was typed with its country. */
export function withCallingCode(code: string, typed: string) {
  const number = typed.trim().replace(/^00/, '+');
  if (number.startsWith('+')) return number;
  return `+${code}${KEEPS_ZERO.includes(code) ? number : number.replace(/^\(?0\)?\s*/, '')}`;
}
