/*
 * Turns each block of an article into the component for its type. `SliceView` picks the component
 * and unpacks the block's content for it, filling in what an editor left out, while pieces that
 * several types share, such as `Paragraphs`, stand below. Blocks know nothing of each other, so
 * their order on the page is simply that of the list.
 */
import { useEffect } from 'react';
import { lineOf, textsOf } from 'core/content/rich-text';
import type { ArticleSlice } from 'core/records/article';
import { Prose } from '../Prose';
import { ArticleAuthor } from './ArticleAuthor';
import { ArticleImage } from './ArticleImage';
import { ArticleParagraph, ArticleQuote, ArticleSubTitle } from './ArticleText';
import { ArticleVideo } from './ArticleVideo';
import { ChatMessages } from './ChatMessages';
import styles from './ArticleSlices.module.css';
import { ContributorThanks } from './ContributorThanks';

interface Props {
  /** From `toArticleSlices`. */
  slices: readonly ArticleSlice[];
  /** Administrators are told of blocks that can't be drawn. */
  isAdmin: boolean;
}

/** The blocks of an article, one after the other and without an element around them. */
export const ArticleSlices = ({ slices, isAdmin }: Props) =>
  slices.map((slice, i) => <SliceView key={i} slice={slice} isAdmin={isAdmin} />);

/**
 * Each case narrows `slice`, which gives `content` and `items` the fields of that type. A new type
 * of block needs a case here, or readers won't see it.
 */
function SliceView({ slice, isAdmin }: { slice: ArticleSlice; isAdmin: boolean }) {
  switch (slice.type) {
    case 'author': {
      const { author_intro, first_name, personal_title = '', image } = slice.content;
      return <ArticleAuthor intro={author_intro} name={`${first_name}, ${personal_title}`} image={image} />;
    }
    case 'subtitle':
      return <ArticleSubTitle>{lineOf(slice.content.title)}</ArticleSubTitle>;
    case 'paragraph':
      // Draws plain paragraphs from the texts alone; `rich_paragraph` hands the whole rich text to
      // `Prose`, which also gives lists and tables their room.
      return <Paragraphs texts={textsOf(slice.content.paragraph)} />;
    case 'rich_paragraph':
      return <Prose text={slice.content.paragraph ?? []} />;
    case 'article_image': {
      // The default matters: without a `cropping`, `ArticleImage` would make a square, not keep
      // the picture's own ratio.
      const { image, description, caption, cropping = 'uncropped' } = slice.content;
      return <ArticleImage src={image} alt={description} showCaption={caption} cropping={cropping} />;
    }
    case 'video':
      return <ArticleVideo videoPath={slice.content.video} poster={slice.content.video_poster} />;
    case 'quote': {
      // Only the first entry counts, and a missing or empty list gives no quote at all. Its words
      // may stand in `text` or in `paragraph`; `||` moves on to the second when the first is
      // empty, too.
      const [quote] = slice.content.quote ?? [];
      return <ArticleQuote text={quote?.text || quote?.paragraph} quotedBy={slice.content.quoted_by} />;
    }
    case 'chat_item':
      return <ChatMessages lines={slice.items} />;
    case 'q_and_a':
      return (
        <div className={styles.Questions}>
          {slice.items.map(({ question, answer }, i) => (
            <section key={i}>
              <ArticleSubTitle>Q) {lineOf(question)}</ArticleSubTitle>
              <Paragraphs texts={textsOf(answer)} />
            </section>
          ))}
        </div>
      );
    case 'contributor_thanks':
      return <ContributorThanks contributor={slice.content.contributor} />;
    default:
      // Reached when a block has a type without a case, such as `map`. Readers get `false`, which
      // React draws as nothing, and the blocks around it stay.
      return isAdmin && <UnsupportedSlice {...(slice as { type: string })} />;
  }
}

/**
 * The index can be the key because the texts are not reordered and two may be equal.
 */
const Paragraphs = ({ texts }: { texts: readonly string[] }) =>
  texts.map((text, i) => <ArticleParagraph key={i}>{text}</ArticleParagraph>);

function UnsupportedSlice({ type }: { type: string }) {
  const text = `Unsupported article item: ${type}`;
  // Logs after drawing and again only when the text changes, so that drawing the article anew
  // doesn't repeat the message.
  useEffect(() => console.error(text), [text]);
  return <div>{text}</div>;
}
