import type { Experience } from 'core/records/experience';
import { kindOf, type Kind } from '../data/kinds';
import type { Place } from '../data/places';
import type { ThemeName } from '../data/themes';
import { hash } from '../media/pen';

const UPLOAD = '/cloudinary/image/upload/';

/** Things that a title names and nothing else can stand for, whoever has chosen a picture. */
const THINGS: readonly (readonly [view: string, says: RegExp])[] = [
  ['scooter', /vespa|scooter/i],
  ['tram', /\btram\b/i],
  ['obelisk', /obelisk/i],
  ['aqueduct', /aqueduct/i],
  ['arcades', /\barcades\b/i],
  ['pyramids', /teotihuac|monte albán/i],
  ['ruins', /pompeii|roman forum/i],
  ['torii', /thousand gates/i],
  ['floating', /floating market/i],
  ['rocks', /halong|ninh bình/i],
  ['penguins', /penguin/i],
  ['stadium', /\bFC\b|football/i],
  ['hamam', /hamam/i],
  ['lake', /\blake\b/i],
  ['drams', /whisk(y|ies)|\bdrams\b|mezcal|grappa|\bsake\b/i],
];
/** What a title says that its picture should show, the surest sign first. */
const SIGNS: readonly (readonly [view: string, says: RegExp])[] = [
  ['vines', /vineyards?|prosecco|chianti/i],
  ['museum', /museum|louvre|uffizi|gallery|orsay|prado/i],
  ['temple', /temple|church|cathedral|basilica|chapel|mosque|sagrada/i],
  ['beach', /\bbeach|wave in/i],
  ['boat', /\bboats?\b|gondola|ferry/i],
  ['canal', /\bcanals?\b/i],
  ['garden', /gardens?\b/i],
  ['stalls', /markets?\b/i],
  ['mountain', /mountain|volcano/i],
];
const VIEW_OF_RIDE: Readonly<Record<string, string>> = {
  bicycleTour: 'bicycle',
  boatTour: 'boat',
  motorTour: 'traffic',
  tukTuk: 'traffic',
};
/** Of these a title says where they go; of others only what they are about. */
const SPEAKING: readonly ThemeName[] = ['walk', 'museum', 'trip', 'photo', 'shop', 'drink', 'outdoors'];

/** What the first picture must show; nothing when any picture of the kind will do. */
function viewOf({ title, attributes }: Experience, { theme }: Kind) {
  const ride = theme === 'trip' && attributes.transportMode === 'bicycleTour' ? 'fields' : VIEW_OF_RIDE[attributes.transportMode];
  return ride ?? (SPEAKING.includes(theme) ? SIGNS.find(([, says]) => says.test(title))?.[0] : undefined);
}

/** Here every other picture is of the same thing: on a beach one doesn't look at mountains. */
const STAYING: readonly ThemeName[] = ['trip', 'outdoors', 'craft'];

const EVENING = '17:30';
const isLate = ({ lists }: Experience) => lists.starting_times.every((start) => start >= EVENING);

/** Jungles grow near the equator, whatever else a kind of experience may show. */
const growsAt =
  ({ lat }: Place) =>
  (view: string) =>
    view !== 'jungle' || Math.abs(lat) < 22;

/** Of a view's pictures every fifth is taken at night, where night changes anything. */
const numberOf = (count: number, late: boolean) => (late ? count * 5 + 4 : count + Math.floor(count / 4));

/** Gives the experiences of a place their pictures, so that those who ask one after the other look different. */
export function picturesOfPlace(place: Place) {
  const shown = new Map<string, number>();
  const countOf = (view: string) => shown.get(view) ?? 0;
  return (experience: Experience, asked?: string): Pick<Experience, 'mainPhoto' | 'photos'> => {
    const kind = kindOf(experience.subCategoryFormatted)!;
    const views = kind.pictures.filter(growsAt(place));
    const late = isLate(experience);
    const [rarest] = [...views].sort((a, b) => countOf(a) - countOf(b));
    // Online experiences stand next to those of other places.
    const usual = kind.type === 'online' ? views[hash(experience.title) % views.length] : rarest;
    const thing = THINGS.find(([, says]) => says.test(experience.title))?.[0];
    const view = thing ?? asked ?? viewOf(experience, kind) ?? usual!;
    shown.set(view, countOf(view) + 1);
    const urlOf = (name: string, count: number) => `${UPLOAD}${place.slug}/${name}-${numberOf(count, late)}.jpg`;
    const mainPhoto = urlOf(view, countOf(view) - 1);
    const rest = views.filter((other) => other !== view);
    const others = STAYING.includes(kind.theme) ? rest.flatMap((other) => [view, other]) : rest;
    if (others.length === 0) others.push(view);
    const first = 100 + (hash(experience.title) % 800);
    // With a single guest there is nobody to take pictures on the way.
    const stops = experience.maxPeople > 1 ? (experience.menu ?? experience.schedule) : [];
    const photos = stops.map(({ when }, i) => ({ url: urlOf(others[i % others.length]!, first + i), title: when }));
    return { mainPhoto, photos: [{ url: mainPhoto, title: experience.title }, ...photos] };
  };
}
