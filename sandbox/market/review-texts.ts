import type { Kind } from '../data/kinds';
import { monthsOf, seasonOf } from './calendar';
import { readConditional, stopsIn } from './traits';

export interface ReviewText {
  readonly rating: number;
  readonly title: string;
  readonly comment: string;
  /** What has to be true of an experience for a guest to write this. */
  readonly needs: readonly string[];
  /** When it is written, 0 being January. */
  readonly months: readonly number[];
  /** A review in another language than English, with its translation. */
  readonly language?: string;
  readonly english?: { readonly title: string; readonly comment: string };
}

/**
 * A block is "rating; title" and the comment; in another language "rating; language; title; English title", and both
 * comments. "5 [boat !kids]" is only written after an experience with a boat that isn't for children, "5 [dec-feb]" in winter.
 */
function reviewOf(block: string): ReviewText {
  const [facts = '', comment = '', translated] = block.split('\n');
  const [first = '', ...rest] = facts.split('; ');
  const { says, needs: marks } = readConditional(first);
  const needs = [...marks.filter((mark) => !monthsOf(mark)), ...stopsIn(block)];
  const months = seasonOf(marks);
  if (translated === undefined) return { rating: Number(says), needs, months, title: rest.join('; '), comment };
  const [language, title = '', english = ''] = rest;
  return { rating: Number(says), needs, months, language, title, comment, english: { title: english, comment: translated } };
}

const blocksOf = (text: string) => text.trim().split(/\n{2,}/);
const nameOf = (path: string) => path.replace(/^.*\/|\.txt$/g, '');

const general = import.meta.glob<string>('../data/reviews/*.txt', { query: '?raw', import: 'default', eager: true });
const texts = new Map(Object.entries(general).map(([path, text]) => [nameOf(path), blocksOf(text).map(reviewOf)]));

const own = import.meta.glob<string>('../data/guestbooks/*.txt', { query: '?raw', import: 'default', eager: true });

/** What guests have written of one experience alone, by its title: a block of the title and "rating; title; comment". */
export function guestbookOf(slug: string): ReadonlyMap<string, readonly ReviewText[]> {
  const book = blocksOf(own[`../data/guestbooks/${slug}.txt`] ?? '').map((block): [string, ReviewText[]] => {
    const [experience = '', ...lines] = block.split('\n');
    const reviews = lines.map((line) => {
      const [first = '', title = '', ...comment] = line.split('; ');
      const { says, needs: marks } = readConditional(first);
      return { rating: Number(says), needs: [], months: seasonOf(marks), title, comment: comment.join('; ') };
    });
    return [experience, reviews];
  });
  return new Map(book);
}

/** Where one walks about among people. */
const OUT_AND_ABOUT = ['eat', 'walk', 'night', 'photo', 'shop'];

/** What guests may write after any experience of a kind. */
export function reviewTextsOf({ theme }: Kind): readonly ReviewText[] {
  const further = theme === 'online' ? [] : ['any', 'foreign', ...(OUT_AND_ABOUT.includes(theme) ? ['town'] : [])];
  return [theme, ...further].flatMap((name) => texts.get(name) ?? []);
}
