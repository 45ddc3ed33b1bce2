import { createElement, isValidElement, cloneElement, type ReactElement, type ReactNode } from 'react';
import { BehaviorSubject, distinctUntilChanged, filter, map, of, shareReplay, switchMap, type Observable } from 'rxjs';
import type { Locale } from 'date-fns';
import type english from 'resources/en.i18n.json';
import { importWithRetry } from 'core/browser/import-with-retry';
import { isProductionHost } from 'core/settings';
import { countedText } from 'core/text/counted-text';
import { withPreposition } from 'core/text/preposition';
import { browserLanguage, detectLanguage, languageFromUrl, storeLanguage, storedLanguage } from './detect-language';
import { toSupportedLanguage, type Language } from './languages';

export type TextKey = keyof typeof english;
export type Table = Record<string, string>;
/** Values for the {name} placeholders of a text. */
export type Params = Record<string, ReactNode>;

export interface TranslatorState {
  lang: Language;
  translations: Table;
  /** True until the first table has arrived. */
  loading: boolean;
}

/** People write "ma" and "di" where the library shortens Dutch days to "maa" and "din". */
const withShortDays = (locale: Locale): Locale => {
  const { localize } = locale;
  const day: typeof localize.day = (value, options) =>
    localize.day(value, options?.width === 'abbreviated' ? { ...options, width: 'short' } : options);
  return { ...locale, localize: { ...localize, day } };
};

/** What the program's code names; and the texts that only the backend asks for. */
const TABLES = import.meta.glob<Table>('/resources/*.i18n.json', { query: '?named', import: 'default' });
const OTHERS = import.meta.glob<Table>('/resources/*.i18n.json', { query: '?others', import: 'default' });
const LOCALES: Record<Language, () => Promise<Locale>> = {
  en: () => import('date-fns/locale/en-US').then(({ enUS }) => enUS),
  de: () => import('date-fns/locale/de').then(({ de }) => de),
  es: () => import('date-fns/locale/es').then(({ es }) => es),
  fr: () => import('date-fns/locale/fr').then(({ fr }) => fr),
  it: () => import('date-fns/locale/it').then(({ it }) => it),
  nl: () => import('date-fns/locale/nl').then(({ nl }) => withShortDays(nl)),
};

const placeholder = (name: string) => new RegExp(`\\{${name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')}\\}`, 'gi');

/** Puts the values into a text; later values also reach into texts that earlier ones brought. */
function fill(text: string, params: Params, language: Language, keyStart: string): ReactNode[] {
  let pieces: ReactNode[] = [text];
  Object.entries(params).forEach(([name, value], index) => {
    let position = 0;
    pieces = pieces.flatMap((piece) => {
      if (typeof piece !== 'string') return [piece];
      const parts = piece.split(placeholder(name));
      if (typeof value === 'string') {
        return [parts.reduce((before, after) => withPreposition(before, value, language) + after)];
      }
      return parts.flatMap((part, at): ReactNode[] => {
        if (at === 0) return [part];
        position += 1;
        const key = `${index + 1}-${position}-${keyStart}`;
        return [isValidElement(value) ? cloneElement(value, { key }) : value, part];
      });
    });
  });
  return pieces;
}

/** What the page stands in. Another language loads it anew. */
export const LANGUAGE_AT_LOAD = detectLanguage();

class TranslatorService {
  readonly state$ = new BehaviorSubject<TranslatorState>({ lang: LANGUAGE_AT_LOAD, loading: true, translations: {} });
  readonly dateLocale$ = new BehaviorSubject<Locale | null>(null);
  /** To be called once the first page stands: what it doesn't need comes after it. */
  fetchOthers!: () => void;
  private readonly pageStands = new Promise<void>((resolve) => (this.fetchOthers = resolve));

  constructor() {
    this.state$.subscribe(({ lang, loading }) => console.debug('[Translator] state ', { lang, loading }));
  }

  get lang() {
    return this.state$.value.lang;
  }

  get translations() {
    return this.state$.value.translations;
  }

  /** Loads a language's texts. They are used only when that language is still the wanted one. */
  async getTranslations(lang: Language) {
    console.debug('[Translator] updateTranslations', lang);
    const locale = await importWithRetry(LOCALES[lang]);
    if (this.lang === lang) this.dateLocale$.next(locale);
    const table = await importWithRetry(TABLES[`/resources/${lang}.i18n.json`]!);
    if (this.lang === lang) this.setTranslations(lang, table);
    void this.pageStands.then(async () => {
      const others = await importWithRetry(OTHERS[`/resources/${lang}.i18n.json`]!);
      if (this.lang === lang) this.setTranslations(lang, { ...table, ...others });
    });
    return this;
  }

  setTranslations(lang: Language, translations: Table) {
    this.state$.next({ lang, translations, loading: false });
    console.debug('[Translator] updateTranslations has written translations');
  }

  handleMissingTranslation(key: string) {
    const message = `[Translator] Could not translate key: ${key}`;
    if (isProductionHost()) console.log(message);
    else console.error(message);
    if (window.debugTranslations) console.log(message);
  }

  translate(key: string, params?: Params | null | false, asText?: false, fallback?: string): ReactElement;
  translate(key: string, params: Params | null | false | undefined, asText: true, fallback?: string): string;
  translate(key: string, params: Params | null | false = {}, asText = false, fallback?: string): ReactElement | string {
    const values = params || {};
    let text = countedText(this.translations, key, values, this.lang) ?? '';
    if (text === '') {
      this.handleMissingTranslation(key);
      if (fallback) text = fallback;
    }
    const pieces = fill(text, values, this.lang, `${this.lang}-${key}`);
    if (asText) return pieces.join('');
    return createElement('span', { 'data-translatekey': key, key: `${this.lang}-${key}` }, ...pieces);
  }
}

/** Decides the interface language and turns keys into texts. Views read it through `useTranslation`. */
export class Translator {
  static readonly singleton = new TranslatorService();
  /** The current language, first when its texts have arrived, then at every change. */
  static readonly language$: Observable<Language> = Translator.get().pipe(
    switchMap((service) => service.state$),
    map(({ lang }) => lang),
    distinctUntilChanged(),
    shareReplay(1),
  );

  static translate(key: string, params?: Params, asText?: false, fallback?: string): ReactElement;
  static translate(key: string, params: Params | undefined, asText: true, fallback?: string): string;
  static translate(key: string, params?: Params, asText?: boolean, fallback?: string): ReactElement | string {
    return asText
      ? this.singleton.translate(key, params, true, fallback)
      : this.singleton.translate(key, params, false, fallback);
  }

  static translateText(key: string, params: Params = {}, fallback = '') {
    return this.singleton.translate(key, params, true, fallback);
  }

  static i18n(key: string, fallback?: string) {
    return this.singleton.translate(key, {}, true, fallback);
  }

  static getLanguageCode() {
    return this.singleton.lang;
  }

  /** Chooses a language for this device. The old texts stay until the new ones are there. */
  static setLanguageCode(tag: string) {
    const lang = toSupportedLanguage(tag);
    storeLanguage(lang);
    this.singleton.state$.next({ ...this.singleton.state$.value, lang });
    return this.singleton.getTranslations(lang);
  }

  static getLanguageSource(): 'url' | 'storage' | 'browser' | 'default' {
    const lang = this.singleton.lang;
    if (lang === languageFromUrl()) return 'url';
    if (lang === storedLanguage()) return 'storage';
    return lang === browserLanguage()?.slice(0, 2) ? 'browser' : 'default';
  }

  static getDateLocale() {
    return this.singleton.dateLocale$.value;
  }

  /** The service whenever it has texts; the first subscriber starts their loading, which goes on until it succeeds. */
  static get(): Observable<TranslatorService> {
    const service = this.singleton;
    return service.state$.pipe(
      switchMap(({ loading, lang }) => (loading ? service.getTranslations(lang) : of(service))),
      filter(() => !service.state$.value.loading),
      shareReplay(1),
    );
  }
}
