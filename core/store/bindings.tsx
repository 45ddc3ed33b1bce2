import { useCallback, useEffect, useRef, useState, useSyncExternalStore, type ComponentType, type ReactNode } from 'react';
import { hub } from 'core/hub';
import { Translator } from 'core/i18n/translator';
import type { InterfaceLanguage } from 'core/i18n/translation-store';
import type { Flux, StoreName } from './flux';
import type { Store } from './store-set';

function listenTo(names: readonly StoreName[], listener: () => void) {
  const stores = names.map((name) => hub.flux.store(name));
  for (const store of stores) store.on('change', listener);
  return () => {
    for (const store of stores) store.off('change', listener);
  };
}

/**
 * A value read from the stores, read again whenever one of them changes. The names and the selector of the first render
 * stay. A selector that builds a new object each time draws the view at every change.
 */
export function useFluxStore<Value>(names: readonly StoreName[], selector: (flux: Flux) => Value): Value {
  const first = useRef({ names, selector });
  const [value, setValue] = useState(() => ({ current: selector(hub.flux) }));
  useEffect(() => {
    const read = () => {
      const next = first.current.selector(hub.flux);
      setValue((before) => (Object.is(before.current, next) ? before : { current: next }));
    };
    read(); // what changed between the first drawing and now
    return listenTo(first.current.names, read);
  }, []);
  return value.current;
}

/** A value of a store that joins the others late, read again whenever it changes. */
export function useLateStore<Late extends Store, Value>(open: () => Late, read: (store: Late) => Value): Value {
  const follow = useCallback(
    (listener: () => void) => {
      const store = open();
      store.on('change', listener);
      return () => store.off('change', listener);
    },
    [open],
  );
  return useSyncExternalStore(follow, () => read(open()));
}

/** Gives a view the store set and what a mapper reads from it. It draws nothing until the mapper gives something. */
export const fluxxorConnect =
  <Mapped extends object, Own extends object = object>(
    names: readonly StoreName[],
    mapper: (flux: Flux, props: Own) => Mapped | null,
  ) =>
  (View: ComponentType<Own & Mapped & { flux: Flux }>) => {
    function Connected(props: Own) {
      const latest = useRef(props);
      useEffect(() => {
        latest.current = props;
      });
      const [mapped, setMapped] = useState<Mapped | null>(null);
      useEffect(() => {
        const map = () => setMapped(mapper(hub.flux, latest.current));
        map();
        return listenTo(names, map);
      }, []);
      return mapped && <View flux={hub.flux} {...props} {...mapped} />;
    }
    Connected.displayName = `fluxxorConnect(${View.displayName ?? View.name})`;
    return Connected;
  };

/** Hands the interface languages and the current one (in upper case) to its child. */
export function LanguagesProvider({
  children,
}: {
  children: (state: { languages: readonly InterfaceLanguage[]; language: string }) => ReactNode;
}) {
  const languages = useFluxStore(['TranslationStore'], (flux) => flux.store('TranslationStore').getLanguageCodes());
  const language = useFluxStore(['TranslationStore'], () => Translator.getLanguageCode().toUpperCase());
  return children({ languages, language });
}
