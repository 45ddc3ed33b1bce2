import type { RichText, TextBlock, TextSpan } from 'core/records/content';

const MARK = /\*\*(?<strong>[^*]+)\*\*|\[(?<words>[^\]]+)\]\((?<url>[^)]+)\)/g;

/** A line with "**bold**" and "[words](address)", as the editor of the content service stores it. */
export function textBlock(line: string, type: TextBlock['type'] = 'paragraph'): TextBlock {
  const spans: TextSpan[] = [];
  let removed = 0;
  const text = line.replace(MARK, (...found) => {
    const { strong, words, url } = found.at(-1) as Partial<Record<string, string>>;
    const shown = (strong ?? words)!;
    const start = (found.at(-3) as number) - removed;
    removed += (found[0] as string).length - shown.length;
    spans.push({
      start,
      end: start + shown.length,
      ...(url ? { type: 'hyperlink', data: { link_type: 'Web', url } } : { type: 'strong' }),
    });
    return shown;
  });
  return { type, text, spans };
}

export const paragraphs = (lines: readonly string[]): RichText => lines.map((line) => textBlock(line));
/** Paragraphs, with points of a list that begin with "- ", and markup that is kept as it is typed. */
export const prose = (lines: readonly string[]): RichText =>
  lines.map((line) => {
    if (line.startsWith('<')) return { type: 'preformatted', text: line, spans: [] };
    return line.startsWith('- ') ? textBlock(line.slice(2), 'list-item') : textBlock(line);
  });
/** Headings are rich text too, with a single block. */
export const heading = (text: string): RichText => [textBlock(text, 'heading1')];
