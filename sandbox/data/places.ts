/**
 * Lists the cities of the marketplace, each with its position, time zone and price level, as fixed
 * data built once while the module loads. Cities with hosts and cities yet to open are kept in two
 * separate lists of the same type, so a search through the first doesn't find the second. What
 * sets the coming ones apart in the data is the opening date, which is added to a finished record
 * and is absent from the places that are open. The order of the open ones carries meaning, so new
 * ones go where their number of visits puts them, not at the end by habit.
 */
export interface Place {
  /** The name of its file of texts, and of its pictures. */
  readonly slug: string;
  /**
   * As shown to people, with capitals and spaces, where the slug has small letters and hyphens:
   * "Ho Chi Minh City" beside "ho-chi-minh-city".
   */
  readonly city: string;
  /**
   * A name in English, not the two-letter code that payment and payout data use, so the two can't
   * be compared directly.
   */
  readonly country: string;
  /**
   * Degrees, negative south of the equator: Cape Town has -33.9249.
   */
  readonly lat: number;
  /**
   * Degrees, negative west of Greenwich: San Francisco has -122.3999.
   */
  readonly lon: number;
  /**
   * An IANA name, which brings the rules for summer time with it, as a fixed offset would not. It
   * often names another city, as Europe/Rome does for Milan. It can't be worked out from the
   * country: Bali and Yogyakarta are both in Indonesia but have different zones.
   */
  readonly timeZone: string;
  /** What an evening out costs there, next to Rome. */
  readonly priceLevel: number;
  /** "yyyy-MM-dd", for places that are yet to open. */
  readonly opens?: string;
}

/**
 * Latitude comes first in the pair, the other way round from GeoJSON. Swapped numbers would still
 * compile, and Rome would land at 12.4769 north. There is no parameter for the opening date; a
 * coming place gets it by spreading the result into a new object.
 */
const place = (
  slug: string,
  city: string,
  country: string,
  [lat, lon]: [number, number],
  timeZone: string,
  priceLevel: number,
): Place => ({ slug, city, country, lat, lon, timeZone, priceLevel });

/** Where there are hosts; the most visited first. */
export const PLACES: readonly Place[] = [
  place('rome', 'Rome', 'Italy', [41.8986, 12.4769], 'Europe/Rome', 1),
  place('paris', 'Paris', 'France', [48.8566, 2.3522], 'Europe/Paris', 1.15),
  place('barcelona', 'Barcelona', 'Spain', [41.3874, 2.1686], 'Europe/Madrid', 0.95),
  place('amsterdam', 'Amsterdam', 'The Netherlands', [52.3702, 4.8952], 'Europe/Amsterdam', 1.1),
  place('london', 'London', 'United Kingdom', [51.5099, -0.118], 'Europe/London', 1.2),
  place('lisbon', 'Lisbon', 'Portugal', [38.7139, -9.1394], 'Europe/Lisbon', 0.8),
  place('florence', 'Florence', 'Italy', [43.7696, 11.2558], 'Europe/Rome', 1),
  place('bangkok', 'Bangkok', 'Thailand', [13.7444, 100.5012], 'Asia/Bangkok', 0.5),
  place('venice', 'Venice', 'Italy', [45.4381, 12.3351], 'Europe/Rome', 1.1),
  place('athens', 'Athens', 'Greece', [37.9755, 23.7276], 'Europe/Athens', 0.8),
  place('istanbul', 'Istanbul', 'Turkey', [41.0186, 28.9647], 'Europe/Istanbul', 0.55),
  place('madrid', 'Madrid', 'Spain', [40.4153, -3.7074], 'Europe/Madrid', 0.9),
  place('tokyo', 'Tokyo', 'Japan', [35.6804, 139.769], 'Asia/Tokyo', 1.05),
  place('kyoto', 'Kyoto', 'Japan', [35.0094, 135.7682], 'Asia/Tokyo', 1.05),
  place('porto', 'Porto', 'Portugal', [41.1466, -8.6109], 'Europe/Lisbon', 0.75),
  place('naples', 'Naples', 'Italy', [40.8486, 14.2538], 'Europe/Rome', 0.85),
  place('kuala-lumpur', 'Kuala Lumpur', 'Malaysia', [3.1478, 101.6953], 'Asia/Kuala_Lumpur', 0.5),
  place('singapore', 'Singapore', 'Singapore', [1.2868, 103.8545], 'Asia/Singapore', 1.05),
  place('hanoi', 'Hanoi', 'Vietnam', [21.0313, 105.8516], 'Asia/Bangkok', 0.4),
  place('seville', 'Seville', 'Spain', [37.3886, -5.9953], 'Europe/Madrid', 0.85),
  place('berlin', 'Berlin', 'Germany', [52.5163, 13.3977], 'Europe/Berlin', 0.95),
  place('prague', 'Prague', 'Czech Republic', [50.0875, 14.4213], 'Europe/Prague', 0.75),
  place('budapest', 'Budapest', 'Hungary', [47.4979, 19.0513], 'Europe/Budapest', 0.7),
  place('cape-town', 'Cape Town', 'South Africa', [-33.9249, 18.4241], 'Africa/Johannesburg', 0.65),
  place('milan', 'Milan', 'Italy', [45.4654, 9.1859], 'Europe/Rome', 1.1),
  place('bali', 'Bali', 'Indonesia', [-8.5069, 115.2625], 'Asia/Makassar', 0.45),
  place('mexico-city', 'Mexico City', 'Mexico', [19.4326, -99.1332], 'America/Mexico_City', 0.6),
  place('edinburgh', 'Edinburgh', 'United Kingdom', [55.9497, -3.1902], 'Europe/London', 1.1),
  place('valencia', 'Valencia', 'Spain', [39.4747, -0.3767], 'Europe/Madrid', 0.85),
  place('chiang-mai', 'Chiang Mai', 'Thailand', [18.7883, 98.9853], 'Asia/Bangkok', 0.45),
  place('ho-chi-minh-city', 'Ho Chi Minh City', 'Vietnam', [10.7743, 106.6996], 'Asia/Bangkok', 0.4),
  place('palma-de-mallorca', 'Palma de Mallorca', 'Spain', [39.5695, 2.6501], 'Europe/Madrid', 0.95),
  place('hoi-an', 'Hoi An', 'Vietnam', [15.8777, 108.3277], 'Asia/Bangkok', 0.4),
  place('penang', 'Penang', 'Malaysia', [5.4164, 100.3397], 'Asia/Kuala_Lumpur', 0.45),
  place('verona', 'Verona', 'Italy', [45.4384, 10.9916], 'Europe/Rome', 0.95),
  place('cappadocia', 'Cappadocia', 'Turkey', [38.6431, 34.8289], 'Europe/Istanbul', 0.6),
  place('yogyakarta', 'Yogyakarta', 'Indonesia', [-7.7956, 110.3695], 'Asia/Jakarta', 0.4),
  place('dubai', 'Dubai', 'United Arab Emirates', [25.2632, 55.2972], 'Asia/Dubai', 1.1),
  place('hong-kong', 'Hong Kong', 'Hong Kong', [22.2849, 114.1577], 'Asia/Hong_Kong', 1),
  place('san-francisco', 'San Francisco', 'United States', [37.7946, -122.3999], 'America/Los_Angeles', 1.35),
  place('krakow', 'Krakow', 'Poland', [50.0614, 19.9366], 'Europe/Warsaw', 0.7),
  place('bologna', 'Bologna', 'Italy', [44.4949, 11.3426], 'Europe/Rome', 0.95),
  place('oaxaca', 'Oaxaca', 'Mexico', [17.0608, -96.7253], 'America/Mexico_City', 0.55),
];

/** Approved, but yet to open. */
export const COMING_PLACES: readonly Place[] = [
  { ...place('warsaw', 'Warsaw', 'Poland', [52.2297, 21.0122], 'Europe/Warsaw', 0.75), opens: '2099-04-01' },
];
