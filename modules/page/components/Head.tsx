import {
  Children,
  cloneElement,
  createElement,
  isValidElement,
  useLayoutEffect,
  useState,
  useSyncExternalStore,
  type ReactElement,
  type ReactNode,
} from 'react';
import { createPortal } from 'react-dom';

type Tag = ReactElement<{
  name?: string;
  property?: string;
  content?: string;
  rel?: string;
  hrefLang?: string;
  src?: string;
  children?: ReactNode;
}>;

/** Where a tag stands. Of two tags with the same place, the one mounted last is shown. */
function placeOf({ type, props }: Tag) {
  const { name, property, rel, hrefLang, src, children } = props;
  // Records for search engines stand side by side.
  const own = type === 'script' ? (src ?? String(children)) : undefined;
  return [String(type), name ?? property ?? rel ?? own, hrefLang].join(' ');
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

/** A fact that the page doesn't have is left out. */
const saysSomething = ({ type, props }: Tag) => type !== 'meta' || !!props.content;

/** Puts its title, meta, link and script tags into the document's head for as long as it is mounted. */
export function Head({ children }: { children: ReactNode }) {
  const [self] = useState(() => ({}));
  useLayoutEffect(() => {
    layers.set(self, (Children.toArray(children).filter(isValidElement) as Tag[]).filter(saysSomething));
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

/** The title of the start page stands until a page has one of its own. */
function takeOverTitle() {
  const title = document.head.querySelector('title');
  if (!title) return;
  layers.set(title, [createElement('title', {}, title.text)]);
  title.remove();
  settle();
}

/** Stands once, beside the root view: should that fail, the head still tells. */
export function HeadTags() {
  useState(takeOverTitle);
  return createPortal(
    useSyncExternalStore(listen, () => shown),
    document.head,
  );
}

/** A record for search engines as the text of a script. A "<" in a text from outside could end the script in the served page. */
export const toJsonLd = (record: object) => JSON.stringify(record).replaceAll('<', '\\u003c');

/** Tells the outside host that renders pages for search engines which status to answer with. */
export const StatusCode = ({ code }: { code: string }) => (
  <Head>
    <meta name="render:status_code" content={code} />
  </Head>
);
