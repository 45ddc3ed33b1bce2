/*
 * Answers what the program asks about places: approved and top locations, areas of a country,
 * cities nearby, films, countries and currency rates. The routes keep no state; they read fixed
 * tables or call the market's functions with values from the path or query. `HOME` stands for the
 * caller's position, both as the answer to the lookup by IP and as the centre when no coordinates
 * are given.
 */
import { Hono } from 'hono';
import type { Country } from 'core/records/country';
import type { CurrencyRates } from 'core/records/currency';
import type { ApprovedLocation, CallerLocation, LocationArea, LocationVideos, NearbyLocation } from 'core/records/location';
import { badRequest } from '../answers';
import { COUNTRIES } from '../data/countries';
import { EURO_RATES } from '../data/rates';
import { approvedLocations, areasOf, HOME, placesAround, topLocations } from '../market/places';

/** The films for all places, and for those that go there with children. */
const FILM_TITLES: Readonly<Record<string, readonly [general: string, forFamilies: string]>> = {
  en: ['A day with a local', 'A city with children, and without tears'],
  de: ['Ein Tag mit jemandem von hier', 'Eine Stadt mit Kindern und ohne Tränen'],
  es: ['Un día con alguien de aquí', 'Una ciudad con niños y sin lágrimas'],
  fr: ["Une journée avec quelqu'un d'ici", 'Une ville avec des enfants, et sans larmes'],
  it: ['Una giornata con qualcuno del posto', 'Una città con i bambini, e senza lacrime'],
  nl: ['Een dag met iemand van hier', 'Een stad met kinderen, en zonder tranen'],
};

/**
 * The keys are paths of pages, and these titles stay the same whatever language is asked for.
 */
const VIDEOS: LocationVideos = {
  '/experiences/italy/rome/': { yId: 'tavendi-rome', title: 'Rome, from the first coffee to the last tram' },
  '/nl/locals/the-netherlands/amsterdam/guides/': { yId: 'tavendi-amsterdam', title: 'Amsterdam, met wie er woont' },
};

/** Destinations, countries and money. */
export const placeRoutes = new Hono()
  .get('/api/v1/locations/approved', (c) => c.json<ApprovedLocation[]>(approvedLocations()))
  .get('/api/v1/locations/videos', (c) => {
    // A missing or unknown language falls back to English: `pt` has no entry and gets the titles
    // of `en`. The `!` holds as long as the table keeps its `en` entry.
    const [general, forFamilies] = FILM_TITLES[c.req.query('lang') ?? ''] ?? FILM_TITLES['en']!;
    return c.json<LocationVideos>({
      '/': { yId: 'tavendi-hello', title: general },
      '/family-friendly/': { yId: 'tavendi-family', title: forFamilies },
      ...VIDEOS,
    });
  })
  .get('/api/v3/location-areas/top', (c) => c.json(topLocations(Number(c.req.query('desired_num_results')) || 10)))
  .get('/api/v2/location-areas/:country', (c) => c.json<LocationArea[]>(areasOf(c.req.param('country'))))
  .get('/api/v1/geocode/closest-cities', (c) => c.json<NearbyLocation[]>(placesAround(HOME, 100)))
  .get('/api/v1/geocode/closest-cities/:lat/:lon/:kilometres', (c) => {
    const { lat, lon, kilometres } = c.req.param();
    const point = { lat: Number(lat), lon: Number(lon) };
    // Path parameters are texts, and `Number` turns one like `abc` into NaN. Such a point is
    // refused here, before any distance is worked out from it.
    if (!Number.isFinite(point.lat) || !Number.isFinite(point.lon)) return badRequest(c, 'Coordinates are numbers');
    // A radius that is no number, or is 0, becomes 100 kilometres, while 25 stays 25.
    return c.json<NearbyLocation[]>(placesAround(point, Number(kilometres) || 100));
  })
  .get('/api/v2/location-by-ip', (c) => c.json<CallerLocation>(HOME))
  .get('/api/v1/countries', (c) => c.json<readonly Country[]>(COUNTRIES))
  .get('/api/v1/currency/rates', (c) => c.json<CurrencyRates>({ base: 'EUR', rates: EURO_RATES }));
