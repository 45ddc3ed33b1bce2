import {
  Children,
  cloneElement,
  isValidElement,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactElement,
  type ReactNode,
} from 'react';
import { createPortal } from 'react-dom';

type Tag = ReactElement<{ name?: string; property?: string; rel?: string; hrefLang?: string; src?: string; type?: string }>;

/** Where a tag stands. Of two tags with the same place, the one mounted last is shown. */
function placeOf({ type, props }: Tag) {
  const { name, property, rel, hrefLang, src, type: kind } = props;
  return [String(type), name ?? property ?? rel ?? src ?? kind, hrefLang].join(' ');
}

const layers = new Map<object, Tag[]>(); // in the order of mounting
const listeners = new Set<() => void>();
let shown: Tag[] = [];

function settle() {
  const byPlace = new Map([...layers.values()].flat().map((tag) => [placeOf(tag), cloneElement(tag, { key: placeOf(tag) })]));
  shown = [...byPlace.values()];
  for (const listener of listeners) listener();
}

const listen = (listener: () => void) => {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
};

/** Puts its title, meta, link and script tags into the document's head for as long as it is mounted. */
export function Head({ children }: { children: ReactNode }) {
  const [self] = useState(() => ({}));
  useLayoutEffect(() => {
    layers.set(self, Children.toArray(children).filter(isValidElement) as Tag[]);
    settle();
  });
  useLayoutEffect(
    () => () => {
      layers.delete(self);
      settle();
    },
    [self],
  );
  return null;
}

/** Stands once, beside the root view: should that fail, the head still tells. */
export const HeadTags = () =>
  createPortal(
    useSyncExternalStore(listen, () => shown),
    document.head,
  );

/** Tells the outside host that renders pages for search engines which status to answer with. */
export const StatusCode = ({ code }: { code: string }) => (
  <Head>
    <meta name="render:status_code" content={code} />
  </Head>
);
