import { useMemo, useSyncExternalStore, type ReactElement } from 'react';
import { Translator, type Params, type TextKey } from './translator';

/** A key that the tables hold needs no more; one that is built from data, or that no table has, needs an English text. */
export interface Translate<Result> {
  (key: TextKey, params?: Params, fallback?: string): Result;
  (key: string, params: Params | undefined, fallback: string): Result;
}

const { state$, dateLocale$ } = Translator.singleton;
const listen = (listener: () => void) => {
  const subscription = state$.subscribe(listener);
  return () => subscription.unsubscribe();
};

/** The texts of the current language; the view is drawn again when they change. */
export function useTranslation() {
  const state = useSyncExternalStore(listen, () => state$.value);
  return useMemo(() => {
    const t: Translate<string> = (key: string, params?: Params, fallback?: string) =>
      Translator.translateText(key, params, fallback);
    /** For placeholders that are filled with elements. */
    const rich: Translate<ReactElement> = (key: string, params?: Params, fallback?: string) =>
      Translator.translate(key, params, false, fallback);
    return { t, rich, language: state.lang, dateLocale: dateLocale$.value ?? undefined };
  }, [state]);
}
