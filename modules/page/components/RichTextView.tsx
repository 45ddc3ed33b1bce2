/*
 * Turns an editor's rich text into React nodes. `serialize` walks the text from the inside out and
 * calls the function in `RichTextView` for each node, with the children already drawn. That
 * function passes everything on to `draw`, except preformatted blocks when the caller draws those
 * itself. `draw` treats paragraphs, links and pictures one by one, and looks up the rest in
 * `ELEMENTS`.
 */
import type { RichTextField } from '@prismicio/client';
import { serialize, type RichTextFunctionSerializer } from '@prismicio/client/richtext';
import { Fragment, type ReactNode } from 'react';
import { linkHref } from 'core/content/link-target';
import { cmsLinkResolver } from 'core/content/links';
import type { ContentImage, ContentLink, RichText, TextBlock } from 'core/records/content';
import { Link } from 'modules/ui/components/buttons/Link';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { Image } from 'modules/ui/components/pictures/Image';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from './RichTextView.module.css';

/** What needs no more than its element. Anything else is drawn as its text. */
const ELEMENTS = {
  heading1: 'h1',
  heading2: 'h2',
  heading3: 'h3',
  heading4: 'h4',
  heading5: 'h5',
  heading6: 'h6',
  preformatted: 'pre',
  'list-item': 'li',
  'o-list-item': 'li',
  'group-list-item': 'ul',
  'group-o-list-item': 'ol',
  strong: 'strong',
  em: 'em',
} as const;

/**
 * A link to a document of the CMS gets its path from `cmsLinkResolver` and stays within the app's
 * router. Other kinds carry a `url` and become an external anchor.
 */
function TextLink({ link, children }: { link: ContentLink; children: ReactNode }) {
  if (link.link_type === 'Document') {
    return (
      <Link to={cmsLinkResolver(link)} className={styles.Anchor}>
        {children}
      </Link>
    );
  }
  const { target } = link;
  // `rel` follows `target`: with "_blank" it is "noopener", which keeps the opened page from
  // reaching this one through `window.opener`; without a target neither is set.
  return (
    <ExternalAnchor href={linkHref(link.url)} target={target} rel={target && 'noopener'} className={styles.Anchor}>
      {children}
    </ExternalAnchor>
  );
}

/**
 * Each result needs the `key` it is given, because the nodes end up side by side in arrays.
 */
const draw: RichTextFunctionSerializer<ReactNode> = (type, node, text, children, key) => {
  if (type === 'paragraph') {
    return (
      <Paragraph key={key} className={styles.Paragraph}>
        {children}
      </Paragraph>
    );
  }
  if (type === 'hyperlink') {
    return (
      <TextLink key={key} link={(node as { data: ContentLink }).data}>
        {children}
      </TextLink>
    );
  }
  if (type === 'image') {
    const { url, alt, dimensions } = node as ContentImage;
    // A picture without a description gets an empty `alt`, which lets screen readers pass over it.
    // The width and height in `dimensions` let the browser keep its place until it has loaded.
    return <Image key={key} src={url} alt={alt ?? ''} className={styles.Picture} loading="lazy" {...dimensions} />;
  }
  const Element = type in ELEMENTS ? ELEMENTS[type as keyof typeof ELEMENTS] : Fragment;
  // A bold word arrives as `strong` with a `span` inside: the `span` has no children and gives its
  // text in a `Fragment`, and `strong` then wraps that child.
  return <Element key={key}>{children.length > 0 ? children : text}</Element>;
};

interface Props {
  text: RichText;
  /** For preformatted blocks that are more than their text. */
  drawPreformatted?: (text: string) => ReactNode;
}

/** An editor's text with its paragraphs, lists and links. */
export const RichTextView = ({ text, drawPreformatted }: Props) =>
  serialize<ReactNode>(text as unknown as RichTextField, (type, node, ...rest) => {
    if (type !== 'preformatted' || !drawPreformatted) return draw(type, node, ...rest);
    // `rest` holds the text, the children and the key, so its last item is the key. The caller
    // gets the block's bare text; bold or links within it are not passed on.
    return <Fragment key={rest.at(-1) as string}>{drawPreformatted((node as unknown as TextBlock).text)}</Fragment>;
  });
