import { createElement, type ReactNode } from 'react';
import { linkHref, linkTarget } from 'core/content/link-target';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';

/** What editors may write. Of any other element only what stands in it is shown. */
const ELEMENTS = new Set(
  `A B BLOCKQUOTE BR CAPTION CODE COL COLGROUP DD DIV DL DT EM FIGCAPTION FIGURE H1 H2 H3 H4 H5 H6 HR I IFRAME IMG LI OL P PRE
  SECTION SMALL SPAN STRONG SUB SUP TABLE TBODY TD TFOOT TH THEAD TR U UL`.split(/\s+/),
);
const UNSEEN = new Set(['SCRIPT', 'STYLE', 'TEMPLATE', 'NOSCRIPT', 'OBJECT', 'SVG', 'MATH']);
/** By their names in React. */
const ATTRIBUTES = {
  alt: 'alt',
  class: 'className',
  colspan: 'colSpan',
  height: 'height',
  href: 'href',
  rowspan: 'rowSpan',
  scope: 'scope',
  src: 'src',
  title: 'title',
  width: 'width',
} as const;
/** Between these and what they hold, blanks mean nothing. */
const HOLDS_ELEMENTS = /^(TABLE|THEAD|TBODY|TFOOT|TR|COLGROUP)$/;
const FILM_PLAYER = /^https:\/\/(www\.youtube(-nocookie)?\.com\/embed|player\.vimeo\.com\/video)\//;

function propsOf(element: Element) {
  const props: Record<string, string | undefined> = {};
  for (const [name, prop] of Object.entries(ATTRIBUTES)) {
    const value = element.getAttribute(name);
    if (value === null) continue;
    if (name === 'href') props.href = linkHref(value);
    else props[prop] = name === 'src' ? linkTarget(value) : value;
  }
  return props;
}

function drawNode(node: Node, key: number): ReactNode {
  if (node instanceof Text) return HOLDS_ELEMENTS.test(node.parentElement?.tagName ?? '') ? null : node.data;
  if (!(node instanceof Element) || UNSEEN.has(node.tagName.toUpperCase())) return null;
  const children = [...node.childNodes].map(drawNode);
  if (!ELEMENTS.has(node.tagName)) return children;
  const props = propsOf(node);
  if (node.tagName === 'IFRAME' && !FILM_PLAYER.test(props.src ?? '')) return null;
  if (node.tagName === 'A') {
    return (
      <ExternalAnchor key={key} rel={undefined} {...props}>
        {children}
      </ExternalAnchor>
    );
  }
  return createElement(node.tagName.toLowerCase(), { key, ...props }, ...children);
}

/** Markup that an editor typed, such as a table. Nothing in it can run: only known elements and attributes are drawn anew. */
export const MarkupView = ({ markup }: { markup: string }) => (
  <div>{[...new DOMParser().parseFromString(markup, 'text/html').body.childNodes].map(drawNode)}</div>
);
