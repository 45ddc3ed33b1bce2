import type { Place } from '../data/places';
import { PORTS } from '../data/tags';
import { randomOf } from '../media/pen';
import type { ExperienceText } from './city-texts';
import { withinSentence } from './sentences';

/** What the texts of a place say of an experience, before anything is concluded from it. */
export type ToldExperience = Omit<ExperienceText, 'startingTimes' | 'traits'>;

const HALF_PAST_TWELVE = 12.5;
const EVENING = 17;

export const hoursOf = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number);
  return hours! + minutes! / 60;
};

/** Words that leave only the morning: that's when markets are open. */
const NEEDS_MORNING = /\bmorning\b/i;
const NEEDS_EVENING = /\b(evening|sunset)\b/i;
const AT_MARKET = /\bmarket\b|marché/i;

/** When an experience starts, as "HH:mm": at its own times, or at some that are usual for its kind and go with its words. */
export function startingTimesOf({ title, teaser, kind, marks, stops }: ToldExperience): string[] {
  const own = marks.filter((mark) => /^\d\d:\d\d$/.test(mark));
  if (own.length > 0) return own;
  const isAtMarket = (kind.theme === 'eat' && AT_MARKET.test(title + teaser)) || stops.some(({ when }) => AT_MARKET.test(when));
  const isEarly = kind.type !== 'online' && (isAtMarket || NEEDS_MORNING.test(title + teaser));
  const isLate = NEEDS_EVENING.test(title + teaser);
  const usual = kind.startingTimes.filter(
    (time) => (!isEarly || hoursOf(time) < HALF_PAST_TWELVE) && (!isLate || hoursOf(time) >= EVENING),
  );
  const random = randomOf(`times/${title}`);
  const first = Math.floor(random() * usual.length);
  const count = Math.min(usual.length, 2 + Math.floor(random() * 2));
  return Array.from({ length: count }, (_, i) => usual[(first + i) % usual.length]!).sort();
}

/** Between these latitudes nobody needs a jacket. */
const TROPIC = 23.4;

/** What is true of an experience, as far as sentences that many share depend on it; its own marks are among it. */
export function traitsOf(text: ToldExperience, startingTimes: readonly string[], place: Place): ReadonlySet<string> {
  const { kind, hours, marks, preparation, stops, title } = text;
  const times = startingTimes.map(hoursOf);
  const isShort = hours < 24;
  const isOverLunch = isShort && times.every((time) => time <= HALF_PAST_TWELVE && time + hours >= 13.5);
  const inTown =
    !['trip', 'outdoors', 'online'].includes(kind.theme) && !marks.includes('country') && !marks.includes('indoors') && hours < 5;
  const most = Number(marks.find((mark) => /^max\d+$/.test(mark))?.slice(3) ?? kind.maxPeople);
  const further = {
    solo: most === 1,
    group: most >= 6,
    ride: marks.some((mark) => ['car', 'bike', 'boat', 'scooter', 'tuktuk', 'transit'].includes(mark)),
    ticket: marks.some((mark) => mark.startsWith('ticket')),
    town: inTown,
    market: stops.some(({ when }) => AT_MARKET.test(when)),
    gallery: /museum|musée|louvre|uffizi|gallery|prado|david|supper/i.test(title),
    preparation: preparation !== '' && !preparation.startsWith('nothing'),
    early: times.every((time) => time < 8),
    late: isShort && times.every((time) => time + hours >= 22),
    evening: times.every((time) => time >= EVENING),
    midday: isShort && times.some((time) => time < 13 && time + hours > 12),
    // Whoever is away from town over noon gets lunch; others where the texts promise it.
    lunch: isOverLunch && (kind.theme === 'trip' || (kind.theme === 'drink' && hours >= 5)),
    back: isShort && times.every((time) => time + hours <= 19),
    halfday: hours >= 4 && hours <= 6,
    fullday: hours >= 5,
    overnight: !isShort,
    threedays: hours >= 72,
    online: kind.type === 'online',
    port: PORTS.has(place.slug),
    tropical: Math.abs(place.lat) < TROPIC,
    keepsake: kind.slug === 'workshops' && !marks.includes('music') && !marks.includes('eaten'),
    first: kind.theme !== 'table' && withinSentence(stops[0]?.when) !== undefined,
    last: kind.theme !== 'table' && withinSentence(stops.at(-1)?.when) !== undefined,
  };
  const names = Object.entries(further).flatMap(([name, is]) => (is ? [name] : []));
  return new Set([kind.slug, ...marks, ...names]);
}

/**
 * A sentence that isn't true of everything: "Lunch on the way [lunch !car]" needs the one and excludes the other,
 * "[bike|boat]" needs one of both.
 */
export interface Conditional {
  readonly says: string;
  readonly needs: readonly string[];
}

export function readConditional(sentence: string): Conditional {
  const [, says = sentence, needs] = /^(.*?) \[([^\]]+)\]$/.exec(sentence) ?? [];
  return { says, needs: [...(needs?.split(' ') ?? []), ...stopsIn(says)] };
}

/** The stops that a sentence names: it's nothing for experiences without them. */
export const stopsIn = (sentence: string) => ['first', 'last'].filter((stop) => sentence.includes(`{${stop}}`));

export const isTrueOf = ({ needs }: Pick<Conditional, 'needs'>, traits: ReadonlySet<string>) =>
  needs.every((need) => need.split('|').some((one) => (one.startsWith('!') ? !traits.has(one.slice(1)) : traits.has(one))));
