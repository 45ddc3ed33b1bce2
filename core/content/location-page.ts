/*
 * Reads what editors wrote about a place and turns their blocks into plain data for pages.
 * `getLocationPageDocument` finds the page by its uid, sorts its slices by type, and then fetches
 * the link documents that the page names. A page that doesn't exist gives `NO_LOCATION_PAGE`, but
 * nothing here catches a failed request, so callers have to handle a rejection.
 */
import type {
  ContentDocument,
  ContentImage,
  ContentLink,
  LinkColumn,
  LocationLinksData,
  LocationPageData,
  LocationPageSlice,
  RichText,
} from 'core/records/content';
import { serviceSettings } from 'core/settings/services';
import { linkTarget } from './link-target';
import { openRepository } from './repository';
import { lineOf } from './rich-text';

export const places = openRepository(serviceSettings.placesContent, serviceSettings.placesContentToken);

export interface ThingToDo {
  title: string;
  /** Draw it with `RichTextView`. */
  description: RichText;
  image?: ContentImage;
}

export interface LocationArticle {
  title: string;
  /** Draw it with `RichTextView`. */
  content: RichText;
}

export interface LinkBlock {
  title?: string;
  /**
   * One inner list for each column that editors filled in; it is empty when none of the column's
   * pairs is complete.
   */
  linkColumns: { url: string; title: string }[][];
}

/** What editors have written about a place, or about one kind of experience there. */
export interface LocationPageContent {
  /** Missing when there is no such page. */
  documentId?: string;
  topThingsTitle: string;
  topThingsDescription: string;
  topThingsToDo: ThingToDo[];
  articles: LocationArticle[];
  interlinking: LinkBlock[];
}

/**
 * Every missing page gets this same object, so callers must not change it or its lists.
 */
export const NO_LOCATION_PAGE: LocationPageContent = {
  topThingsTitle: '',
  topThingsDescription: '',
  topThingsToDo: [],
  articles: [],
  interlinking: [],
};

/**
 * Only the first entry of a slice's value counts. A slice without one gives an empty object, so
 * that the parsers can still take it apart.
 */
const fieldsOf = ({ value }: Partial<LocationPageSlice>) => value?.[0] ?? {};

async function findDocument<Data>(type: string, uid: string) {
  const { results } = await places.query<Data>([
    ['document.type', type],
    [`my.${type}.uid`, uid],
  ]);
  return results[0];
}

/** Editors fill in numbered pairs of a title and an address; a pair that lacks one of them is left out. */
function parseLinkColumn(column: LinkColumn) {
  const numbers = Object.keys(column).flatMap((key) => /^(?:url|title)(\d+)$/.exec(key)?.[1] ?? []);
  // "title3" and "url3" both yield 3, and the set keeps it once. The comparison is by number
  // because a plain sort would put 10 before 3.
  return [...new Set(numbers.map(Number))]
    .sort((a, b) => a - b)
    .flatMap((number) => {
      const title = column[`title${number}`] as string | undefined;
      // An address that `linkTarget` refuses becomes undefined, and its pair is then dropped like
      // an incomplete one.
      const url = linkTarget((column[`url${number}`] as ContentLink | undefined)?.url);
      return title && url ? { title, url: url.endsWith('/') ? url : `${url}/` } : [];
    });
}

/** Makes of editors' blocks what pages draw. */
export const CmsSliceParser = {
  parseBannerSlice(slice: LocationPageSlice): ThingToDo {
    const { title, description, background } = fieldsOf(slice);
    return {
      title: lineOf(title as RichText),
      description: (description ?? []) as RichText,
      image: background as ContentImage | undefined,
    };
  },
  parseArticleSlice(slice: LocationPageSlice): LocationArticle {
    const { title, content } = fieldsOf(slice);
    return { title: (title ?? '') as string, content: (content ?? []) as RichText };
  },
  parseInterlinkingDocument: ({ data }: ContentDocument<LocationLinksData>): LinkBlock => ({
    title: data.title,
    linkColumns: (data.links ?? []).map(parseLinkColumn),
  }),
};

/** Links to related pages, which pages of places name. */
export const getLocationPageInterlinkDocument = (uid: string) => findDocument<LocationLinksData>('new-location-links', uid);

async function readLinkBlock(uid: string) {
  const document = await getLocationPageInterlinkDocument(uid);
  // A page that names missing links is rejected as a whole, since `Promise.all` below fails with
  // its first failure.
  if (!document) throw new Error(`There are no links named ${uid}`);
  return CmsSliceParser.parseInterlinkingDocument(document);
}

export async function getLocationPageDocument(uid: string): Promise<LocationPageContent> {
  const document = await findDocument<LocationPageData>('new-location-page', uid);
  // Covers an empty result as well as a document whose uid differs, if only in upper and lower
  // case.
  if (document?.uid !== uid) return NO_LOCATION_PAGE;
  const { title, subtitle, topitems = [] } = document.data;
  const slicesOf = (type: string) => topitems.filter(({ slice_type }) => slice_type === type);
  // Only the first list of links is used, in the order of its fields. Its documents are fetched
  // side by side, and `Promise.all` keeps that order in the result.
  const links = Object.values(slicesOf('interlink').map(fieldsOf)[0] ?? {}) as ContentLink[];
  return {
    documentId: document.id,
    topThingsTitle: lineOf(title),
    topThingsDescription: lineOf(subtitle),
    topThingsToDo: slicesOf('banner').map(CmsSliceParser.parseBannerSlice),
    articles: slicesOf('article').map(CmsSliceParser.parseArticleSlice),
    interlinking: await Promise.all(
      links.flatMap(({ link_type, uid: linked }) => (link_type === 'Document' && linked ? readLinkBlock(linked) : [])),
    ),
  };
}
