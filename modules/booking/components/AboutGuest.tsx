/*
 * Lists a few facts about a guest as lines of label and value. Each value is derived from a record
 * that may have gaps, and whatever comes out empty is shown as unknown, so that the lines stay the
 * same from guest to guest. Only the phone is a line that the caller decides on.
 */
import { differenceInYears, isValid, parseISO } from 'date-fns';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { formatCountryName } from 'modules/places/display-names';
import { useCountries } from 'modules/places/use-countries';
import { useNamedCountries } from 'modules/places/use-named-countries';
import { formatLanguageName } from 'modules/search/catalogue/display-names';
import styles from './AboutGuest.module.css';

interface Props {
  /** Whatever people haven't told may be missing, or null. */
  guest: {
    address?: { country?: string } | null;
    spokenLanguages?: readonly string[] | null;
    day_of_birth?: string | null;
    age?: number;
  };
  /** Where it isn't shown elsewhere. */
  phone?: ReactNode;
  className?: string;
}

/** In whole years, where the day is known. */
function yearsSince(day?: string | null) {
  // A missing day becomes an empty text, which parseISO turns into an invalid date instead of
  // throwing; the check below then makes it undefined, and the caller can fall back on a stated
  // age.
  const date = parseISO(day ?? '');
  return isValid(date) ? differenceInYears(new Date(), date) : undefined;
}

/** What helps a host to make somebody feel at home. */
export function AboutGuest({ guest, phone, className }: Props) {
  const { t } = useTranslation();
  const { address, spokenLanguages, day_of_birth, age } = guest;
  // Matches by the name in the record, not by a code. Until the countries are there, or where none
  // has that name, the recorded name is formatted by itself.
  const country = useNamedCountries(useCountries()).find(({ name }) => name === address?.country);
  const facts: [string, ReactNode][] = [
    [t('BookingDetails.Person.from'), country?.label ?? formatCountryName(address?.country)],
    [t('BookingDetails.Person.speaks'), spokenLanguages?.map(formatLanguageName).join(', ')],
    [t('BookingDetails.Person.age'), yearsSince(day_of_birth) ?? age],
  ];
  // Leaving the phone out drops the line, whereas null keeps it and reads as unknown.
  if (phone !== undefined) facts.push([t('BookingDetails.Person.phone'), phone]);
  return (
    <div className={className}>
      {facts.map(([label, value]) => (
        <p key={label} className={styles.Fact}>
          {label} <b>{value || t('BookingDetails.Person.unknown')}</b>
        </p>
      ))}
    </div>
  );
}
