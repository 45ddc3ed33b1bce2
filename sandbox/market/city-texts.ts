import type { ProgrammeItem } from 'core/records/experience';
import { kindOf, type Kind } from '../data/kinds';
import type { Place } from '../data/places';
import { startingTimesOf, traitsOf, type ToldExperience } from './traits';

/** A host as the texts of a place introduce them. */
export interface HostText {
  readonly name: string;
  readonly languages: readonly string[];
  /** "video", "greeting" (a film for the guests of shared tours), "away" (joins none for now), and looks: "brown", "grey". */
  readonly marks: readonly string[];
  readonly title: string;
  readonly bio: string;
  /** Why to pick this host among several. */
  readonly reasons: readonly string[];
}

export interface ExperienceText {
  readonly title: string;
  readonly kind: Kind;
  /** The first name of the host, or how many hosts share the tour. */
  readonly ledBy: string | number;
  readonly hours: number;
  /**
   * Whatever else the line says: "kids", "instant", "car", "italian", "max4", "less15", "09:30", "sat", "apr-oct" … Some are
   * there for the sentences that many share: "lunch" is promised, "indoors" needs no umbrella, guests get "there" by
   * themselves, and what they make is "posted" or "eaten".
   */
  readonly marks: readonly string[];
  /** Euros that each guest costs the host, for entrance ("ticket18") or for the way ("fare45"). */
  readonly expenses: number;
  /** What the first picture shows, where the words don't tell: "pic-temple". */
  readonly picture: string | undefined;
  readonly teaser: string;
  readonly description: string;
  readonly meetingPoint: string;
  /** What guests of an online experience get ready. */
  readonly preparation: string;
  readonly stops: readonly ProgrammeItem[];
  readonly highlights: readonly string[];
  /** "HH:mm" */
  readonly startingTimes: readonly string[];
  /** What is true of it, for sentences that many share. */
  readonly traits: ReadonlySet<string>;
}

export interface CityTexts {
  readonly hosts: readonly HostText[];
  readonly experiences: readonly ExperienceText[];
}

const blocksOf = (text: string) =>
  text
    .trim()
    .split(/\n{2,}/)
    .map((block) => block.split('\n'));

function hostOf([facts = '', title = '', bio = '', reasons = '']: string[]): HostText {
  const [name = '', languages = '', ...marks] = facts.split('; ');
  return { name, languages: languages.split(' '), marks, title, bio, reasons: reasons ? reasons.split(' | ') : [] };
}

/** "Trevi Fountain: Right hand, left shoulder, one coin." */
export function stopOf(line: string): ProgrammeItem {
  const end = line.indexOf(': ');
  return { when: line.slice(0, end), what: line.slice(end + 2) };
}

function experienceOf(
  [title = '', facts = '', teaser = '', description = '', where = '', ...rest]: string[],
  place: Place,
): ExperienceText {
  const [slug = '', ledBy = '', length = '', ...marks] = facts.split(', ');
  const kind = kindOf(slug.replace('online ', ''));
  const duration = /^([\d.]+)([hd])$/.exec(length);
  if (!kind || !duration) throw new Error(`"${title}" has no known kind or no duration: ${facts}`);
  const note = where.slice(2);
  const stops = rest.filter((line) => !line.startsWith('+ '));
  const told: ToldExperience = {
    title,
    kind,
    ledBy: /^x\d+$/.test(ledBy) ? Number(ledBy.slice(1)) : ledBy,
    hours: Number(duration[1]) * (duration[2] === 'd' ? 24 : 1),
    marks,
    expenses: Number(/\b(?:ticket|fare)(\d+)/.exec(facts)?.[1] ?? 0),
    picture: marks.find((mark) => mark.startsWith('pic-'))?.slice(4),
    teaser,
    description,
    meetingPoint: where.startsWith('@') ? note : '',
    preparation: where.startsWith('*') ? note : '',
    stops: stops.map(stopOf),
    highlights: rest.filter((line) => line.startsWith('+ ')).map((line) => line.slice(2)),
  };
  const startingTimes = startingTimesOf(told);
  return { ...told, startingTimes, traits: traitsOf(told, startingTimes, place) };
}

/**
 * Reads the texts of a place: under HOSTS blocks of "name; languages; marks", title, biography and reasons; under
 * EXPERIENCES blocks of title, "kind, host, duration, marks", teaser, description, "@ meeting point" or "* what to get
 * ready", one line for each stop, and one with a "+" for each highlight.
 */
function readCityTexts(text: string, place: Place): CityTexts {
  const [hosts = '', experiences = ''] = text.replace(/^HOSTS\n/, '').split(/^EXPERIENCES\n/m);
  return { hosts: blocksOf(hosts).map(hostOf), experiences: blocksOf(experiences).map((block) => experienceOf(block, place)) };
}

const files = import.meta.glob<string>('../data/cities/*.txt', { query: '?raw', import: 'default', eager: true });

export function textsOfPlace(place: Place): CityTexts {
  const text = files[`../data/cities/${place.slug}.txt`];
  return text ? readCityTexts(text, place) : { hosts: [], experiences: [] };
}
