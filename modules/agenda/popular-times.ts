/*
 * Tells whether an event touches the hours that guests favour in the host's city. The table of
 * city groups becomes a lookup by city once, when the module loads; `popularTimesOf` takes an
 * account's ranges from it, and `touchesPopularTimes` holds a form's times against them. An
 * account without a listed city gets undefined.
 */
import type { Account } from 'core/records/account';
import type { TimeString } from 'core/time/times';
import type { EventFormValues } from './event-form';

/**
 * Times are compared as text, which needs two-digit hours: '9:00' would sort after '14:00'. For
 * 09:00 to 11:00, a start at 09:00 touches the range but one at 11:00 doesn't; an end at 11:00
 * does but one at 09:00 doesn't.
 */
type Range = readonly [from: TimeString, to: TimeString];

/** When most guests want to be out, by the habits of the place. */
const POPULAR_TIMES: readonly { cities: string; ranges: readonly [Range, Range] }[] = [
  {
    ranges: [
      ['09:00', '11:00'],
      ['14:00', '17:00'],
    ],
    cities: `Antwerp, Bruges, Brussels, Dubrovnik, Prague, Copenhagen, London, Paris, Berlin, Munich, Athens, Budapest, Dublin,
      Bologna, Florence, Milan, Naples, Rome, Venice, Verona, Krakow, Warsaw, Lisbon, Porto, Edinburgh, Barcelona, Madrid,
      Palma De Mallorca, Seville, Valencia, Amsterdam, Eindhoven, Istanbul, Marrakesh, Cape Town, Hong Kong, Kyoto, Tokyo, Dubai`,
  },
  {
    ranges: [
      ['08:00', '11:00'],
      ['17:00', '19:00'],
    ],
    cities: `Phnom Penh, Siem Reap, Kochi, Mumbai, Bali, Jakarta, Yogyakarta, Bhaktapur, Kathmandu, Cebu, Manila, Palawan,
      Singapore, Colombo, Galle, Kandy, Taipei, Bangkok, Chiang Mai, Chiang Rai, Nakhon Sawan, Hanoi, Ho Chi Minh City, Hoi An,
      Hue, Nha Trang, Seoul, Abu Dhabi`,
  },
];

/**
 * The pattern takes line breaks as well as spaces after a comma, since the lists run over several
 * lines. Keys are in lower case because the lookup lowers the locality too.
 */
const rangesByCity = new Map(
  POPULAR_TIMES.flatMap(({ cities, ranges }) => cities.split(/,\s+/).map((city) => [city.toLowerCase(), ranges] as const)),
);

/** The popular times where the host's first experience takes place. */
export const popularTimesOf = (account: Pick<Account, 'experiences'> | null) =>
  rangesByCity.get(account?.experiences?.[0]?.details?.address?.components?.locality?.toLowerCase() ?? '');

/** Whether an event begins or ends within popular times. */
export const touchesPopularTimes = (
  ranges: readonly Range[],
  { timeStart, timeEnd }: Pick<EventFormValues, 'timeStart' | 'timeEnd'>,
) => ranges.some(([from, to]) => (timeStart >= from && timeStart < to) || (timeEnd > from && timeEnd <= to));
