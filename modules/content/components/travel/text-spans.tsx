/*
 * Turns a text with marked ranges into React nodes. A cursor walks through the spans: unmarked
 * text between them comes out as it is, and each marked piece goes through drawSpan. The spans
 * must be in order and must not overlap, or words would be repeated.
 */
import { Fragment, type ReactNode } from 'react';
import { linkTarget } from 'core/content/link-target';
import type { TextBlock, TextSpan } from 'core/records/content';
import { Link } from 'modules/ui/components/buttons/Link';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { Strong } from 'modules/ui/components/text/Strong';

function drawSpan({ type, data }: TextSpan, words: string): ReactNode {
  if (type === 'strong') return <Strong weight="semi-bold">{words}</Strong>;
  const target = type === 'hyperlink' && linkTarget(data?.url);
  if (!target) return words;
  // One leading slash is a path within the site; two, as in //a.example/, name another host and
  // open outside.
  if (/^\/(?!\/)/.test(target)) return <Link to={target}>{words}</Link>;
  return (
    <ExternalAnchor href={target} target="_blank">
      {words}
    </ExternalAnchor>
  );
}

/** One paragraph with its strong words and its links; all other looks are left out. */
export function renderTextSpans({ text, spans }: Pick<TextBlock, 'text' | 'spans'>): ReactNode {
  let cursor = 0;
  const pieces = spans.map((span, i) => {
    const before = text.slice(cursor, span.start);
    cursor = span.end;
    return (
      <Fragment key={i}>
        {before}
        {drawSpan(span, text.slice(span.start, span.end))}
      </Fragment>
    );
  });
  return (
    <>
      {pieces}
      {text.slice(cursor)}
    </>
  );
}
