import { writeCookie } from 'core/browser/cookies';
import { articles, PREVIEW_COOKIE } from './cms-service';
import { cmsLinkResolver } from './links';
import { places } from './location-page';

/** The service names this repository in the tokens for its documents. */
const ARTICLES_REPOSITORY = 'vizavozezidoro';

/** Begins the preview that an editor asked for; resolves to the page of the previewed document, or to the home page. */
export async function initPreview(query: URLSearchParams) {
  const token = query.get('token') ?? '';
  if (!token.includes(ARTICLES_REPOSITORY)) return places.previewPath(token, cmsLinkResolver, '/');
  if (articles.knows(token)) writeCookie(PREVIEW_COOKIE, token);
  return articles.previewPath(token, cmsLinkResolver, '/');
}
