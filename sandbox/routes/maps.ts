import { Hono } from 'hono';
import { notFound } from '../answers';
import { mapTile } from '../map/tile';

/** The map service: squares of streets and water for every place on earth. */
export const mapRoutes = new Hono().get('/sandbox/map/:zoom/:column/:row{\\d+\\.svg}', (c) => {
  const [zoom, column, row] = [c.req.param('zoom'), c.req.param('column'), c.req.param('row')].map((part) => parseInt(part, 10));
  const count = 2 ** zoom;
  if (!(zoom <= 22 && column >= 0 && column < count && row < count)) return notFound(c, 'There is no such part of the map');
  return c.body(mapTile(zoom, column, row), 200, {
    'Content-Type': 'image/svg+xml',
    'Cache-Control': 'public, max-age=86400',
  });
});
