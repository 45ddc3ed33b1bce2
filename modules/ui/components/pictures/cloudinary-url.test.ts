/*
 * Tests how options become part of a media server address, and what happens to addresses that
 * can't take them. `createCloudinaryUrl` is tested on its own; `pictureUrl` on addresses that it
 * must hand back.
 */
import { expect, it, vi } from 'vitest';
import { createCloudinaryUrl, pictureUrl } from './cloudinary-url';

const base = 'https://tavendi-res.cloudinary.example/image/upload/';

// Each row has an address, options and the address expected. The transformation goes right after
// `upload/`, ahead of a version such as `v12`; `raw` comes last, and empty options change nothing.
it.each([
  [`${base}rome/table-1.jpg`, { width: 400, height: 300, crop: 'fill' }, `${base}w_400,h_300,c_fill/rome/table-1.jpg`],
  [`${base}v12/emma.jpg`, { c: 'thumb', g: 'face', zoom: 0.3, radius: 'max' }, `${base}c_thumb,g_face,z_0.3,r_max/v12/emma.jpg`],
  [`${base}a.jpg`, { background: 'black', opacity: 65, raw: 'ar_5:1' }, `${base}b_black,o_65,ar_5:1/a.jpg`],
  ['/cloudinary/video/upload/noor.mp4', { fetch_format: 'webm' }, '/cloudinary/video/upload/f_webm/noor.mp4'],
  [`${base}a.jpg`, {}, `${base}a.jpg`],
] as const)('asks for %s with %o', (url, options, expected) => {
  expect(createCloudinaryUrl(url, options)).toBe(expected);
});

it('leaves pictures from elsewhere as they are', () => {
  // Keeps the expected error out of the output and counts it.
  const log = vi.spyOn(console, 'error').mockReturnValue();
  expect(pictureUrl('https://content.example/upload/a.jpg', { width: 40 })).toBe('https://content.example/upload/a.jpg');
  expect(pictureUrl('', { width: 40 })).toBeUndefined();
  expect(log).not.toHaveBeenCalled();
  // This one names cloudinary but has no `/image/upload/`, so building the address throws;
  // `pictureUrl` logs that once and returns the address unchanged.
  expect(pictureUrl('https://blog.example/cloudinary.png', { width: 40 })).toBe('https://blog.example/cloudinary.png');
  expect(log).toHaveBeenCalledOnce();
});
