import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import type { Review } from 'core/records/review';
import { GUESTS_BY_LANGUAGE } from '../data/guests';
import { randomOf } from '../media/pen';
import { isInSeason, seasonOf } from './calendar';
import type { ExperienceText } from './city-texts';
import { idOf, plain } from './ids';
import { reviewTextsOf, type ReviewText } from './review-texts';
import { leastUsedFirst } from './least-used-first';
import { sceneOf, tell } from './sentences';
import { isTrueOf } from './traits';

/** A review with what it was made from, so that a page doesn't show two of the same words. */
export interface WrittenReview extends Review {
  readonly text: unknown;
  /** Unless it's English. */
  readonly language?: string;
  /** The translation of a review in another language. */
  readonly english?: { readonly title: string; readonly comment: string };
}

const DAY = 24 * 60 * 60 * 1000;
/** Last night: the newest reviews are fresh whenever the sandbox starts. */
const LAST = Math.floor(Date.now() / DAY) * DAY - 3 * 60 * 60 * 1000;

const dayBefore = (age: number) => new Date(LAST - age * DAY).toISOString().slice(0, 10);

/** So many days ago, or some weeks earlier, when it was the season. */
const ageIn = (months: readonly number[], age: number): number =>
  isInSeason(months, dayBefore(age)) ? age : ageIn(months, age + 13);

/** Hosts of shared tours have many guests; now and then a tour has had none yet. */
function countOf({ is_originals, title, wasPublishedIsStillApproved }: Experience) {
  const random = randomOf(`reviews/${title}`);
  if (wasPublishedIsStillApproved) return 4;
  if (is_originals) return Math.round(random.between(10, 24));
  return random.chance(0.06) ? 0 : Math.round(2 + 12 * random() ** 2.2);
}

/** Whether the host and the guest who writes could talk: in the guest's language, or in English. */
const understands =
  ({ language = 'en' }: ReviewText) =>
  ({ languages }: ExperienceHost) =>
    languages.some(({ language_code }) => language_code === 'en' || language_code === language);

/** How many of what guests say isn't said in English. */
const FOREIGN = 0.25;

const takeTurns = leastUsedFirst<ReviewText>();

/** What has been written of each host, by id: their page shows it side by side. */
const said = new Map<string, Set<ReviewText>>();
const isNewOf = (given: ReviewText) => (host: ExperienceHost) => !said.get(host.id)?.has(given);

/** Gives an experience its reviews, the newest first: `own` ones, and then what is written elsewhere, too. */
export function createReviews(experience: Experience, text: ExperienceText, own: readonly ReviewText[]): WrittenReview[] {
  const random = randomOf(`reviewers/${experience.id}`);
  const season = seasonOf(text.marks);
  const monthsFor = ({ months }: ReviewText) => season.filter((month) => months.includes(month));
  const hostsFor = (given: ReviewText) => experience.hosts.filter(understands(given)).filter(isNewOf(given));
  const shared = reviewTextsOf(text.kind).filter(
    (given) => isTrueOf(given, text.traits) && monthsFor(given).length > 0 && hostsFor(given).length > 0,
  );
  const count = countOf(experience);
  const nrOfShared = Math.max(0, Math.min(count - own.length, shared.length * 0.7));
  const nrForeign = Math.round(nrOfShared * FOREIGN);
  const foreign = shared.filter(({ language }) => language);
  const english = shared.filter(({ language }) => !language);
  const others = [...takeTurns(foreign, nrForeign, random), ...takeTurns(english, nrOfShared - nrForeign, random)];
  const order = new Map(others.map((given) => [given, random()]));
  const texts = [...own.slice(0, count), ...others.sort((a, b) => order.get(a)! - order.get(b)!)];
  const ages = texts.map(() => Math.floor(random() ** 1.6 * 700)).sort((a, b) => a - b);
  const written = new Set<string>();
  return texts.map((given, i): WrittenReview => {
    const spoken = hostsFor(given);
    const host = random.pick(spoken.length > 0 ? spoken : experience.hosts); // some get on without a common language
    said.set(host.id, (said.get(host.id) ?? new Set()).add(given));
    const scene = sceneOf(experience, host.firstName);
    const guest = random.pick(GUESTS_BY_LANGUAGE[given.language ?? 'en']!.filter((name) => !written.has(name)));
    written.add(guest);
    return {
      text: given,
      language: given.language,
      ...(given.english && {
        english: { title: tell(given.english.title, scene)!, comment: tell(given.english.comment, scene)! },
      }),
      id: idOf(`review/${experience.id}/${i}`),
      rating: given.rating,
      scale: 5,
      title: tell(given.title, scene)!,
      comment: tell(given.comment, scene)!,
      created: new Date(LAST - ageIn(monthsFor(given), ages[i]!) * DAY - Math.floor(random() * 10 * 3600) * 1000)
        .toISOString()
        .slice(0, 19),
      guest_id: idOf(`guest/${guest}`),
      guest_name: guest,
      guest_picture: `/cloudinary/image/upload/faces/${plain(guest)}.jpg`,
      host_id: host.id,
      host_name: host.firstName,
      host_picture: host.photo,
      host_title: host.personal_title,
      host_pretty_url: host.pretty_url,
      experience_id: experience.id,
      experience_title: experience.title,
    };
  });
}
