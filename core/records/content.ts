/** Editors' documents, as the content service sends them. */

/** A stretch of a block's text with a look or a target of its own. */
export interface TextSpan {
  start: number;
  end: number;
  type: 'strong' | 'em' | 'hyperlink' | 'label';
  data?: ContentLink;
}

export interface TextBlock {
  type:
    | 'paragraph'
    | 'preformatted'
    | 'list-item'
    | 'o-list-item'
    | 'heading1'
    | 'heading2'
    | 'heading3'
    | 'heading4'
    | 'heading5'
    | 'heading6'
    | 'image'
    | 'embed';
  text: string;
  spans: TextSpan[];
}

export type RichText = TextBlock[];

/** To a document of the service (`id`, `type`, `uid`) or to an address (`url`). */
export interface ContentLink {
  link_type?: 'Document' | 'Web' | 'Media' | 'Any';
  id?: string;
  type?: string;
  uid?: string;
  url?: string;
  target?: string;
}

export interface ContentImage {
  url?: string;
  alt?: string;
  dimensions?: { width: number; height: number };
}

export interface ContentDocument<Data = Record<string, unknown>> {
  id: string;
  /** Given by the editor, unique within the type. */
  uid: string;
  type: string;
  /** Such as "en-us". */
  lang: string;
  data: Data;
  alternate_languages?: { id: string; uid: string; type: string; lang: string }[];
  first_publication_date?: string;
  last_publication_date?: string;
}

export interface ContentAnswer<Data = Record<string, unknown>> {
  results: ContentDocument<Data>[];
}

/** A block of a document's body: fixed fields, and repeated ones. */
export interface ContentSlice {
  slice_type: string;
  primary: Record<string, unknown>;
  items: Record<string, unknown>[];
}

/** An article on safe travels, or what holds in one country. */
export interface TravelSafelyData {
  category: 'article' | 'destination';
  order?: number;
  step?: number;
  title?: RichText;
  meta_title?: string;
  intro?: string;
  image?: string;
  image_alt?: string;
  /** Spelled so in the service's own model. */
  hightlighted?: boolean;
  /** The host who wrote it. */
  publisher_id?: string;
  body?: ContentSlice[];
}

/** The older form of slices: of `value`, only the first record counts. */
export interface LocationPageSlice {
  slice_type: string;
  value: Record<string, unknown>[];
}

export interface LocationPageData {
  title?: RichText;
  subtitle?: RichText;
  topitems?: LocationPageSlice[];
}

export type LinkColumn = Record<string, string | ContentLink | undefined>;

export interface LocationLinksData {
  title?: string;
  /** Columns of numbered pairs: `title1` and `url1`, `title2` and `url2` … */
  links?: LinkColumn[];
}
