import type { Experience } from 'core/records/experience';
import { kindOf, type Kind } from '../data/kinds';
import type { Place } from '../data/places';
import { hash } from '../media/pen';

const UPLOAD = '/cloudinary/image/upload/';

/** What a title or teaser says that its picture should show, the surest sign first. */
const SIGNS: readonly (readonly [kind: string, says: RegExp])[] = [
  ['bicycle', /\bbicycles?\b|cycling|two wheels|\bbikes?\b/i],
  ['coffee', /\bcoffees?\b|espresso/i],
  ['wine', /\bwines?\b|vermouth|whisk|cellar|cork/i],
  ['museum', /museum|louvre|uffizi|gallery|orsay|prado|painting/i],
  ['temple', /temple|church|cathedral|basilica|chapel|mosque|shrine|sagrada/i],
  ['beach', /\bbeach|\bswim/i],
  ['coast', /\bcoast|cliffs?|\bsea\b|island/i],
  ['boat', /\bboats?\b|gondola|rowing|lagoon/i],
  ['canal', /\bcanals?\b/i],
  ['garden', /gardens?\b|orchard/i],
  ['market', /markets?\b/i],
  ['mountain', /mountain|volcano|summit|\bhills?\b/i],
  ['jungle', /jungle|rainforest/i],
];
const SUBJECT_OF_RIDE: Readonly<Record<string, string>> = { bicycleTour: 'bicycle', boatTour: 'boat' };

/** What the first picture must show; nothing when any picture of the kind will do. */
function subjectOf({ title, teaser, attributes }: Experience, { theme }: Kind) {
  if (['table', 'cook', 'eat', 'night'].includes(theme)) return undefined;
  const said = (words: string) => SIGNS.find(([, says]) => says.test(words))?.[0];
  return SUBJECT_OF_RIDE[attributes.transportMode] ?? said(title) ?? (theme === 'online' ? undefined : said(teaser));
}

/** Gives the experiences of a place their pictures, so that those who ask one after the other look different. */
export function picturesOfPlace({ slug }: Place) {
  const shown = new Map<string, number>();
  const countOf = (subject: string) => shown.get(subject) ?? 0;
  return (experience: Experience): Pick<Experience, 'mainPhoto' | 'photos'> => {
    const kind = kindOf(experience.subCategoryFormatted)!;
    const [rarest] = [...kind.pictures].sort((a, b) => countOf(a) - countOf(b));
    const subject = subjectOf(experience, kind) ?? rarest!;
    shown.set(subject, countOf(subject) + 1);
    const mainPhoto = `${UPLOAD}${slug}/${subject}-${countOf(subject)}.jpg`;
    const others = [...new Set([...kind.pictures, subject, 'street'])];
    const first = 100 + (hash(experience.title) % 800);
    const stops = experience.menu ?? experience.schedule;
    const photos = stops.map(({ when }, i) => ({
      url: `${UPLOAD}${slug}/${others[i % others.length]}-${first + i}.jpg`,
      title: when,
    }));
    return { mainPhoto, photos: [{ url: mainPhoto, title: experience.title }, ...photos] };
  };
}
