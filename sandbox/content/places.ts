import type { ContentDocument, LocationLinksData, LocationPageData, LocationPageSlice } from 'core/records/content';
import { KINDS } from '../data/kinds';
import { PLACES, type Place } from '../data/places';
import { plain } from '../market/ids';
import { market } from '../market/market';
import { documentOf, pictureAddress } from './documents';
import { heading, paragraphs } from './rich-text';
import { sheetsOf, type Sheet } from './sheets';

type Links = readonly (readonly [title: string, url: string])[];

const COLUMN = 4;

/** Numbered pairs, a few to a column. */
const columnsOf = (links: Links): LocationLinksData['links'] =>
  Array.from({ length: Math.ceil(links.length / COLUMN) }, (_, column) =>
    Object.fromEntries(
      links.slice(column * COLUMN, (column + 1) * COLUMN).flatMap(([title, url], i) => [
        [`title${i + 1}`, title],
        [`url${i + 1}`, { link_type: 'Web' as const, url }],
      ]),
    ),
  );

const addressOf = ({ country, city }: Place) => `/experiences/${plain(country)}/${plain(city)}`;

/** The tours that a place has most of. Addresses have another word for one kind. */
function kindsAt(place: Place): Links {
  const offered = market.offers.filter((offer) => offer.place === place).map(({ experience }) => experience.subCategoryFormatted);
  return KINDS.filter(({ type, slug }) => type === 'tours' && slug !== 'food-tours-tastings' && offered.includes(slug))
    .slice(0, 2 * COLUMN)
    .map(({ name, slug }) => [
      `${name} in ${place.city}`,
      `${addressOf(place)}/tours/${slug === 'city-highlight-tours' ? 'city-tours' : slug}`,
    ]);
}

const citiesBeside = (place: Place): Links =>
  PLACES.filter((other) => other !== place && other.country === place.country).map((other) => [
    `Things to do in ${other.city}`,
    addressOf(other),
  ]);

const linksOf = (place: Place) =>
  [
    { uid: `${place.slug}_tours`, title: `Tours in ${place.city}`, links: kindsAt(place) },
    { uid: `${place.slug}_around`, title: `Elsewhere in ${place.country}`, links: citiesBeside(place) },
  ].filter(({ links }) => links.length > 0);

/** "* Title | picture" begins a thing to do, "# Title" an article. */
function sliceOf([first = '', ...lines]: readonly string[]): LocationPageSlice {
  const [title = '', picture = ''] = first.slice(2).split(' | ');
  const fields = first.startsWith('*')
    ? {
        title: heading(title),
        description: paragraphs(lines),
        background: { url: pictureAddress(`${picture}.jpg`), alt: title, dimensions: { width: 1184, height: 666 } },
      }
    : { title, content: paragraphs(lines) };
  return { slice_type: first.startsWith('*') ? 'banner' : 'article', value: [fields] };
}

function pageOf({ names: [uid = ''], facts: [title = '', subtitle = ''], blocks }: Sheet): ContentDocument[] {
  const place = PLACES.find(({ city }) => uid.split('_')[1] === plain(city))!;
  const links = linksOf(place);
  const interlink = Object.fromEntries(
    links.map(({ uid: linked }, i) => [`block${i + 1}`, { link_type: 'Document', type: 'new-location-links', uid: linked }]),
  );
  const data: LocationPageData = {
    title: heading(title),
    subtitle: heading(subtitle),
    topitems: [...blocks.map(sliceOf), { slice_type: 'interlink', value: [interlink] }],
  };
  return [
    documentOf('new-location-page', uid, data),
    ...links.map((block) => documentOf('new-location-links', block.uid, { title: block.title, links: columnsOf(block.links) })),
  ];
}

/** What editors have written about places, for the pages that list their experiences. */
export const placeDocuments = sheetsOf('places').flatMap(pageOf);
