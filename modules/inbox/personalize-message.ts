/** Links that lack a place carry this in its stead. */
const NOTHING = 'undefined';

const capitalized = (name: string) =>
  name
    .replace('%20', ' ')
    .split(' ')
    .map((word) => word.charAt(0).toUpperCase() + word.slice(1))
    .join(' ');

/** The place that somebody was looking at, from the query that they came with. */
function placeOf(query: string) {
  const values = new URLSearchParams(query);
  for (const [name, kind] of [
    ['city', 'City'],
    ['country', 'Country'],
  ] as const) {
    const value = values.get(name);
    if (value && value !== NOTHING) return { kind, name: capitalized(value) };
  }
  return undefined;
}

export const personalizeDestination = (query: string) => placeOf(query)?.name ?? 'No destination';

/** What the travel expert gets to read. */
export function personalizeMessageText(text: string, query: string) {
  const place = placeOf(query);
  return place ? `${text}\n${place.kind}: ${place.name}` : text;
}
