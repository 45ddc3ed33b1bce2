/*
 * Checks addresses purely as text; no film is loaded.
 */
import { expect, it } from 'vitest';
import { filmSources, subtitlesOf } from './film-address';

it('finds every format of a film, and its subtitles', () => {
  const addresses = (...question: Parameters<typeof filmSources>) => filmSources(...question).map(({ src }) => src);
  expect(addresses('/video/upload/v1/host/intro.mp4', true)).toEqual([
    '/video/upload/v1/host/intro.webm',
    '/video/upload/v1/host/intro.mp4',
    '/video/upload/v1/host/intro.ogv',
  ]);
  // For other films the size, format and quality go in right after "upload".
  expect(addresses('/video/upload/brand/film')[0]).toBe('/video/upload/w_960,f_webm,q_auto/brand/film.webm');
  // A version of exactly ten digits is dropped, while one of nine stays.
  expect(subtitlesOf('/video/upload/v1234567890/host/intro.webm')).toBe('/raw/upload/host/intro.vtt');
  expect(subtitlesOf('/video/upload/v123456789/host/intro.mp4')).toBe('/raw/upload/v123456789/host/intro.vtt');
});
