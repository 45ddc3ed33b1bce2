import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { TravelSafelyData } from 'core/records/content';
import LOCATION_PATH_REDIRECTS from './location-redirects.json';

const TRAVEL_CATEGORIES: unknown[] = ['article', 'destination'];
const CMS_PATH_PREFIXES = ['/experiences/', '/locations/', '/locals/', '/info/'];
/** The kinds of articles that hosts learn from. */
export const LEARNING_TYPES: readonly string[] = [
  'learning_center',
  'partner_center',
  'tdo_classics',
  'td_live',
  'td_connect',
  'host_tools',
];

const cmsUidToPath = (uid: string) => uid.replaceAll('_', '/');

/** The page that shows a document. */
export function cmsLinkResolver({
  type = '',
  uid = '',
  id = '',
  data,
}: {
  type?: string;
  uid?: string;
  id?: string;
  data?: Partial<Pick<TravelSafelyData, 'category'>>;
}) {
  const pages: Record<string, string | undefined> = {
    'new-location-page': '/prismic/',
    info_page: '/info/',
    travel_safely: TRAVEL_CATEGORIES.includes(data?.category) ? `/travel-safely/${data?.category}s/` : undefined,
    collection: '/learning-center/preview-collection/',
    ...Object.fromEntries(LEARNING_TYPES.map((name) => [name, `/learning-center/preview-article/${name}/`])),
  };
  const page = Object.hasOwn(pages, type) ? pages[type] : undefined;
  return page ? withCurrentLanguagePrefix(`${page}${cmsUidToPath(uid)}/`) : `/doc/${id}`;
}

/** Editors name the texts of a search page by the address that the page is to have one day. */
const redirectLocationPath = (path: string) => (LOCATION_PATH_REDIRECTS as Record<string, string>)[path] ?? path;

/** The name of the document that belongs to a page; empty for pages without one. */
export function uidFromPath(path: string, prefixes: readonly string[] = CMS_PATH_PREFIXES) {
  const address = redirectLocationPath(path);
  const uids = prefixes.map((prefix) => (address.split(prefix)[1] ?? '').split('/').filter(Boolean).join('_'));
  return uids.find(Boolean) ?? '';
}
