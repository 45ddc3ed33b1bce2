import type { SearchTexts } from 'core/records/search';
import { kindOf } from '../data/kinds';
import { plain } from './ids';
import { fill, kindName, languageName, placeName, tableOf, type Texts } from './texts';

/** "Food tours in Rome", in the languages that don't say "in". */
const WHAT_AND_WHERE = new Map([
  ['es', '{what} en {where}'],
  ['fr', '{what} à {where}'],
  ['it', '{what} a {where}'],
]);

const joined = (query: URLSearchParams, what: string, where: string) => {
  const language = query.get('lang');
  return where ? fill(WHAT_AND_WHERE.get(language ?? '') ?? '{what} in {where}', { what, where }, language) : what;
};

/** The heading of a further section: one kind of experience at the searched place. */
export function sectionTitle(query: URLSearchParams, kind: string) {
  const texts = tableOf(query.get('lang'));
  return joined(query, kindName(kind, texts), placeName(query, texts));
}

/** The most telling of the headings that the table has for the chosen filters. */
function topSearchesKey(query: URLSearchParams, where: string) {
  const subject = query.has('subcategory.items[]')
    ? 'SubCategory'
    : query.has('tags.items[]')
      ? 'Tag'
      : query.has('activityType.activity')
        ? 'ExperienceType'
        : '';
  const qualifier = query.has('other.familyfriendly') ? 'FamilyFriendly' : query.has('languages.items[]') ? 'Language' : '';
  const place = where ? 'Location' : '';
  const parts = [[place, qualifier, subject], [place, subject], [place]];
  const keys = parts.map((words) => `TopSearchesTitle.${words.filter(Boolean).join('_')}`);
  return keys.find((key) => key in tableOf('en')) ?? 'TopSearchesTitle_Base';
}

function descriptionKey(query: URLSearchParams) {
  if (!query.has('other.familyfriendly') || !query.get('location.city')) return undefined;
  const kind = query.get('subcategory.items[]');
  if (!kind) return 'SearchPageMeta.description.location_FamilyFriendly';
  return `SearchPageMeta.description.${kind === 'city-highlight-tours' ? 'locationCategoryCityTours' : 'locationCategory'}_FamilyFriendly`;
}

/** What narrows a search further, by the parameter and its value: keys of the table. */
const FURTHER: Readonly<Record<string, Readonly<Record<string, string>>>> = {
  'duration.items[]': {
    'less-than-3-hours': 'UserEnvironment.Filters.lessThanThreeHours',
    'half-day': 'UserEnvironment.Filters.halfDay',
    'full-day': 'UserEnvironment.Filters.fullDay',
  },
  'price.items[]': {
    cheap: 'SearchPage.PriceFilter.cheap',
    'medium-priced': 'SearchPage.PriceFilter.mediumPrice',
    luxury: 'SearchPage.PriceFilter.luxury',
  },
  'other.familyfriendly': { true: 'FamilyFriendly.label' },
  'other.transport_mode.items[]': {
    walkingtour: 'Experience.TransportMode.walking',
    boattour: 'Experience.TransportMode.boat',
    bicycletour: 'Experience.TransportMode.bike',
    motortour: 'Experience.TransportMode.motor',
    car: 'Experience.TransportMode.car',
    tuktuk: 'Experience.TransportMode.tuktuk',
    publictransport: 'Experience.TransportMode.publicTransport',
  },
};

/** "Full day": the first thing by which the results differ from all others of their kind at the place. */
function furtherOf(query: URLSearchParams, texts: Texts) {
  const key = Object.entries(FURTHER).flatMap(([name, keys]) => keys[query.get(name) ?? ''] ?? [])[0];
  return key && fill(texts[key] ?? tableOf('en')[key]!, { hours: '3' }, query.get('lang'));
}

const abouts = import.meta.glob<string>('../data/abouts/*.txt', { query: '?raw', import: 'default', eager: true });

/** A few sentences about a place or a kind of experience, or for "elsewhere" about what else a place has. */
function aboutOf(subject: string, query: URLSearchParams) {
  const lines = abouts[`../data/abouts/${query.get('lang')}.txt`] ?? abouts['../data/abouts/en.txt']!;
  const line = subject && lines.split('\n').find((about) => about.startsWith(`${subject}: `));
  return line ? line.slice(subject.length + 2) : '';
}

/** Links to the other kinds of experience that the place has most of, and the one that editors add to each page by hand. */
const interlinks = (query: URLSearchParams, kinds: readonly string[]) =>
  kinds
    .filter((kind) => kind !== 'other' && kind !== query.get('subcategory.items[]') && kindOf(kind)?.type !== 'online')
    .slice(0, 8)
    .flatMap((kind) => (kind === 'city-highlight-tours' ? [kind, 'city-tours'] : kind))
    .map((value) => ({ name: 'subcategory.items[]', value, label: sectionTitle(query, value) }));

/** The place as a whole, or what the kind of experience looks like there. */
function headerPicture(place: string, kind: string | null) {
  const view = kindOf(kind ?? '')?.pictures.at(-1);
  return `/cloudinary/image/upload/${place}/${view ? `${view}-1` : 'header'}.jpg`;
}

/** Every text above, beside and below the results, in the asked language. `kinds`: what the place has, the most frequent first. */
export function searchTexts(query: URLSearchParams, total: number, kinds: readonly string[]): SearchTexts {
  const texts = tableOf(query.get('lang'));
  const where = placeName(query, texts);
  const kind = query.get('subcategory.items[]') ?? query.get('tags.items[]');
  const activity = query.get('activityType.activity');
  const language = query.get('languages.items[]');
  const values = {
    location: where,
    city: where,
    subCategory: kind ? kindName(kind, texts) : undefined,
    category: kind ? kindName(kind, texts) : undefined,
    tag: kind ? kindName(kind, texts) : undefined,
    experience_type: activity ? (texts[`UserEnvironment.Filters.${activity}`] ?? activity) : undefined,
    language: language ? languageName(language, texts) : undefined,
  };
  const write = (key: string) => fill(texts[key] ?? tableOf('en')[key] ?? '', values, query.get('lang'));
  const titleKey = where ? 'UserEnvironment.Experiences.thingsToDoIn' : 'UserEnvironment.Experiences.allThingsToDo';
  const what = kind ? kindName(kind, texts) : values.experience_type;
  const further = furtherOf(query, texts);
  const plainTitle = what ? joined(query, what, where) : write(titleKey);
  const title = [plainTitle, further].filter(Boolean).join('\u00a0· ');
  const fullTitle = [title, values.language].filter(Boolean).join('\u00a0· ');
  const topKey = topSearchesKey(query, where);
  const seeAllKey = `SEOSeeAllForCurrent.Location${kind ? '_SubCategory' : activity ? '_ExperienceType' : ''}`;
  const about = descriptionKey(query);
  const subtitle = write('OverviewHeaderDescription_Base');
  const country = plain(query.get('location.country') ?? '');
  const city = plain(query.get('location.city') ?? '');
  const words = aboutOf(kind ?? activity ?? city, query);
  return {
    title,
    titleKeys: what || further ? [] : [titleKey],
    titleAboveSearchResults: `${title} (${total})`,
    titleAboveSearchResultsKeys: [],
    seeAllForCurrent: where ? write(seeAllKey) : write('UserEnvironment.Experiences.allThingsToDo'),
    pagetitle: `${fullTitle} | Tavendi`,
    description: about ? write(about) : `${fullTitle}. ${subtitle}.`,
    seapage: {
      title,
      subtitle,
      subtitleKeys: ['OverviewHeaderDescription_Base'],
      image: headerPicture(city || country || 'general', kind),
      imageKeys: [],
      titleLandingPageHeader: title,
      titleLandingPageHeaderKeys: [],
    },
    seoContentBlock: { title: words && (what ? plainTitle : where), content: words },
    categoryBlockTitle: where ? write('SearchPage.SubTitle.otherThingsToDo') : '',
    categoryBlockDescription: where ? aboutOf('elsewhere', query) : '',
    interlinks: interlinks(query, kinds),
    topSearchesTitle: write(topKey),
    topSearchesTitleKeys: [topKey],
  };
}

/** What stands over the overview of a destination. */
export function headerOf(query: URLSearchParams) {
  const { title, seapage, seoContentBlock } = searchTexts(query, 0, []);
  return { headerTitle: title, description: seoContentBlock.content || seapage.subtitle, headerImage: seapage.image };
}
