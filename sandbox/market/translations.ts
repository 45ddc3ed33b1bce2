import type { Experience, ProgrammeItem } from 'core/records/experience';

type Translation = Pick<Experience, 'title' | 'teaser'> & Partial<Experience>;

const files = import.meta.glob<string>('../data/translations/*.txt', { query: '?raw', import: 'default', eager: true });
const known = new Map<string, ReadonlyMap<string, Translation>>();

/**
 * Each block has the host's own title, with "| auto" where nobody but a machine has translated; then title, teaser and
 * description in the other language, and a line for each stop where those are translated, too.
 */
function readTranslations(text: string) {
  return new Map(
    text
      .trim()
      .split(/\n{2,}/)
      .map((block): [string, Translation] => {
        const [original = '', title = '', teaser = '', description = '', ...stops] = block.split('\n');
        const [name = '', way = 'manual'] = original.split(' | ');
        const schedule = stops.map((line): ProgrammeItem => {
          const end = line.indexOf(': ');
          return { when: line.slice(0, end), what: line.slice(end + 2) };
        });
        const told = { [`description_${way}_translated`]: description };
        return [name, { title, teaser, ...told, ...(stops.length > 0 && { [`schedule_${way}_translated`]: schedule }) }];
      }),
  );
}

/** The experiences that speak a language beside their host's, by the host's title. Read when somebody first asks for it. */
export function translationsIn(language: string): ReadonlyMap<string, Translation> {
  const before = known.get(language);
  if (before) return before;
  const translations = readTranslations(files[`../data/translations/${language}.txt`] ?? '');
  known.set(language, translations);
  return translations;
}

/** What a reader of `language` gets in place of the host's own words, and beside them. */
export const translationOf = ({ title }: Experience, language: string | null | undefined) =>
  translationsIn(language ?? '').get(title);
