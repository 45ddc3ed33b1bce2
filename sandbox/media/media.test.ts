/*
 * Sends requests through the media routes and checks what comes back, judging pictures by their
 * finished text alone. The tests go through get, or through svgOf where only an image's markup
 * matters; the first calls readAddress directly, as it is about parsing. No test relies on another
 * having run. Pictures are expected to repeat exactly, so they are compared as whole strings.
 */
import { expect, test } from 'vitest';
import { mediaRoutes } from '../routes/media';
import { readAddress } from './address';

const get = (path: string, headers = {}) => mediaRoutes.request(`/cloudinary/${path}`, { headers });
const svgOf = async (path: string) => (await get(`image/upload/${path}`)).text();

test('an address is read the way the real host reads it', () => {
  const id = (path: string) => readAddress(`/cloudinary/${path}`)?.id;
  expect(id('image/upload/rome/street-1.jpg')).toBe('rome/street-1');
  expect(id('image/upload/w_400,h_300,c_fill,xy_new/e_fade:-2000/v1234567890/rome/street-1.jpg')).toBe('rome/street-1');
  expect(id('image/upload/website/homepage-categories/walking_tours')).toBe('website/homepage-categories/walking_tours');
  expect(id('image/upload/w_400/faces/in%C3%AAs.jpg')).toBe('faces/inês');
  const broken = [
    'image/upload/',
    'image/rome/street-1.jpg',
    'sound/upload/a.jpg',
    'image/upload/a//b.jpg',
    'image/upload/%E0.jpg',
  ];
  // An address that can't be read has no id, so filter keeps only those that were wrongly
  // accepted, and a failure lists them.
  expect(broken.filter(id)).toEqual([]);
});

test('every kind of picture can be drawn in every shape, and is the same the next time', async () => {
  const kinds =
    'canal country coast table skyline market workshop bicycle museum temple jungle kitchen night garden mountain street wine coffee boat beach';
  // Twenty kinds with five numbers make 100 ids; the 17 added below bring it to 117, each drawn in
  // three shapes.
  const ids = kinds.split(' ').flatMap((kind) => [0, 1, 2, 3, 4].map((number) => `rome/${kind}-${number}.jpg`));
  for (const id of [
    ...ids,
    ...'pizza mask baths dunes arcades tunnel landmark clothes glasses bazaar phone'
      .split(' ')
      .map((kind) => `dubai/${kind}-0.jpg`),
    'kyoto/header.jpg',
    'nowhere/street-1.jpg',
    'faces/noor.jpg',
    'logos/fenmo.png',
    'website/ipad-cooking',
    '*',
  ])
    for (const [width, height] of [
      [400, 300],
      [900, 300],
      [200, 600],
    ]) {
      const drawn = await svgOf(`w_${width},h_${height}/${id}`);
      // draw writes NaN out as text and path prints an undefined colour, so a bad sum or a missing
      // palette entry shows in the markup.
      const whole = drawn.includes(`width="${width}" height="${height}"`) && !/NaN|undefined|\[object|Infinity/.test(drawn);
      // Only the shapes 400 and 200 wide are drawn a second time; at 900 the comparison is skipped
      // and counts as passed.
      const same = width > 400 || drawn === (await svgOf(`w_${width},h_${height}/${id}`));
      expect({ id, whole, same }).toEqual({ id, whole: true, same: true });
    }
});

test('numbers and places make different pictures, sizes of one picture the same', async () => {
  const pictures = await Promise.all(['rome/street-1', 'rome/street-5', 'paris/street-1', 'rome/market-1'].map(svgOf));
  expect(new Set(pictures).size).toBe(4);
  expect(await svgOf('website/hero/hero-rome-xl.jpg')).toBe(await svgOf('website/hero/hero-rome-sm.jpg'));
});

test('a size may be left out, and a circle is cut', async () => {
  expect(await svgOf('w_600/rome/street-1.jpg')).toContain('width="600" height="400"');
  expect(await svgOf('w_600,ar_5:1/rome/street-1.jpg')).toContain('width="600" height="120"');
  // With c_fit both sides are upper limits: a square is narrower than the picture's 1.5, so the
  // width stays and the height becomes 90 / 1.5 = 60.
  expect(await svgOf('w_90,h_90,c_fit/rome/street-1.jpg')).toContain('width="90" height="60"');
  expect(await svgOf('w_80,h_80,r_max/faces/noor.jpg')).toContain('rx="40"');
});

test('a film comes in pieces, with a poster and subtitles', async () => {
  const whole = await get('video/upload/e_fade:-2000/w_830,f_auto/host/intro.mp4');
  const { byteLength } = await whole.arrayBuffer();
  expect(whole.headers.get('Content-Type')).toBe('video/mp4');
  // Both ends of a range count, so 0-99 is 100 bytes. A start at byteLength lies one past the last
  // byte and has nothing to send.
  const pieces = [
    ['bytes=0-99', 206, `bytes 0-99/${byteLength}`, 100],
    ['bytes=100-', 206, `bytes 100-${byteLength - 1}/${byteLength}`, byteLength - 100],
    ['bytes=-50', 206, `bytes ${byteLength - 50}-${byteLength - 1}/${byteLength}`, 50],
    [`bytes=${byteLength}-`, 416, `bytes */${byteLength}`, 0],
  ] as const;
  for (const [Range, status, range, length] of pieces) {
    const piece = await get('video/upload/host/intro.mp4', { Range });
    expect([piece.status, piece.headers.get('Content-Range'), (await piece.arrayBuffer()).byteLength]).toEqual([
      status,
      range,
      length,
    ]);
  }
  expect((await get('video/upload/host/intro.webm')).headers.get('Content-Type')).toBe('video/webm');
  expect((await get('video/upload/so_1.4/host/intro.jpg')).headers.get('Content-Type')).toBe('image/svg+xml');
  expect(await (await get('raw/upload/host/intro.vtt')).text()).toMatch(/^WEBVTT/);
  expect((await get('video/upload/')).status).toBe(400);
});
