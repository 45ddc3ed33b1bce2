import type { Country } from 'core/records/country';
import { withCallingCode } from 'modules/places/with-calling-code';

/** A phone number in two parts. Several countries share a calling code, so the country stands for it. */
export interface PhoneParts {
  country?: Country;
  number: string;
}

const hasCodeOf = (phone: string, { callingCode }: Country) => !!callingCode && phone.startsWith(`+${callingCode}`);

/** Finds the calling code that a number begins with: that of the own country before all others. */
export function splitPhone(phone: string, countries: readonly Country[], ownCountry: string): PhoneParts {
  const fitting = countries.filter((country) => hasCodeOf(phone, country)).toSorted((a, b) => a.name.localeCompare(b.name));
  const country = fitting.find(({ name }) => name === ownCountry) ?? fitting[0];
  return country ? { country, number: phone.slice(country.callingCode.length + 1) } : { number: phone };
}

/** Nothing while a part is missing. */
export function joinPhone({ country, number }: PhoneParts) {
  if (!country || !/\d/.test(number)) return '';
  return `+${withCallingCode(country.callingCode, number).replace(/\D/g, '')}`;
}
