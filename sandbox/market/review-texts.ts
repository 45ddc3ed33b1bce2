import type { ThemeName } from '../data/themes';

export interface ReviewText {
  readonly rating: number;
  readonly title: string;
  readonly comment: string;
  /** A review in another language than English, with its translation. */
  readonly language?: string;
  readonly english?: { readonly title: string; readonly comment: string };
}

/** A block is "rating; title" and the comment; in another language "rating; language; title; English title", and both comments. */
function reviewOf(block: string): ReviewText {
  const [facts = '', comment = '', translated] = block.split('\n');
  const [rating = '5', ...rest] = facts.split('; ');
  if (translated === undefined) return { rating: Number(rating), title: rest.join('; '), comment };
  const [language, title = '', english = ''] = rest;
  return { rating: Number(rating), language, title, comment, english: { title: english, comment: translated } };
}

const files = import.meta.glob<string>('../data/reviews/*.txt', { query: '?raw', import: 'default', eager: true });

/** By the name of their file. */
const texts = new Map(
  Object.entries(files).map(([path, text]) => [
    path.replace(/^.*\/|\.txt$/g, ''),
    text
      .trim()
      .split(/\n{2,}/)
      .map(reviewOf),
  ]),
);

/** Where nobody walks about in the rain. */
const INDOORS: readonly ThemeName[] = ['table', 'cook', 'craft', 'online'];

/** What guests write after an experience of this theme. `occasions` are files of their own: "road", "stove". */
export function reviewTextsOf(theme: ThemeName, occasions: readonly string[]): readonly ReviewText[] {
  const general = theme === 'online' ? [] : ['any', ...(INDOORS.includes(theme) ? [] : ['outside', 'foreign'])];
  return [theme, ...occasions, ...general].flatMap((name) => texts.get(name) ?? []);
}
