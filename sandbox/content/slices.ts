/*
 * Builds the slices that make up the body of an article from blocks of plain lines. The mark at
 * the start of a block's first line picks the kind of slice, and a block without a known mark
 * becomes a paragraph. A block can give more than one slice, so callers flatten the results.
 */
import type { ContentSlice } from 'core/records/content';
import { plain } from '../market/ids';
import { findHost } from '../market/market';
import { pictureAddress } from './documents';
import { heading, prose, textBlock } from './rich-text';

export const slice = (slice_type: string, primary: object, items: ContentSlice['items'] = []): ContentSlice => ({
  slice_type,
  primary: primary as ContentSlice['primary'],
  items,
});
export const repeated = (slice_type: string, items: ContentSlice['items']) => slice(slice_type, {}, items);

/** "< " begins what a host says, "> " what a guest does. */
export const chat = (lines: readonly string[]) =>
  repeated(
    'chat_item',
    lines.map((line) => ({ host: line.startsWith('<'), message: [textBlock(line.slice(2))] })),
  );

function author(name: string) {
  // Looked up by the plain form of the name. Where no host is found, the name is shown as typed,
  // without title or photo.
  const host = findHost(plain(name))?.record;
  return slice('author', {
    author_intro: 'Written by',
    first_name: host?.name ?? name,
    personal_title: host?.personal_title,
    image: host?.photo,
  });
}

/** "Q " begins a question; its answer follows. */
function questions(lines: readonly string[]) {
  // Each answer runs up to the next question, and the last one to the end of the block, where the
  // next start is undefined.
  const starts = lines.flatMap((line, i) => (line.startsWith('Q ') ? [i] : []));
  return repeated(
    'q_and_a',
    starts.map((start, i) => ({
      question: [textBlock(lines[start]!.slice(2))],
      answer: lines.slice(start + 1, starts[i + 1]).map((line) => textBlock(line)),
    })),
  );
}

/** The blocks of an article: what each is, its first word tells. */
export function articleSlices(lines: readonly string[]): ContentSlice[] {
  const [first = '', ...others] = lines;
  // The mark needs a space and some text after it. "!" alone or "quoted words" doesn't match,
  // which leaves the mark empty and leads to the default.
  const [, mark = '', rest = ''] = /^(##|!|[<>]|Q|quote|film|by|thanks) (.+)$/.exec(first) ?? [];
  // What the parts mean depends on the mark: "! rome/oven | A hot oven | 16:9" gives picture,
  // description and cropping, while a quote has its words first and then the speaker.
  const [name = '', text = '', cropping] = rest.split(' | ');
  switch (mark) {
    case '##':
      // The rest of the block is read afresh, so a subtitle can have a list, a chat or questions
      // right below it without a blank line.
      return [slice('subtitle', { title: heading(rest) }), ...(others.length > 0 ? articleSlices(others) : [])];
    case '!':
      return [slice('article_image', { image: pictureAddress(`${name}.jpg`), description: text, caption: true, cropping })];
    case '<':
    case '>':
      return [chat(lines)];
    case 'Q':
      return [questions(lines)];
    case 'quote':
      return [slice('quote', { quote: [{ text: name }], quoted_by: text })];
    case 'film':
      return [slice('video', { video: name, video_poster: pictureAddress(`${text}.jpg`) })];
    case 'by':
      return [author(rest)];
    case 'thanks':
      return [slice('contributor_thanks', { contributor: rest })];
    default:
      return [slice('rich_paragraph', { paragraph: prose(lines) })];
  }
}
