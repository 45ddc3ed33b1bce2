import type { Experience } from 'core/records/experience';

export interface Scene {
  readonly host: string;
  readonly city: string;
  readonly first?: string;
  readonly last?: string;
}

/** Stops that are rather a chapter than a place. */
const CHAPTER =
  /^(an? |to |then|yours?\b|five |six |twenty |forty |from|on |under |outside|afterwards|and |day|level|room|floor|ground|division|line|row|number|first|second|third|last|sweet|primo|morning|noon|afternoon|lunch|bread|coffee|blue glasses|glass|\w+ (half|weeks|months|years)\b)/i;
/** What a stop without a name of its own has to be, so that one can be there. */
const PLACE =
  /\b(aqueduct|arena|bar|basilica|beach|bridge|café|castle|cathedral|cave|cellar|cloister|colosseum|courtyard|dovecote|farmhouse|forum|gardens?|harbour|island|jetty|kiosk|lagoon|lake|library|lodge|market|mill|museum|orchard|palace|park|path|pergola|port|quay|ridge|river|spring|steps|studio|tavern|temple|terrace|towers?|tunnel|vaults|vineyard|workshop|yard)$/i;

/** A stop as it stands within a sentence; nothing when nobody would call it a place. */
export function withinSentence(stop: string | undefined) {
  if (!stop || CHAPTER.test(stop)) return undefined;
  const [, article] = /^(The|My|Our) /.exec(stop) ?? [];
  if (!article) return stop;
  return PLACE.test(stop) && !stop.includes("'s ") ? stop.replace(article, article === 'Our' ? 'their' : 'the') : undefined;
}

/** Names that English doesn't leave without an article: "the Spanish Steps", "the Esquilino market". */
const WITH_ARTICLE =
  /^((Theatre|Convent|Portico|Teatro|Pont|Ponte|Champ) |(Pantheon|Ghetto|Baptistery|Begijnhof|Vondelpark|Amstel|Gianicolo|Campidoglio|Jewel House)$)|(?<!'s) (Steps|Fountain|Forums?|Way|Chapel|Palace|Gardens?|market|hill|gardens?|courtyard|canal|bridge|terrace|gate|crossing|shrine|park)$/;

/** "longer at the Roman Forum" */
function placeIn(stop: string | undefined) {
  const place = withinSentence(stop);
  return place && WITH_ARTICLE.test(place) && !place.startsWith('the ') ? `the ${place}` : place;
}

export const sceneOf = ({ schedule, city }: Pick<Experience, 'schedule' | 'city'>, host: string): Scene => ({
  host,
  city,
  first: placeIn(schedule[0]?.when),
  last: placeIn(schedule.at(-1)?.when),
});

/** Puts names into a sentence with {host}, {city}, {first} and {last}; nothing when one of them is missing. */
export function tell(sentence: string, scene: Scene): string | undefined {
  let isWhole = true;
  const told = sentence.replace(/\{(host|city|first|last)\}/g, (_, name: keyof Scene) => {
    isWhole &&= scene[name] !== undefined;
    return scene[name] ?? '';
  });
  return isWhole ? told.replace(/(^|[.!?] )[a-z]/g, (start) => start.toUpperCase()) : undefined;
}
