/*
 * Turns the written text about a host into their record and adds what the marketplace alone needs:
 * the place, the absence and the response time. Where a person of the same full name has an
 * account, its id, names, photo and address are preferred, so that both stand for one person.
 * Otherwise these are derived from the name.
 */
import type { ExperienceHost } from 'core/records/host';
import { createPeople } from '../data/accounts';
import { EXTRAS, type Extra } from '../data/extras';
import { LANGUAGES } from '../data/languages';
import type { Place } from '../data/places';
import { randomOf } from '../media/pen';
import type { HostText } from './city-texts';
import { idOf, plain } from './ids';

/** A host of the marketplace with what experiences don't show of them. */
export interface Host {
  /**
   * Experiences carry this same object, and the host search finds the offers of a host by its
   * identity.
   */
  readonly record: ExperienceHost;
  readonly place: Place;
  /** Joins no shared tour for now. */
  readonly away: boolean;
  /** Hours until an answer. */
  readonly responseTime: number;
}

/**
 * Keyed by first and last name with one blank between, which must equal the `name` of a host text
 * exactly.
 */
const accounts = new Map(createPeople().map(({ account }) => [`${account.firstName} ${account.lastName}`, account]));
const filmOf = (name: string) => {
  const film = (size: string) => `/cloudinary/video/upload/${size}/hosts/${plain(name)}.mp4`;
  return {
    small_video_url: film('w_480'),
    medium_video_url: film('w_720'),
    large_video_url: film('w_1280'),
    enable_subtitles: true,
  };
};

/**
 * Both the personal touch of a host and the extras of an experience build their ids here; a
 * changed title changes the id in both.
 */
export const extraId = ({ host, title }: Extra) => idOf(`extra/${host}/${title}`);

function touchOf({ name, reasons, marks }: HostText): ExperienceHost['personalTouch'] {
  return {
    highlights: [...reasons],
    experienceExtrasIds: EXTRAS.filter(({ host }) => host === name).map(extraId),
    ...(marks.includes('greeting') ? { videos: filmOf(name), youtubeId: `hosts/${plain(name)}` } : {}),
  };
}

/** As portraits read it from their name; most hosts are at home where people are light. */
const looksOf = ({ marks }: HostText) => {
  const looks = marks.filter((mark) => ['fair', 'brown', 'dark', 'grey'].includes(mark));
  // No marks give "light", "brown" alone stays "brown", and "grey" alone becomes "light-grey",
  // since grey by itself says nothing of the rest.
  return looks.length > 0 && !looks.includes('grey') ? looks.join('-') : ['light', ...looks].join('-');
};

/** First names of two words, and all others. */
const TWO_NAMES = /^(Wei Jie|Mei Ling|Ka Yan|\S+) (.+)$/;

export function createHost(text: HostText, place: Place, order: number): Host {
  const account = accounts.get(text.name);
  const random = randomOf(`host/${text.name}`);
  // The listed names come first in the pattern, or "Mei Ling" would be cut after "Mei". A name of
  // a single word doesn't match and becomes the first name, with an empty last name.
  const [, firstName = text.name, lastName = ''] = TWO_NAMES.exec(text.name) ?? [];
  // The first two languages get level 5, later ones 3, so their order in the text matters. Rating
  // and review count start at zero.
  const record: ExperienceHost = {
    id: account?.id ?? idOf(text.name),
    firstName: account?.firstName ?? firstName,
    lastName: account?.lastName ?? lastName,
    name: text.name,
    photo: account?.photo ?? `/cloudinary/image/upload/faces/${plain(text.name)}--${looksOf(text)}.jpg`,
    personal_title: text.title,
    long_bio: text.bio,
    pretty_url: account?.pretty_url ?? plain(text.name),
    spokenLanguages: text.languages.map((code) => LANGUAGES[code] ?? code),
    languages: text.languages.map((language_code, i) => ({ language_code, level: i < 2 ? 5 : 3 })),
    host_rating: 0,
    reviews_count: 0,
    personalizedOfferOrder: order + 1,
    address: { city: place.city, country: place.country },
    ...(text.marks.includes('video') ? { video: filmOf(text.name) } : {}),
    ...(text.reasons.length > 0 ? { personalTouch: touchOf(text) } : {}),
  };
  return {
    record,
    place,
    away: text.marks.includes('away'),
    responseTime: random.pick([0, 1, 1, 2, 2, 3, 5, 8, 12]),
  };
}
