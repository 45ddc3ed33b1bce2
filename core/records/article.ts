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
