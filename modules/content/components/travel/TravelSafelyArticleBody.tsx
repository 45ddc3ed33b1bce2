/*
 * Turns the body of a document into what readers see. The raw body is first converted into typed
 * slices, and a switch then picks the markup or component for each, in the order of the article.
 * Paragraphs go through renderTextSpans, while titles pass through lineOf.
 */
import { parseISO } from 'date-fns';
import { toTravelSafelySlices } from 'core/content/article-slices';
import { lineOf } from 'core/content/rich-text';
import type { TravelSafelySlice } from 'core/records/article';
import type { TravelSafelyData } from 'core/records/content';
import { CompactReviewCard } from 'modules/experience/components/card/CompactReviewCard';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { Strong } from 'modules/ui/components/text/Strong';
import { ArticleImage } from '../articles/ArticleImage';
import { ArticleVideo } from '../articles/ArticleVideo';
import { ChatMessages } from '../articles/ChatMessages';
import { renderTextSpans } from './text-spans';
import styles from './TravelSafelyArticleBody.module.css';

/** What a document on travelling safely says. */
export const TravelSafelyArticleBody = ({ article }: { article: TravelSafelyData['body'] }) =>
  article && (
    <div className={styles.Body}>
      {toTravelSafelySlices(article).map((slice, i) => (
        <SliceView key={i} slice={slice} />
      ))}
    </div>
  );

/**
 * The type decides which other fields a slice has, so content or items can be read only inside the
 * matching case. A new kind of slice needs a case of its own to appear.
 */
function SliceView({ slice }: { slice: TravelSafelySlice }) {
  switch (slice.type) {
    case 'subtitle':
      return <h2 className={styles.Title}>{lineOf(slice.content.title)}</h2>;
    case 'text':
      // One slice can hold several blocks, and each becomes its own paragraph; without text
      // nothing is drawn.
      return slice.content.text?.map((block, i) => (
        <Paragraph key={i} className={styles.Text}>
          {renderTextSpans(block)}
        </Paragraph>
      ));
    case 'list':
      return (
        <ul className={styles.List}>
          {slice.items.map(({ key, value }, i) => (
            <li key={i}>
              <Strong>{key}: </Strong>
              {value}
            </li>
          ))}
        </ul>
      );
    // The number is written into the heading from the index, so the first item, with i = 0, reads
    // "1.".
    case 'ordered_list':
      return (
        <ol className={styles.OrderedList}>
          {slice.items.map(({ list_title, list_text }, i) => (
            <li key={i}>
              <h4>
                {i + 1}. {list_title}
              </h4>
              <p>{list_text}</p>
            </li>
          ))}
        </ol>
      );
    case 'chat_item':
      return <ChatMessages lines={slice.items} />;
    // The braces keep the destructured names within this case; without them they would be in scope
    // for the whole switch.
    case 'article_image': {
      const { image, description, caption, cropping } = slice.content;
      return <ArticleImage src={image} alt={description} showCaption={caption} cropping={cropping} />;
    }
    case 'video':
      return <ArticleVideo videoPath={slice.content.video} poster={slice.content.video_poster} />;
    // The rating is set here to 5 out of 5 and isn't read from the content. A missing guest name,
    // title or comment becomes an empty string, while the host's name and both photos are passed
    // on as they are.
    case 'review': {
      const { content } = slice;
      return (
        <CompactReviewCard
          className={styles.Review}
          guestName={content.guest ?? ''}
          guestPhoto={content.guest_photo}
          hostName={content.host}
          hostPhoto={content.host_photo}
          created={parseISO(content.review_date ?? '')}
          rating={5}
          scale={5}
          title={content.review_title ?? ''}
          comment={content.review_comment ?? ''}
        />
      );
    }
    // A slice of a type not handled above is logged and draws nothing, so the rest of the article
    // still appears.
    default:
      console.log('item: ', slice);
      return null;
  }
}
