import type { ArticleSlice } from 'core/records/article';
import type { ContentSlice } from 'core/records/content';

/** The blocks of a document's body, as articles are drawn from them. */
export const toArticleSlices = <Slice = ArticleSlice>(body: readonly ContentSlice[] = []) =>
  body.map(({ slice_type: type, primary: content, items }) => ({ type, content, items }) as Slice);
