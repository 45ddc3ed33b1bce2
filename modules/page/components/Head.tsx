import { Children, isValidElement, useLayoutEffect, useState, type ReactElement, type ReactNode } from 'react';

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

/** Marks what pages have written into the head, also where the page was rendered elsewhere and now starts again. */
const MARK = 'data-page';

/** In the order of mounting. The title of the start page stands until a page has one of its own. */
const layers = new Map<object, Tag[]>([[document, [<title key="start">{document.title}</title>]]]);

function toElement({ type, props: { children, ...attributes } }: Tag) {
  const element = document.createElement(type as string);
  element.setAttribute(MARK, '');
  for (const [name, value] of Object.entries(attributes)) if (value !== undefined) element.setAttribute(name, String(value));
  if (children) element.textContent = String(children);
  return element;
}

/**
 * Writes the tags of all pages to the start of the head, the long records last: whoever shows a preview of a link may read
 * only the first few kilobytes.
 */
function settle() {
  const byPlace = new Map([...layers.values()].flat().map((tag) => [placeOf(tag), toElement(tag)]));
  const isRecord = ({ localName }: Element) => localName === 'script';
  const due = [...byPlace.values()].sort((one, other) => Number(isRecord(one)) - Number(isRecord(other)));
  const old = [...document.head.querySelectorAll(`[${MARK}]`)];
  const next = due.map((element) => old.find((same) => same.isEqualNode(element)) ?? element);
  if (next.length === old.length && next.every((element, i) => element === old[i])) return;
  for (const element of old) if (!next.includes(element)) element.remove();
  document.head.querySelector('meta[charset]')?.after(...next);
}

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

/** A record for search engines as the text of a script. A "<" in a text from outside could end the script in the served page. */
export const toJsonLd = (record: object) => JSON.stringify(record).replaceAll('<', '\\u003c');

/** Tells the outside host that renders pages for search engines which status to answer with. */
export const StatusCode = ({ code }: { code: string }) => (
  <Head>
    <meta name="render:status_code" content={code} />
  </Head>
);
