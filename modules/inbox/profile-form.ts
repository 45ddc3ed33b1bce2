import type { Account, Gender } from 'core/records/account';
import type { DateString } from 'core/time/days';

/** An account's profile as its owner fills it in. */
export interface ProfileForm {
  firstName: string;
  lastName: string;
  email: string;
  gender: Gender | '';
  dateOfBirth: DateString | '';
  /** The address of a picture. */
  photo: string;
  languages: { language_code: string; level?: number }[];
  /** By its name in the list of countries. */
  country: string;
  /** "+", the calling code and the number, without anything in between. */
  phone: string;
}

export const profileOf = (account: Account): ProfileForm => ({
  firstName: account.firstName || '',
  lastName: account.lastName_full || '',
  email: account.email || '',
  gender: account.gender || '',
  dateOfBirth: account.day_of_birth || '',
  photo: account.photo || '',
  languages: account.languages ?? [],
  country: account.address?.country || '',
  phone: account.phone || '',
});

/** The part of an account that holds some fields of the form. */
export function toAccount(profile: ProfileForm, fields: readonly (keyof ProfileForm)[]): Partial<Account> {
  const { firstName, lastName, email, gender, dateOfBirth, photo, languages, country, phone } = profile;
  const parts: Record<keyof ProfileForm, Partial<Account>> = {
    firstName: { firstName },
    lastName: { lastName_full: lastName },
    email: { email },
    gender: { gender: gender || null },
    dateOfBirth: { day_of_birth: dateOfBirth },
    photo: { photo },
    languages: { languages },
    country: { address: { country } },
    phone: { phone },
  };
  return Object.assign({}, ...fields.map((field) => parts[field])) as Partial<Account>;
}
