/*
 * Puts together the three lists of an experience: its highlights, what is included and what isn't.
 * The themes are read once, at load; each call keeps the sentences that are true of the
 * experience's traits, draws some of them, and tells them in its scene. One takeTurns serves all
 * lists of all experiences, so a draw may depend on the calls before it.
 */
import type { ProgrammeItem } from 'core/records/experience';
import { INCLUDED_WITH, THEMES, type ThemeName } from '../data/themes';
import type { Random } from '../media/pen';
import type { ExperienceText } from './city-texts';
import { leastUsedFirst } from './least-used-first';
import { tell, withinSentence, type Scene } from './sentences';
import { isTrueOf, readConditional, stopsIn, type Conditional } from './traits';

const readTheme = ({ included, notIncluded, highlights }: (typeof THEMES)[ThemeName]) => ({
  included: included.map(readConditional),
  notIncluded: notIncluded.map(readConditional),
  highlights: highlights.map(readConditional),
});
const themes = new Map(Object.entries(THEMES).map(([name, theme]) => [name, readTheme(theme)]));

const takeTurns = leastUsedFirst<Conditional>();

/** "Noordermarkt, Lindengracht and Westerstraat", where the stops are places. */
function routeOf(stops: readonly ProgrammeItem[]) {
  const names = stops.map(({ when }) => withinSentence(when));
  // One name that is empty, doesn't start with a capital or has 28 characters or more drops the
  // whole route, not just that stop.
  const areNames = names.every((name) => name && /^\p{Lu}/u.test(name) && name.length < 28);
  return areNames ? [`${names.slice(0, -1).join(', ')} and ${names.at(-1)}`] : [];
}

/** What makes an experience worth coming for, what is included and what isn't: its own words, and some that suit its kind. */
export function promisesOf({ kind, hours, stops, traits, highlights }: ExperienceText, scene: Scene, random: Random) {
  const theme = themes.get(kind.theme)!;
  const told = (sentences: readonly string[]) => sentences.flatMap((sentence) => tell(sentence, scene) ?? []);
  const fitting = (sentences: readonly Conditional[]) => sentences.filter((sentence) => isTrueOf(sentence, traits));
  const some = (sentences: readonly Conditional[], count: number) =>
    told(takeTurns(sentences, count, random).map(({ says }) => says));
  // The first fitting sentence is set apart from the draw, so the order within a theme matters.
  const [essential, ...extras] = fitting(theme.included);
  // 24 to 71 hours make one night, 72 or more make two; 48 hours still say "The night".
  const nights = hours < 24 ? [] : [hours < 72 ? 'The night, and breakfast after it' : 'Both nights, and breakfast after them'];
  const further = Object.entries(INCLUDED_WITH).flatMap(([trait, sentence]) => (traits.has(trait) ? sentence : []));
  const route = routeOf(stops);
  // Stops are named once.
  const general = theme.highlights.filter(({ says }) => route.length === 0 || stopsIn(says).length === 0);
  // The draws share one random, so changing their order changes the texts. Of the extras, 0.4
  // draws two and 0.6 three.
  return {
    highlights: [...highlights, ...route, ...some(fitting(general), 1)],
    included: [...told([essential?.says ?? '', ...nights, ...further]), ...some(extras, 2 + Math.floor(random() * 2))],
    notIncluded: some(fitting(theme.notIncluded), 2),
  };
}
