import { useEffect } from 'react';
import { hub } from 'core/hub';
import { languageFor } from 'core/i18n/detect-language';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { fixHashRoute } from 'core/navigation/localized-path';
import { languageOf, withLanguagePrefix } from 'core/navigation/paths';

/**
 * Keeps the address and the interface in one language. The address decides; where it names none, the person's preference
 * does. The history gives every new path its prefix; a change of language reloads the page in the new one.
 */
export function useLocaleSync() {
  useEffect(() => {
    fixHashRoute();
    const preference = hub.realAccount$.subscribe(({ account, fromCache }) => {
      if (!account || fromCache) return; // the device may still hold the preference from before the last choice
      const current = Translator.getLanguageCode();
      const wanted = languageFor(account, current);
      if (wanted !== current) void Translator.setLanguageCode(wanted);
    });
    const change = Translator.language$.subscribe((language) => {
      document.documentElement.lang = language;
      const { pathname, search, hash, state } = browserHistory.location;
      const localized = withLanguagePrefix(pathname, language);
      if (languageOf(localized) === languageOf(pathname)) return;
      browserHistory.replace({ pathname: localized, search, hash, state });
      window.location.reload();
    });
    return () => {
      preference.unsubscribe();
      change.unsubscribe();
    };
  }, []);
}
