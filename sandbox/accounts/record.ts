import type { Context } from 'hono';
import type { Account } from 'core/records/account';
import { COUNTRIES } from '../data/countries';
import { findHost, market } from '../market/market';
import { isText } from '../requests';
import { allTrips } from '../trips/stored-trip';

const isComplete = ({ phone, photo, gender, day_of_birth, address, languages }: Account) =>
  !!phone && !!photo && !!gender && !!day_of_birth && !!address?.country && !!languages?.length;

/** What a host's tours and bookings add to the account. */
function asHost(c: Context, { id, long_bio }: Account): Partial<Account> {
  const tours = market().offers.filter(({ experience }) => experience.hosts.some((host) => host.id === id));
  const bookings = allTrips(c).filter(({ hostId, status }) => hostId === id && ['CONFIRMED', 'COMPLETED'].includes(status));
  const [first] = bookings.map(({ start }) => start).sort();
  return {
    long_bio: long_bio ?? findHost(id)?.record.long_bio,
    experiences: tours.map(({ experience, place }) => ({
      status: experience.status,
      details: { address: { components: { locality: place.city } } },
    })),
    extraInfo: {
      total_published_and_approved_experiences: tours.length,
      total_bookings: bookings.length,
      first_trip_date_as_host: first && `${first}:00`,
    },
  };
}

/** An account as the program reads it: what is kept, and what follows from it. */
export const recordOf = (c: Context, account: Account): Account => ({
  ...account,
  lastName_full: account.lastName,
  fullName: `${account.firstName} ${account.lastName}`.trim(),
  profileIsComplete: isComplete(account),
  ...(account.is_host && asHost(c, account)),
});

/** Where somebody lives, by the country's name in English. */
export function livingIn(country: string | undefined): Pick<Account, 'countryCode' | 'address'> {
  const known = COUNTRIES.find(({ name }) => name === country);
  return known ? { countryCode: known.countryCode, address: { country: known.name } } : {};
}

const isLanguages = (value: unknown): value is Account['languages'] =>
  Array.isArray(value) && value.every((one) => isText((one as { language_code?: unknown } | null)?.language_code));

/** The parts of a profile that its owner may change, each with a test of what may stand there. */
const PROFILE: Readonly<Record<string, (value: unknown) => boolean>> = {
  firstName: isText,
  lastName: isText,
  ...Object.fromEntries(
    ['phone', 'photo', 'gender', 'day_of_birth', 'preferredLang', 'personal_title', 'long_bio'].map((name) => [
      name,
      (value: unknown) => typeof value === 'string',
    ]),
  ),
  languages: isLanguages,
  address: (value) => typeof value === 'object' && value !== null && isText((value as Account['address'])?.country),
};

/** Changes a profile, all of it or nothing. Gives back the name of a field that can't be kept. */
export function changeProfile(account: Account, { lastName_full, ...fields }: Record<string, unknown>) {
  const changes = { ...fields, ...(lastName_full !== undefined && { lastName: lastName_full }) };
  const wrong = Object.entries(changes).find(([name, value]) => !Object.hasOwn(PROFILE, name) || !PROFILE[name]!(value));
  if (wrong) return wrong[0];
  const { address } = changes as Partial<Account>;
  const stays = address?.country === account.address?.country && account.address; // the city, unless it is named too
  Object.assign(account, changes, address && { ...livingIn(address.country), address: { ...stays, ...address } });
  return undefined;
}
