import { IncludeOnPlatforms } from 'core/browser/platforms';
import { SUPPORTED_LANGUAGES, isSupported } from 'core/i18n/languages';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import { canonicalUrl } from 'modules/page/canonical-url';
import { Head } from 'modules/page/components/Head';
import { getPageTitle } from '../page-title';

/** Search results are lists that change every day. */
const UNINDEXED = ['l', 's'];

/** The document's head, as every page starts with it. A page's own tags come later and win. */
export const HeadMeta = IncludeOnPlatforms(['marzel'])(function HeadMeta() {
  const { pathname } = useLocation();
  useTranslation(); // the title is a text
  const pieces = pathname.split('/');
  if (isSupported(pieces[1])) pieces.splice(1, 1);
  const { protocol } = window.location;
  const isIndexed = !pieces.some((piece) => UNINDEXED.includes(piece));

  return (
    <Head>
      <title>{getPageTitle()}</title>
      <link rel="canonical" href={canonicalUrl(protocol, window.location.pathname)} />
      {SUPPORTED_LANGUAGES.map((code) => {
        const prefix = code === 'en' ? '' : `/${code}`;
        return (
          <link
            key={code}
            rel="alternate"
            hrefLang={code}
            href={`${protocol}//${settings.webHost}${prefix}${pieces.join('/')}`}
          />
        );
      })}
      <meta name="robots" content={isIndexed ? 'index, follow' : 'noindex, nofollow'} />
    </Head>
  );
});
