/*
 * Draws or reads out media for whatever the path names. The address is parsed first, and its kind
 * and format decide between subtitles, a film and a picture. Films can be sent in pieces, while
 * the other two go out whole.
 */
import { Hono, type Context } from 'hono';
import { readAddress } from '../media/address';
import { film, rangeOf, subtitles } from '../media/films';
import { picture } from '../media/pictures';

/**
 * The time is 365 days in seconds, and immutable tells browsers not to ask again even on a reload.
 */
const FOR_EVER = { 'Cache-Control': 'public, max-age=31536000, immutable' };
const PICTURES = /^(|jpe?g|png|gif|webp|avif|svg)$/;

/** Browsers fetch a film in pieces, and some play none that isn't served so. */
async function sendFilm(c: Context, id: string, format: string) {
  const { type, bytes } = await film(id, format);
  const headers = { ...FOR_EVER, 'Content-Type': type, 'Accept-Ranges': 'bytes' };
  const asked = c.req.header('Range');
  if (!asked) return c.body(new Uint8Array(bytes), 200, headers);
  const range = rangeOf(asked, bytes.length);
  if (!range) return c.body(null, 416, { 'Content-Range': `bytes */${bytes.length}` });
  const [first, last] = range;
  // Both ends of an HTTP range are included, but subarray leaves its end out, hence the 1: bytes
  // 0-99 need subarray(0, 100).
  return c.body(new Uint8Array(bytes.subarray(first, last + 1)), 206, {
    ...headers,
    'Content-Range': `bytes ${first}-${last}/${bytes.length}`,
  });
}

/** The picture and video host: whatever an id names is drawn here. */
export const mediaRoutes = new Hono().get('/cloudinary/*', async (c) => {
  const wanted = readAddress(new URL(c.req.url).pathname);
  if (!wanted) return c.json({ error: { message: 'Invalid media address' } }, 400);
  const { kind, id, format } = wanted;
  if (kind === 'raw') return c.body(subtitles(id), 200, { ...FOR_EVER, 'Content-Type': 'text/vtt; charset=utf-8' });
  // A video address with a picture format, such as jpg, asks for a still and falls through to the
  // drawing below.
  if (kind === 'video' && (!format || !PICTURES.test(format))) return sendFilm(c, id, format);
  return c.body(picture(wanted), 200, { ...FOR_EVER, 'Content-Type': 'image/svg+xml' });
});
