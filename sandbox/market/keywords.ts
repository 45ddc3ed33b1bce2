import { wordsOf } from './ids';
import type { Offer } from './market';
import { kindName, nameOfPlace, tableOf, type Texts } from './texts';
import { translationOf } from './translations';

/** Words with one blank before, between and after them. */
interface Said {
  /** Title, kind and place. */
  readonly heading: string;
  readonly all: string;
}

const line = (parts: readonly string[]) => ` ${wordsOf(parts.join(' ')).join(' ')} `;
const known = new WeakMap<Texts, Map<Offer, Said>>();

/** What an offer says of itself, in the reader's language as well, and what its place and kind are called there. */
function saidOf(offer: Offer, language: string | null): Said {
  const table = tableOf(language);
  const inTable = known.get(table) ?? new Map<Offer, Said>();
  known.set(table, inTable);
  const before = inTable.get(offer);
  if (before) return before;
  const { experience, place } = offer;
  const { title, teaser, description, subCategory, subCategoryFormatted, tags, cuisines, schedule, hosts } = experience;
  const where = [place.city, place.country, nameOfPlace(place.city, table), nameOfPlace(place.country, table)];
  const translated = translationOf(experience, language);
  const heading = [title, translated?.title ?? '', subCategory, kindName(subCategoryFormatted, table), ...where];
  const more = [teaser, translated?.teaser ?? '', description, ...tags, ...tags.map((tag) => kindName(tag, table)), ...cuisines];
  const names = [...schedule.map(({ when }) => when), ...hosts.map(({ name }) => name)];
  const said = { heading: line(heading), all: line([...heading, ...more, ...names]) };
  inTable.set(offer, said);
  return said;
}

/** What guests add to whatever they look for. */
const ANY_SEARCH = new Set(
  'a and at by for from guide in of on private the ticket tickets to tour tours trip visit with'.split(' '),
);

/** The words that tell what is looked for, unless there are only others. */
function subjectOf(query: string) {
  const words = wordsOf(query);
  const subject = words.filter((word) => !ANY_SEARCH.has(word));
  return subject.length > 0 ? subject : words;
}

/** A longer word as one and as several: "whisky" finds whiskies, and "museums" a museum. */
const formsOf = (word: string) =>
  word.length > 4 ? [word.replace(/s$/, ''), word.replace(/y$/, 'ies'), word.replace(/ies$/, 'y')] : [word];

/** Short words count whole; of longer ones the beginning is enough. */
const holds = (said: string, words: readonly string[]) =>
  words.every((word) => (word.length < 4 ? said.includes(` ${word} `) : formsOf(word).some((form) => said.includes(` ${form}`))));

/** Finds what a guest has typed, accents or not. */
export function readKeywords(query: URLSearchParams) {
  const words = subjectOf(query.get('query') ?? '');
  const language = query.get('lang');
  return {
    /** Whether the words are said anywhere. */
    isMeant: (offer: Offer) => words.length === 0 || holds(saidOf(offer, language).all, words),
    /** More when the words are said together, "Prague Castle", and when they stand in the title, the kind or the place. */
    closenessOf(offer: Offer) {
      if (words.length === 0) return 0;
      const { heading, all } = saidOf(offer, language);
      const isTogether = words.length > 1 && all.includes(` ${words.join(' ')}`);
      return (isTogether ? 2 : 0) + (holds(heading, words) ? 1 : 0);
    },
  };
}
