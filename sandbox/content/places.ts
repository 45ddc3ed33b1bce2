import type { ContentDocument, LocationLinksData, LocationPageData, LocationPageSlice } from 'core/records/content';
import { PLACES, type Place } from '../data/places';
import { plain } from '../market/ids';
import { searchExperiences } from '../market/search';
import { once } from '../once';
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

/** Ways to choose other than by kind, with the words of an address and of a request for each. */
const WAYS: readonly [title: string, path: string, query: Record<string, string>][] = [
  ['{city} with children', 'family-friendly', { 'other.familyfriendly': 'true' }],
  ['{city} on a budget', 'cheap', { 'price.items[]': 'cheap' }],
  ['{city} in an hour or two', 'less-than-3-hours', { 'duration.items[]': 'less-than-3-hours' }],
  ['Half a day in {city}', 'half-day', { 'duration.items[]': 'half-day' }],
  ['A whole day around {city}', 'full-day', { 'duration.items[]': 'full-day' }],
  ['{city} by bicycle', 'bike', { 'other.transport_mode.items[]': 'bicycletour' }],
  ['{city} by boat', 'boat', { 'other.transport_mode.items[]': 'boattour' }],
];

/** Those that find something at the place for one guest, as landing pages ask. */
function waysAt(place: Place): Links {
  const asked = { 'location.country': place.country, 'location.city': place.city, adults: '1' };
  return WAYS.filter(([, , query]) => searchExperiences(new URLSearchParams({ ...asked, ...query })).all.hits.total > 0).map(
    ([title, path]) => [title.replace('{city}', place.city), `${addressOf(place)}/${path}`],
  );
}

const thingsToDo = (places: readonly Place[]): Links =>
  places.map((place) => [`Things to do in ${place.city}`, addressOf(place)]);

/** Below the texts about a city stand the ways to see it, and its neighbours; below those about a country, its cities. */
function linksOf(country: string, place?: Place) {
  const cities = PLACES.filter((other) => other !== place && other.country === country);
  const around = { uid: `${plain(country)}_around`, title: `Cities in ${country}`, links: thingsToDo(cities) };
  if (!place) return [around];
  return [
    { uid: `${place.slug}_ways`, title: `${place.city}, your way`, links: waysAt(place) },
    { ...around, uid: `${place.slug}_around`, title: `Elsewhere in ${country}` },
  ].filter(({ links }) => links.length > 0);
}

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
  const [inCountry, inCity] = uid.split('_');
  const { country } = PLACES.find((place) => plain(place.country) === inCountry)!;
  const links = linksOf(
    country,
    PLACES.find(({ city }) => plain(city) === inCity),
  );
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

/** What editors have written about places, with links to what each has most of. */
export const placeDocuments = once((): readonly ContentDocument[] => sheetsOf('places').flatMap(pageOf));
