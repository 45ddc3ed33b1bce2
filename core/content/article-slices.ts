import type { ArticleSlice, TravelSafelySlice } from 'core/records/article';
import type { ContentSlice } from 'core/records/content';

/** The service fills the fields that an editor left empty with null. */
const filled = (fields: ContentSlice['primary'] = {}) =>
  Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== null));

const toSlices = <Slice>(body: readonly ContentSlice[] = []) =>
  body.map(({ slice_type, primary, items = [] }) => ({ type: slice_type, content: filled(primary), items }) as Slice);

/** The blocks of a document's body, as articles are drawn from them. */
export const toArticleSlices = toSlices<ArticleSlice>;
export const toTravelSafelySlices = toSlices<TravelSafelySlice>;
