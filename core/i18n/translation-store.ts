/*
 * Holds the picked language code and the names that go with the codes, and carries a new choice
 * through. The action asks the backend first where there is a session, then switches the
 * translator, then dispatches the code, which the store keeps and copies to `window.langCode`.
 */
import { Store, type Dispatcher } from 'core/store/store-set';
import { toSupportedLanguage } from './languages';
import { LanguagesApi } from './languages-api';
import { Translator } from './translator';

declare module 'core/store/store-set' {
  interface ActionPayloads {
    'TRANSLATIONS:SET_LANGUAGECODE': string;
  }
}

export interface InterfaceLanguage {
  code: string;
  name: string;
}

export const UI_LANGUAGES: readonly InterfaceLanguage[] = [
  { code: 'de', name: 'Deutsch' },
  { code: 'en', name: 'English' },
  { code: 'es', name: 'Español' },
  { code: 'fr', name: 'Français' },
  { code: 'it', name: 'Italiano' },
  { code: 'nl', name: 'Nederlands' },
];

/** Follows the choices of the language pickers. What the screens speak is the translator's language. */
export class TranslationStore extends Store {
  private languageCode = 'en';

  constructor() {
    super();
    this.bind('TRANSLATIONS:SET_LANGUAGECODE', this.setLanguageCode);
  }

  setLanguageCode(code: string) {
    this.languageCode = code;
    window.langCode = code;
    this.changed();
  }

  getLanguageCode() {
    return this.languageCode;
  }

  getLanguageCodes() {
    return UI_LANGUAGES;
  }

  /**
   * Matches the exact code: 'de' gives 'Deutsch', while a tag such as 'de-AT' gives an empty text.
   */
  getLangNameForCode(code: string) {
    return UI_LANGUAGES.find((language) => language.code === code)?.name ?? '';
  }
}

export const translationActions = ({ dispatch }: Dispatcher) => ({
  /** For somebody logged in, the language changes only once the backend has kept the choice. */
  async setLanguageCode(code: string) {
    try {
      if (window.tdAuthToken) await LanguagesApi.setPreferredLanguage(toSupportedLanguage(code));
    } catch (failure) {
      // The action ends here without rejecting, and translator and store keep the former language.
      return console.error('The chosen language could not be kept', failure);
    }
    // Not awaited yet: the translator's language changes at once, so whoever hears the dispatch
    // finds it new, while its texts may still be loading.
    const loaded = Translator.setLanguageCode(code);
    dispatch('TRANSLATIONS:SET_LANGUAGECODE', code);
    await loaded;
  },
});
