import { Hono } from 'hono';
import { notFound } from '../answers';
import { mapPicture } from '../map/picture';
import { mapTile } from '../map/tile';

const DRAWING = { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'public, max-age=86400' };

/** The map service: squares of streets and water for every place on earth. */
export const mapRoutes = new Hono()
  .get('/v4/:id/:marker/:place/:size', (c) => {
    const [lon, lat, zoom] = c.req.param('place').split(',').map(Number);
    const [, width, height] = /^(\d+)x(\d+)/.exec(c.req.param('size'))?.map(Number) ?? [];
    if (!lon || !lat || !zoom || !width || !height) return notFound(c, 'There is no such picture');
    return c.body(mapPicture({ lat, lon, zoom, width, height }), 200, DRAWING);
  })
  .get('/sandbox/map/:zoom/:column/:row{\\d+\\.svg}', (c) => {
    const [zoom, column, row] = [c.req.param('zoom'), c.req.param('column'), c.req.param('row')].map((part) =>
      parseInt(part, 10),
    );
    const count = 2 ** zoom;
    if (!(zoom <= 22 && column >= 0 && column < count && row < count)) return notFound(c, 'There is no such part of the map');
    return c.body(mapTile(zoom, column, row), 200, DRAWING);
  });
