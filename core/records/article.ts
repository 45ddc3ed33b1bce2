import type { RichText } from './content';

/** Editors may leave any field empty. */
export interface PictureFields {
  image?: string;
  /** What the picture shows. */
  description?: string;
  /** Puts the description below the picture too. */
  caption?: boolean;
  /** A ratio such as "4:3". */
  cropping?: string;
}

export interface FilmFields {
  /** Its path on the media server, without an ending. */
  video?: string;
  video_poster?: string;
}

export interface ChatLine {
  /** Said by the host, not by the guest. */
  host?: boolean;
  message?: RichText;
}

interface Slice<Type extends string, Content = object, Item = object> {
  type: Type;
  content: Content;
  items: Item[];
}

/** A block of an article or of a page of information. */
export type ArticleSlice =
  | Slice<'author', { author_intro?: string; first_name?: string; personal_title?: string; image?: string }>
  | Slice<'subtitle', { title?: RichText }>
  | Slice<'paragraph', { paragraph?: RichText }>
  | Slice<'rich_paragraph', { paragraph?: RichText }>
  | Slice<'article_image', PictureFields>
  | Slice<'video', FilmFields>
  | Slice<'quote', { quote?: { text?: string; paragraph?: string }[]; quoted_by?: string }>
  | Slice<'chat_item', object, ChatLine>
  | Slice<'q_and_a', object, { question?: RichText; answer?: RichText }>
  | Slice<'contributor_thanks', { contributor?: string }>;

/** A block of an article on safe travels, or of what holds in a country. */
export type TravelSafelySlice =
  | Slice<'subtitle', { title?: RichText }>
  | Slice<'list', object, { key?: string; value?: string }>
  | Slice<'text', { text?: RichText }>
  | Slice<'chat_item', object, ChatLine>
  | Slice<'article_image', PictureFields>
  | Slice<'ordered_list', object, { list_title?: string; list_text?: string }>
  | Slice<'video', FilmFields>
  | Slice<'covid-19_status', { status?: RichText }>
  | Slice<
      'review',
      {
        /** Written "yyyy-MM-dd". */
        review_date?: string;
        guest?: string;
        guest_photo?: string;
        host?: string;
        host_photo?: string;
        review_title?: string;
        review_comment?: string;
      }
    >;
