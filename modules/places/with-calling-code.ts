import { wait } from 'core/time/wait';

/** A phone number behind its country's calling code, whether or not it was typed with one. */
export function withCallingCode(code: string, typed: string) {
  const number = typed.trim().replace(/^00/, '+');
  return number.startsWith('+') ? number : `+${code}${number}`;
}

/** How each country writes its numbers fills a large file. It comes while somebody types one, and no form waits long for it. */
export const loadPhoneRules = () =>
  Promise.race([
    import('libphonenumber-js/min').then(({ parsePhoneNumberFromString }) => parsePhoneNumberFromString),
    wait(5000).then(() => undefined),
  ]).catch(() => undefined);

/** Takes from a number with its calling code what is dialled at home alone. What can't be read stays as it was typed. */
export async function toCallable(phone: string) {
  const read = await loadPhoneRules();
  const known = read?.(phone, { extract: false });
  return (known?.ext ? known.formatInternational() : known?.number) ?? phone;
}
