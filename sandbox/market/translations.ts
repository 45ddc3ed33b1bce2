import type { Experience, ProgrammeItem } from 'core/records/experience';
import { capitalized } from 'core/text/capitalized';
import { stopOf } from './city-texts';
import { fill } from './texts';

/** What has been written in another language about one experience. */
interface Translation {
  readonly title: string;
  readonly teaser: string;
  readonly description: string;
  /** "manual", or "auto" where a machine has translated. */
  readonly way: string;
  /** Where to meet, or what to get ready. */
  readonly note: string;
  readonly stops: ProgrammeItem[];
  readonly highlights: readonly string[];
}

const files = import.meta.glob<string>('../data/{hosts,sentences,translations}/*.txt', {
  query: '?raw',
  import: 'default',
  eager: true,
});

/** Reads a language's file when somebody first asks for it. */
function perLanguage<Value>(folder: string, between: string | RegExp, entryOf: (part: string) => [string, Value]) {
  const known = new Map<string, ReadonlyMap<string, Value>>();
  return (language: string) => {
    const text = files[`../data/${folder}/${language}.txt`];
    const entries = known.get(language) ?? new Map(text?.trim().split(between).map(entryOf));
    known.set(language, entries);
    return entries;
  };
}

/**
 * The experiences that speak a language beside their host's, by the host's title. Each block has that title, with "| auto"
 * where nobody but a machine has translated; then the same lines as in the texts of a place, but for the facts.
 */
export const translationsIn = perLanguage('translations', /\n{2,}/, (block): [string, Translation] => {
  const [original = '', title = '', teaser = '', description = '', note = '', ...rest] = block.split('\n');
  const [name = '', way = 'manual'] = original.split(' | ');
  const highlights = rest.filter((line) => line.startsWith('+ ')).map((line) => line.slice(2));
  const stops = rest.slice(0, rest.length - highlights.length).map(stopOf);
  return [name, { title, teaser, description, way, note: note.slice(2), stops, highlights }];
});

/** "ours = theirs" */
function pairOf(line: string): [string, string] {
  const [ours = '', theirs = ''] = line.split(' = ');
  return [ours, theirs];
}

/** What experiences of a kind say alike: a line for each sentence. */
const sentencesIn = perLanguage('sentences', '\n', pairOf);

/** What hosts say of themselves: their titles, and some of their biographies. */
const hostsIn = perLanguage('hosts', '\n', pairOf);
export const wordsOfHost = (words: string, language: string | null | undefined) => hostsIn(language ?? '').get(words) ?? words;

export const translationOf = ({ title }: Experience, language: string | null | undefined) =>
  translationsIn(language ?? '').get(title);

export const titleFor = (experience: Experience, language: string) =>
  translationOf(experience, language)?.title ?? experience.title;

/** What a reader of `language` gets in place of the host's own words, and beside them. */
export function wordsFor(experience: Experience, language: string | null | undefined): Partial<Experience> {
  const sentences = sentencesIn(language ?? '');
  if (!language || sentences.size === 0) return {};
  const { schedule, menu, hosts, lists, attributes, included_translated, not_included_translated } = experience;
  const translation = translationOf(experience, language);
  const host = hosts.length === 1 ? hosts[0]!.firstName : undefined;
  const ours = { host, first: schedule[0]?.when, last: schedule.at(-1)?.when };
  const stops = translation?.stops ?? schedule;
  const theirs = { host, first: stops[0]?.when, last: stops.at(-1)?.when };

  const say = (sentence: string) => {
    const pattern = Object.entries(ours).reduce(
      (text, [name, said]) => (said ? text.replace(said, `{${name}}`) : text),
      sentence,
    );
    const told = sentences.get(sentence) ?? sentences.get(pattern);
    return told ? fill(told, theirs, language) : sentence;
  };
  const included = {
    included_translated: included_translated.map(say),
    not_included_translated: not_included_translated.map(say),
  };
  if (!translation) return included;

  const { title, teaser, description, way, note } = translation;
  const route = new Intl.ListFormat(language).format(stops.map(({ when }) => when));
  const isRoute = (highlight: string) => highlight.endsWith(` and ${ours.last}`);
  const highlights = lists.highlights.map(
    (highlight, i) => translation.highlights[i] ?? (isRoute(highlight) ? route : say(highlight)),
  );
  return {
    ...included,
    title,
    teaser,
    [`description_${way}_translated`]: description,
    [`${menu ? 'menu' : 'schedule'}_${way}_translated`]: stops,
    lists: { ...lists, highlights },
    attributes: {
      ...attributes,
      ...(attributes.preparationInfo ? { preparationInfo: capitalized(note) } : { meetingPoint: note }),
    },
  };
}
