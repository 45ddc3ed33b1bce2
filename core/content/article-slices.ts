import type { ArticleSlice, TravelSafelySlice } from 'core/records/article';
import type { ContentSlice } from 'core/records/content';

const toSlices = <Slice>(body: readonly ContentSlice[] = []) =>
  body.map(({ slice_type, primary = {}, items = [] }) => ({ type: slice_type, content: primary, items }) as Slice);

/** The blocks of a document's body, as articles are drawn from them. */
export const toArticleSlices = toSlices<ArticleSlice>;
export const toTravelSafelySlices = toSlices<TravelSafelySlice>;
