import type { Experience } from 'core/records/experience';
import type { ExperienceHost } from 'core/records/host';
import type { Review } from 'core/records/review';
import { GUESTS_BY_LANGUAGE } from '../data/guests';
import { kindOf } from '../data/kinds';
import { randomOf } from '../media/pen';
import { idOf, plain } from './ids';
import { reviewTextsOf, type ReviewText } from './review-texts';
import { sceneOf, tell } from './sentences';

/** A review with what it was made from, so that a page doesn't show two of the same words. */
export interface WrittenReview extends Review {
  readonly text: ReviewText;
  /** The translation of a review in another language. */
  readonly english?: { readonly title: string; readonly comment: string };
}

const DAY = 24 * 60 * 60 * 1000;
/** Last night: the newest reviews are fresh whenever the sandbox starts. */
const LAST = Math.floor(Date.now() / DAY) * DAY - 3 * 60 * 60 * 1000;

function countOf({ is_originals, title, wasPublishedIsStillApproved }: Experience) {
  const random = randomOf(`reviews/${title}`);
  if (wasPublishedIsStillApproved) return 4;
  if (is_originals) return Math.round(random.between(11, 32));
  return random.chance(0.06) ? 0 : Math.round(1 + 15 * random() ** 2.2);
}

function textsFor({ subCategoryFormatted, attributes }: Experience) {
  const { theme } = kindOf(subCategoryFormatted)!;
  const isDrive = theme === 'trip' && attributes.transportMode === 'car';
  return reviewTextsOf(theme, [...(isDrive ? ['road'] : []), ...(subCategoryFormatted === 'cooking-class' ? ['stove'] : [])]);
}

/** Whether the host and the guest who writes could talk: in the guest's language, or in English. */
const understands =
  ({ language = 'en' }: ReviewText) =>
  ({ languages }: ExperienceHost) =>
    languages.some(({ language_code }) => language_code === 'en' || language_code === language);

/** Gives each experience of a place its reviews; words come back only once all others have been used there. */
export function createReviews(experiences: readonly Experience[]): WrittenReview[] {
  const used = new Map<ReviewText, number>();
  return experiences.flatMap((experience) => {
    const random = randomOf(`reviewers/${experience.id}`);
    const texts = textsFor(experience);
    const tellable = texts.filter(
      (text) =>
        experience.hosts.some(understands(text)) && tell(text.title + text.comment, sceneOf(experience, '')) !== undefined,
    );
    const written = new Set<string>();
    const ranked = tellable
      .map((text) => ({ text, rank: (used.get(text) ?? 0) + random() * 0.9 + (text.rating < 4 ? 0.5 : 0) }))
      .sort((a, b) => a.rank - b.rank);
    return ranked
      .slice(0, Math.min(countOf(experience), texts.length * random.between(0.25, 0.7)))
      .map(({ text }, i): WrittenReview => {
        used.set(text, (used.get(text) ?? 0) + 1);
        const host = random.pick(experience.hosts.filter(understands(text)));
        const scene = sceneOf(experience, host.firstName);
        const guest = random.pick(GUESTS_BY_LANGUAGE[text.language ?? 'en']!.filter((name) => !written.has(name)));
        written.add(guest);
        const at = LAST - Math.floor(random() ** 1.6 * 700) * DAY - Math.floor(random() * 10 * 3600) * 1000;
        return {
          text,
          ...(text.english && {
            english: { title: tell(text.english.title, scene)!, comment: tell(text.english.comment, scene)! },
          }),
          id: idOf(`review/${experience.id}/${i}`),
          rating: text.rating,
          scale: 5,
          title: tell(text.title, scene)!,
          comment: tell(text.comment, scene)!,
          created: new Date(at).toISOString().slice(0, 19),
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
  });
}
