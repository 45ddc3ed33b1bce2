/*
 * Checks which greeting films are gathered for a host, in which order, and which address each
 * window class gets.
 */
import { expect, it } from 'vitest';
import type { Experience } from 'core/records/experience';
import { greetingFilms, renditionFor } from './greeting-film';

const film = (name: string) => ({ small_video_url: `${name}-s`, medium_video_url: `${name}-m`, large_video_url: `${name}-l` });
/**
 * The cast lets a tour consist of hosts alone, as nothing else of an experience is read here.
 */
const tour = (...hosts: { id: string; personalTouch?: { videos?: object } }[]) => ({
  _source: { hosts } as unknown as Experience,
});

it('finds the films of this host alone, those for shared tours first', () => {
  // The first tour also has another host, whose film must not turn up; the second has no film and
  // must leave no gap.
  const experiences = [
    tour({ id: 'other', personalTouch: { videos: film('other') } }, { id: 'me', personalTouch: { videos: film('walk') } }),
    tour({ id: 'me', personalTouch: {} }),
    tour({ id: 'me', personalTouch: { videos: film('dinner') } }),
  ];
  expect(greetingFilms({ id: 'me', experiences, video: film('own') })).toEqual([film('walk'), film('dinner'), film('own')]);
  expect(greetingFilms({ id: 'me' })).toEqual([]);
});

it.each([
  ['xs', 'own-s'],
  ['sm', 'own-m'],
  ['md', 'own-m'],
  ['lg', 'own-l'],
  ['xl', 'own-l'],
] as const)('takes the size for a window of the class %s', (size, url) => {
  expect(renditionFor(size, film('own'))).toBe(url);
  // A film without addresses gives an empty string, not undefined.
  expect(renditionFor(size, {})).toBe('');
});
