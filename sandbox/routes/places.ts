import { Hono } from 'hono';
import type { Country } from 'core/records/country';
import type { CurrencyRates } from 'core/records/currency';
import type { ApprovedLocation, CallerLocation, LocationArea, LocationVideos, NearbyLocation } from 'core/records/location';
import { badRequest } from '../answers';
import { COUNTRIES } from '../data/countries';
import { EURO_RATES } from '../data/rates';
import { approvedLocations, areasOf, HOME, placesAround, topLocations } from '../market/places';

const VIDEOS: LocationVideos = {
  '/': { yId: 'tavendi-hello', title: 'A day with a local' },
  '/family-friendly/': { yId: 'tavendi-family', title: 'A city with children, and without tears' },
  '/experiences/italy/rome/': { yId: 'tavendi-rome', title: 'Rome, from the first coffee to the last tram' },
  '/nl/locals/the-netherlands/amsterdam/guides/': { yId: 'tavendi-amsterdam', title: 'Amsterdam, met wie er woont' },
};

/** Destinations, countries and money. */
export const placeRoutes = new Hono()
  .get('/api/v1/locations/approved', (c) => c.json<ApprovedLocation[]>(approvedLocations()))
  .get('/api/v1/locations/videos', (c) => c.json<LocationVideos>(VIDEOS))
  .get('/api/v3/location-areas/top', (c) => c.json(topLocations(Number(c.req.query('desired_num_results')) || 10)))
  .get('/api/v2/location-areas/:country', (c) => c.json<LocationArea[]>(areasOf(c.req.param('country'))))
  .get('/api/v1/geocode/closest-cities', (c) => c.json<NearbyLocation[]>(placesAround(HOME, 100)))
  .get('/api/v1/geocode/closest-cities/:lat/:lon/:kilometres', (c) => {
    const { lat, lon, kilometres } = c.req.param();
    const point = { lat: Number(lat), lon: Number(lon) };
    if (!Number.isFinite(point.lat) || !Number.isFinite(point.lon)) return badRequest(c, 'Coordinates are numbers');
    return c.json<NearbyLocation[]>(placesAround(point, Number(kilometres) || 100));
  })
  .get('/api/v2/location-by-ip', (c) => c.json<CallerLocation>(HOME))
  .get('/api/v1/countries', (c) => c.json<readonly Country[]>(COUNTRIES))
  .get('/api/v1/currency/rates', (c) => c.json<CurrencyRates>({ base: 'EUR', rates: EURO_RATES }));
