/*
 * Answers for the map with a script, place searches and SVG drawings that are made on request.
 * Each drawing route turns the parts of its path into numbers and checks them before it draws, so
 * a malformed path ends in a 404.
 */
import { readFile } from 'node:fs/promises';
import { Hono } from 'hono';
import { notFound } from '../answers';
import { findNamedPlace, suggestPlaces } from '../map/named-places';
import { mapPicture } from '../map/picture';
import { mapTile } from '../map/tile';

const DRAWING = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' };

/** The map service: squares of streets and water for every place on earth, and the names of some. */
export const mapRoutes = new Hono()
  .get('/sandbox/places.js', async (c) =>
    c.body(await readFile('sandbox/map/places.js', 'utf8'), 200, { 'Content-Type': 'text/javascript' }),
  )
  .get('/sandbox/places/suggestions', (c) => {
    // Types arrive as one text with spaces between them. The filter drops the empty piece that
    // splitting an empty text leaves, so no types means an empty list.
    const { input = '', types = '', country } = c.req.query();
    return c.json(suggestPlaces(input, types.split(' ').filter(Boolean), country));
  })
  .get('/sandbox/places/place', (c) => {
    const place = findNamedPlace(c.req.query('id') ?? '');
    return place ? c.json(place) : notFound(c, 'There is no such place');
  })
  .get('/v4/:id/:marker/:place/:size', (c) => {
    const [lon, lat, zoom] = c.req.param('place').split(',').map(Number);
    // A size such as 600x400 gives [NaN, 600, 400], whose first entry, the whole match, is
    // skipped. Without a match both stay undefined and the check below refuses.
    const [, width, height] = /^(\d+)x(\d+)/.exec(c.req.param('size'))?.map(Number) ?? [];
    if (!lon || !lat || !zoom || !width || !height) return notFound(c, 'There is no such picture');
    return c.body(mapPicture({ lat, lon, zoom, width, height }), 200, DRAWING);
  })
  .get('/sandbox/map/:zoom/:column/:row{\\d+\\.svg}', (c) => {
    const [zoom, column, row] = [c.req.param('zoom'), c.req.param('column'), c.req.param('row')].map((part) =>
      parseInt(part, 10),
    );
    // The map doubles its squares per side with each zoom step: zoom 2 has 4, numbered 0 to 3. The
    // condition below is a negated whole because comparisons with NaN are false, so unreadable
    // numbers are refused too.
    const count = 2 ** zoom;
    if (!(zoom <= 22 && column >= 0 && column < count && row < count)) return notFound(c, 'There is no such part of the map');
    return c.body(mapTile(zoom, column, row), 200, DRAWING);
  });
