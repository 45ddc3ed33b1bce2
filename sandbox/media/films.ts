import { readFile } from 'node:fs/promises';
import { filmNameOf } from './scenes/film';

const TYPES: Record<string, string> = { webm: 'video/webm', ogv: 'video/webm', ogg: 'video/webm' };

/** The film of an id, in the form that is asked for; WebM stands in for Ogg. */
export async function film(id: string, format: string): Promise<{ type: string; bytes: Buffer }> {
  const type = TYPES[format] ?? 'video/mp4';
  return { type, bytes: await readFile(`sandbox/media/film/${filmNameOf(id)}.${type.slice(6)}`) };
}

const SONG = ["Good evening! You're early.", 'This one is about the river.', 'And about you, if you stay.'];
const WORDS: Readonly<Record<string, readonly string[]>> = {
  'giulia-ferri': [
    "Ciao! I'm Giulia, and I'm hungry.",
    'My grandmother had a trattoria in Testaccio.',
    'Come. And come without breakfast.',
  ],
  'sanne-visser': [
    'Hoi! I plan the cycle paths here.',
    "I'm proud of most of them.",
    "I'll have you riding like a local before lunch.",
  ],
  'eliska-novakova': [
    'Good day! He says good day, too.',
    'Nine strings. Begin with the knees.',
    'Come and carve one. Mind your thumbs.',
  ],
};

/** What is said in a film. It has no sound, so all the more. */
export const subtitles = (id: string) =>
  ['WEBVTT', ...(WORDS[filmNameOf(id)] ?? SONG).map((words, i) => `00:0${i * 2}.600 --> 00:0${i * 2 + 2}.500\n${words}`)].join(
    '\n\n',
  );

/** The part of a file that a Range header asks for, both ends included; undefined when it lies outside. */
export function rangeOf(header: string, size: number): readonly [first: number, last: number] | undefined {
  const [, from = '', to = ''] = /^bytes=(\d*)-(\d*)$/.exec(header) ?? [];
  if (!from && !to) return [0, size - 1]; // not understood: all of it
  const first = from ? Number(from) : Math.max(0, size - Number(to));
  const last = from && to ? Math.min(Number(to), size - 1) : size - 1;
  return first <= last ? [first, last] : undefined;
}
