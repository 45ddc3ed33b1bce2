/*
 * Builds the complete record of one experience from its written text, a place and the hosts
 * available there. The hosts are chosen first, because the scene, the film, the languages, the
 * account and the extras depend on them. Small helpers then derive tags, attributes, group size,
 * price and discount, mostly from the `marks` of the text, where a mark can carry a number, as in
 * "max12". Chance comes from generators keyed by title or by place and title. Photos, free days
 * and ratings start out empty or zero.
 */
import type { Experience, ExperienceAttributes, ExperienceExtra } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import { capitalized } from 'core/text/capitalized';
import { EXTRAS } from '../data/extras';
import type { Place } from '../data/places';
import { TAG_RULES, TAGS_WITH } from '../data/tags';
import { randomOf, type Random } from '../media/pen';
import type { ExperienceText } from './city-texts';
import { extraId, type Host } from './hosts';
import { idOf, plain } from './ids';
import { amountOf, pricingOf } from './prices';
import { promisesOf } from './promises';
import { sceneOf } from './sentences';
import { isTrueOf } from './traits';

/**
 * Keys are marks of a text, values the transport modes of the record. Search filters compare these
 * in lower case, so a new mode has to match theirs once lowered.
 */
const TRANSPORT: Readonly<Record<string, string>> = {
  bike: 'bicycleTour',
  boat: 'boatTour',
  scooter: 'motorTour',
  tuktuk: 'tukTuk',
  car: 'car',
  transit: 'publicTransport',
};
/**
 * Marks are compared with these names exactly, capital included, and the ones found here become
 * the cuisines of the record.
 */
const CUISINES = new Set(
  'italian greek fusion asian Nepali german mexican raw dutch indonesian french spanish portuguese thai vietnamese malaysian indian turkish japanese middle-eastern czech hungarian african'.split(
    ' ',
  ),
);

/**
 * Draws without repeating an item. The copy keeps `splice` from emptying the caller's list, and
 * the length is capped, so asking for 5 of 3 gives all 3 in a drawn order.
 */
const some = <Item>(items: readonly Item[], count: number, random: Random) => {
  const rest = [...items];
  return Array.from({ length: Math.min(count, rest.length) }, () => rest.splice(Math.floor(random() * rest.length), 1)[0]!);
};

function prettyDurationOf(hours: number) {
  if (hours >= 24) return `${hours / 24} days`;
  return hours === 1 ? '1 hour' : `${hours} hours`;
}

/** The hosts of an experience: the one who is named, or as many as share it, somebody with English first. */
function hostsOf({ title, ledBy }: ExperienceText, hosts: readonly Host[]): Host[] {
  if (typeof ledBy === 'string') {
    const host = hosts.find(({ record }) => record.firstName === ledBy);
    if (!host) throw new Error(`Nobody is called ${ledBy}: ${title}`);
    return [host];
  }
  // The sort is stable: English speakers move to the front, and within both groups the drawn order
  // stays. Whoever ends up first becomes the `account` of the experience.
  const speaksEnglish = ({ record }: Host) => record.languages.some(({ language_code }) => language_code === 'en');
  return some(hosts, ledBy, randomOf(`together/${title}`)).sort((a, b) => Number(speaksEnglish(b)) - Number(speaksEnglish(a)));
}

function tagsOf({ title, teaser, stops, kind, traits }: ExperienceText) {
  const words = [title, teaser, ...stops.map(({ when }) => when)].join('\n');
  // A rule without needs holds for every experience. Otherwise its needs, parted by blanks, are
  // checked against the traits.
  const isSo = (needs = '') => needs === '' || isTrueOf({ needs: needs.split(' ') }, traits);
  const tags = [
    ...TAGS_WITH.filter(([, needs]) => isSo(needs)),
    // Who listens at home to somebody on a boat isn't on a boat tour.
    ...(kind.type === 'online' ? [] : TAG_RULES.filter(([, says, needs]) => says.test(words) && isSo(needs))),
  ];
  // One rule can give several tags, parted by blanks, and several rules the same tag; the set
  // keeps the first of each.
  return [...new Set(tags.flatMap(([names]) => names.split(' ')))];
}

function attributesOf(text: ExperienceText, transportMode: string): ExperienceAttributes {
  const { kind, hours, marks, meetingPoint, preparation } = text;
  const isOnline = kind.type === 'online';
  const pickup = marks.includes('pickup');
  const atHome = kind.theme === 'table' || kind.theme === 'cook';
  // Splits the length into three whole numbers: 26.5 hours give 1 day, then a rest of 2.5, which
  // becomes 2 hours and 30 minutes. The duration filter adds the three up again, so they must not
  // overlap.
  const days = Math.floor(hours / 24);
  const rest = hours - days * 24;
  return {
    instantConfirmation: marks.includes('instant') ? 'true' : 'false',
    transportMode: isOnline || atHome ? 'notApplicable' : transportMode,
    subCategory: kind.name,
    ...(isOnline ? { preparationInfo: capitalized(preparation) } : { meetingPoint, meetOption: meetOptionOf(pickup, atHome) }),
    ...(pickup ? { guestPickUp: 'Free of charge' } : {}),
    duration_days: String(days),
    duration: String(Math.floor(rest)),
    duration_minutes: String(Math.round((rest % 1) * 60)),
  };
}
/**
 * Being picked up outranks being at somebody's home: a dinner with pickup gets "guest-pickup", not
 * "private-address".
 */
const meetOptionOf = (pickup: boolean, atHome: boolean) =>
  pickup ? 'guest-pickup' : atHome ? 'private-address' : 'meeting-point';

function maxPeopleOf({ kind, marks }: ExperienceText) {
  // A mark such as "max12" wins over everything else, even over the limit of 7 for a car. Without
  // one, a car only ever lowers what the kind allows.
  const said = marks.map((mark) => /^max(\d+)$/.exec(mark)?.[1]).find(Boolean);
  if (said) return Number(said);
  return marks.includes('car') ? Math.min(kind.maxPeople, 7) : kind.maxPeople;
}

/** Now and then an experience costs less for a while, or says itself that it does. */
function discountOf({ marks }: ExperienceText, random: Random): Pick<Experience, 'experienceDiscount'> {
  // "less15" becomes a discount of 0.15 and leaves nothing to chance; only experiences without
  // such a mark take part in the draw.
  const said = marks.map((mark) => /^less(\d+)$/.exec(mark)?.[1]).find(Boolean);
  if (said) return { experienceDiscount: { discount: Number(said) / 100 } };
  return random.chance(0.07) ? { experienceDiscount: { discount: random.pick([0.1, 0.15, 0.2]) } } : {};
}

/** What makes an experience longer than usual makes it dearer, though not in proportion. */
function pairPriceOf({ kind, hours, marks }: ExperienceText, place: Place, random: Random) {
  // At the usual length of its kind this factor is 1. Twice the length gives 0.45 + 1.1 = 1.55,
  // and half of it 0.725.
  const length = 0.45 + (0.55 * hours) / kind.hours;
  // The surcharge for a car is left out for the theme "trip".
  const ride = marks.includes('car') && kind.theme !== 'trip' ? 1.35 : 1;
  return kind.price * length * ride * (kind.type === 'online' ? 1 : place.priceLevel) * random.between(0.64, 1.26);
}

/** Everything that stays the same from day to day. Free days, reviews and pictures follow. */
export function createExperience(text: ExperienceText, place: Place, hosts: readonly Host[]): Experience {
  const { title, kind, hours, marks, stops, expenses } = text;
  const id = idOf(`${place.slug}/${title}`);
  // `idOf` repeats these eight characters at the end of the id, so the address made from them
  // points to the same experience as either end of the id.
  const shortId = id.slice(0, 8);
  // Latitude, longitude, price and discount draw from this generator in the order of the record
  // below. Another draw between them would shift the values that come after it.
  const random = randomOf(`experience/${place.slug}/${title}`);
  const leading = hostsOf(text, hosts).map(({ record }) => record);
  // Needs at least one host, as `leading[0]!` is read here and again below. Several hosts share
  // the phrase "your local" instead of a first name.
  const scene = sceneOf({ schedule: [...stops], city: place.city }, leading.length > 1 ? 'your local' : leading[0]!.firstName);
  const promises = promisesOf(text, scene, random.fork('promises'));
  // The first mark with an entry in TRANSPORT decides, so the order of the marks matters, not that
  // of the table.
  const transport = marks.map((mark) => TRANSPORT[mark]).find(Boolean) ?? 'walkingTour';
  // For a home dinner the stops are its courses: they go into `menu`, and `schedule` stays empty.
  const isDinner = kind.slug === 'home-dinners';
  return {
    id,
    shortId,
    pretty_url: `${plain(title)}-${shortId}`,
    status: 'PUBLISHED',
    title,
    teaser: text.teaser,
    description: text.description,
    schedule: isDinner ? [] : [...stops],
    ...(isDinner ? { menu: [...stops] } : {}),
    included_translated: promises.included,
    not_included_translated: promises.notIncluded,
    lists: { ...promises, starting_times: [...text.startingTimes] },
    mainPhoto: '',
    photos: [],
    youtubeId: leading.length === 1 && kind.type !== 'online' ? filmIdOf(leading[0]!) : '-',
    experienceType: kind.type,
    subCategory: kind.name,
    subCategoryFormatted: kind.slug,
    subcategoryOrTag: kind.name,
    cuisines: marks.filter((mark) => CUISINES.has(mark)),
    tags: tagsOf(text),
    is_originals: leading.length > 1,
    is_family_friendly: marks.includes('kids'),
    is_connect: false,
    wasPublishedIsStillApproved: marks.includes('inactive'),
    city: place.city,
    clean_city: place.city,
    area: place.city,
    country: place.country,
    address: { location: { lat: nearby(place.lat, random), lon: nearby(place.lon, random) } },
    timeZoneOffset: '',
    maxPeople: maxPeopleOf(text),
    prettyDuration: prettyDurationOf(hours),
    availabledates: [],
    pricing: pricingOf(pairPriceOf(text, place, random), maxPeopleOf(text), expenses),
    ...discountOf(text, random),
    aggregates: { reviews_count: 0, experience_rating: 0, average_rating: 0 },
    reviews_count: 0,
    attributes: attributesOf(text, transport),
    ...(leading.length > 1 ? { extras: extrasOf(leading) } : {}),
    spokenLanguages: [...new Set(leading.flatMap(({ spokenLanguages }) => spokenLanguages))],
    account: leading[0]!,
    hosts: leading,
  };
}

/** The film of a host introduces their own tours as well. */
const filmIdOf = ({ video, personalTouch, pretty_url }: ExperienceHost) =>
  video || personalTouch?.videos ? `hosts/${pretty_url}` : '-';

/**
 * Extras are matched by the full name of their host and keep the order of EXTRAS. Their ids come
 * from `extraId`, as in the personal touch of a host, so both sides refer to the same extra.
 */
const extrasOf = (hosts: readonly ExperienceHost[]): ExperienceExtra[] =>
  EXTRAS.filter((extra) => hosts.some(({ name }) => name === extra.host)).map((extra) => ({
    id: extraId(extra),
    title: extra.title,
    description: extra.description,
    duration: extra.minutes,
    items: [{ photo: { url: `/cloudinary/image/upload/${extra.picture}.jpg` } }],
    pricing: { advertised_price_origin: { amount: amountOf(extra.euros) } },
  }));

/** Within some ten minutes on foot. */
const nearby = (degrees: number, random: Random) => Number((degrees + random.between(-0.009, 0.009)).toFixed(5));
