import type { ContentSlice, RichText } from './content';

/** A page about the company, its rules or its help. */
export interface InformationData {
  title?: RichText;
  /** For the window's title and for search engines. */
  pagetitle?: string;
  description?: string;
  content?: RichText;
  body?: ContentSlice[];
}
