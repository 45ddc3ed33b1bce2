import type { Experience, ProgrammeItem } from 'core/records/experience';
import texts from '../data/translations.txt?raw';

interface Translation {
  readonly way: 'auto' | 'manual';
  readonly description: string;
  readonly schedule: ProgrammeItem[];
}

/** Each block has "language; way; title", the description and one line for each stop. */
const translations = new Map(
  texts
    .trim()
    .split(/\n{2,}/)
    .map((block): [string, Translation] => {
      const [facts = '', description = '', ...stops] = block.split('\n');
      const [language, way, title] = facts.split('; ');
      const schedule = stops.map((line) => ({
        when: line.slice(0, line.indexOf(': ')),
        what: line.slice(line.indexOf(': ') + 2),
      }));
      return [`${language}/${title}`, { way: way as Translation['way'], description, schedule }];
    }),
);

/** What a reader of `language` gets beside the host's own words. */
export function translationOf({ title }: Experience, language: string): Partial<Experience> {
  const found = translations.get(`${language}/${title}`);
  if (!found) return {};
  const { way, description, schedule } = found;
  return { [`description_${way}_translated`]: description, [`schedule_${way}_translated`]: schedule };
}
