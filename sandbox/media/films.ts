import { readFile } from 'node:fs/promises';

const TYPES: Record<string, string> = { webm: 'video/webm', ogv: 'video/webm', ogg: 'video/webm' };

/** The one film of this host, in the form that is asked for; WebM stands in for Ogg. */
export async function film(format: string): Promise<{ type: string; bytes: Buffer }> {
  const type = TYPES[format] ?? 'video/mp4';
  return { type, bytes: await readFile(`sandbox/media/film/film.${type.slice(6)}`) };
}

/** What the film's song is about. It has no sound, so all the more. */
export const SUBTITLES = `WEBVTT

00:00.500 --> 00:02.600
Good evening! You're early.

00:02.800 --> 00:05.200
This one is about the river.

00:05.400 --> 00:07.800
And about you, if you stay.
`;

/** The part of a file that a Range header asks for, both ends included; undefined when it lies outside. */
export function rangeOf(header: string, size: number): readonly [first: number, last: number] | undefined {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? [];
  if (!from && !to) return [0, size - 1]; // not understood: all of it
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? [first, last] : undefined;
}
