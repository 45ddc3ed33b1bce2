import type { Country } from 'core/records/country';
import { browserCountry } from 'modules/places/browser-country';
import { toCallable, withCallingCode } from 'modules/places/with-calling-code';

/** Several countries can share a calling code, so a choice names the country that it came from. */
const choiceOf = ({ callingCode, name }: Country) => `${callingCode}_${name}`;

/** The first choice of a list. */
export const UNITED_STATES = '1_United States';

/** The choices by their code, each country once. One of them may stand before all others. */
export const callingCodes = <Known extends Country>(countries: readonly Known[], first?: string) =>
  countries
    .filter(({ callingCode, name }) => callingCode && name)
    .toSorted((a, b) => Number(a.callingCode) - Number(b.callingCode))
    .filter(({ name }, at, sorted) => sorted.findIndex((one) => one.name === name) === at)
    .map((country) => ({ ...country, choice: choiceOf(country) }))
    .toSorted((a, b) => Number(b.choice === first) - Number(a.choice === first));

/** The choice that goes with a country's name. */
export const callingCodeOf = (countries: readonly Country[], name: string) => {
  const country = countries.find((one) => one.name === name);
  return country && choiceOf(country);
};

/** The choice that people begin with. */
export function firstCallingCode(countries: readonly Country[]) {
  const country = browserCountry(countries);
  return country ? choiceOf(country) : '';
}

/** A number as it is sent: with the code before it when there is one, and nothing when there is no number. */
export async function phoneOf(choice: string, number: string) {
  const [code] = choice.split('_');
  return code && number ? toCallable(withCallingCode(code, number)) : number;
}

/** The country that a code was chosen with. */
export const countryOfCode = (choice: string) => choice.slice(choice.indexOf('_') + 1);
