import { writeCookie } from 'core/browser/cookies';
import { toSupportedLanguage } from 'core/i18n/languages';
import { withLanguagePrefix } from 'core/navigation/paths';
import type { ContentDocument } from 'core/records/content';
import { articles, PREVIEW_COOKIE } from './cms-service';
import { cmsLinkResolver } from './links';
import { places } from './location-page';

/** The service names this repository in the tokens for its documents. */
const ARTICLES_REPOSITORY = 'vizavozezidoro';

/** A document is shown in its own language, whatever its editor reads. */
const pageOf = (document: ContentDocument) => withLanguagePrefix(cmsLinkResolver(document), toSupportedLanguage(document.lang));

/** Begins the preview that an editor asked for; resolves to the page of the previewed document, or to the home page. */
export async function initPreview(query: URLSearchParams) {
  const token = query.get('token') ?? '';
  if (!token.includes(ARTICLES_REPOSITORY)) return places.previewPath(token, pageOf, '/');
  if (articles.knows(token)) writeCookie(PREVIEW_COOKIE, token);
  return articles.previewPath(token, pageOf, '/');
}
