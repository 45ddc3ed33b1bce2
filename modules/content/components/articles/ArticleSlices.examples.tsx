/*
 * Shows the blocks of an article in three groups: text with its author, pictures and films, and
 * talk with questions. The slices are written in the form that `ArticleSlices` takes, with `type`
 * and `content`, so nothing has to be converted first.
 */
import type { RichText } from 'core/records/content';
import type { ArticleSlice } from 'core/records/article';
import { settings } from 'core/settings';
import type { Examples } from 'modules/ui/examples';
import { ArticleSlices } from './ArticleSlices';

/**
 * Makes one plain paragraph of each line. `spans` is empty, so no part of it is bold or linked.
 */
const text = (...lines: string[]): RichText => lines.map((line) => ({ type: 'paragraph', text: line, spans: [] }));
const picture = (name: string) => `${settings.pictures}${name}.jpg`;
/**
 * The width equals the one that `ArticleImage` asks for on larger screens. `isAdmin` is set so
 * that a block with a type that can't be drawn shows up as a message and not as a gap.
 */
const draw = (...slices: ArticleSlice[]) => (
  <div style={{ maxWidth: 604 }}>
    <ArticleSlices slices={slices} isAdmin />
  </div>
);

/**
 * Blocks whose content is a list, such as `chat_item` and `q_and_a`, carry it in `items` and leave
 * `content` empty; the others do the reverse. Only the second message of the chat has `host`, so
 * both sides of a talk can be seen.
 */
export default {
  title: 'ArticleSlices',
  cases: {
    'who wrote it, and what': draw(
      {
        type: 'author',
        content: {
          author_intro: 'Written by',
          first_name: 'Giulia',
          personal_title: 'host in Rome',
          image: picture('faces/giulia'),
        },
        items: [],
      },
      { type: 'subtitle', content: { title: text('Begin with a question') }, items: [] },
      {
        type: 'paragraph',
        content: { paragraph: text('What did your guests have for breakfast?', 'Now you know when to stop.') },
        items: [],
      },
      {
        type: 'quote',
        content: { quote: [{ text: 'I plan for two hours and talk for three.' }], quoted_by: 'Sanne' },
        items: [],
      },
      { type: 'contributor_thanks', content: { contributor: 'Giulia' }, items: [] },
    ),
    'pictures and films': draw(
      {
        type: 'article_image',
        content: { image: picture('rome/market-0'), description: 'A stall at seven', caption: true, cropping: '16:9' },
        items: [],
      },
      { type: 'video', content: { video: 'website/brand/film', video_poster: picture('rome/header') }, items: [] },
    ),
    'talk, questions and answers': draw(
      {
        type: 'chat_item',
        content: {},
        items: [{ message: text('Is there a bench?') }, { host: true, message: text('There is always a bench.') }],
      },
      {
        type: 'q_and_a',
        content: {},
        items: [{ question: text('What if it rains?'), answer: text('Take the long lunch first.') }],
      },
    ),
  },
} satisfies Examples;
