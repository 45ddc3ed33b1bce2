/*
 * Serves reviews in two ways: page by page for a single experience or host, and as a short
 * selection for several at once. Stored reviews pass through `review` on their way out, which adds
 * the translation, cuts long comments and leaves internal fields behind. Pages and single reviews
 * draw on `allReviews`, selections on the reviews of the market alone.
 */
import { Hono, type Context } from 'hono';
import type { Review } from 'core/records/review';
import { notFound } from '../answers';
import { findHost, findOffer, market } from '../market/market';
import type { WrittenReview } from '../market/reviews';
import { wordsOfHost } from '../market/translations';
import { countIn } from '../paging';
import { queryOf } from '../requests';
import { allReviews } from '../trips/reviews';

/** A review as a reader of `language` gets it, its comment cut to `length`. */
function review(
  { text: _text, language: _written, english, ...record }: WrittenReview,
  language = 'en',
  length = Infinity,
): Review {
  // Translations exist only into English, so readers of other languages get empty strings in the
  // translated fields.
  const translation = language === 'en' ? english : undefined;
  // The cut falls on the last space at or before `length`, so no word is split: `Lovely walk
  // through town` with 12 becomes `Lovely walk…`. The ellipsis comes on top of the length.
  const cut = (comment: string) => (comment.length > length ? `${comment.slice(0, comment.lastIndexOf(' ', length))}…` : comment);
  return {
    ...record,
    host_title: wordsOfHost(record.host_title, language),
    comment: cut(record.comment),
    title_translated: translation?.title ?? '',
    comment_translated: translation ? cut(translation.comment) : '',
  };
}

/** The asked stretch of a list of reviews, newest first. */
function stretch(c: Context, reviews: readonly WrittenReview[]) {
  // Nothing is sorted here, so the list has to arrive in its final order. With `from` 5 and
  // `limit` 5 the sixth to the tenth review are returned.
  const from = countIn(queryOf(c), 'from', 0, 0);
  const limit = countIn(queryOf(c), 'limit', 5, 0);
  return c.json<Review[]>(reviews.slice(from, from + limit).map((given) => review(given, c.req.query('lang'))));
}

/** The best words about several experiences or hosts, those in the reader's language first: two of each at most, and nothing said twice. */
function selection(c: Context, reviews: readonly WrittenReview[], groupOf: (given: WrittenReview) => string) {
  // A review without a language counts as English, and so does a reader who names none.
  const isReaders = ({ language = 'en' }: WrittenReview) => Number(language === (c.req.query('lang') ?? 'en'));
  const counts = new Map<string, number>();
  const said = new Set<unknown>();
  // `toSorted` leaves the given list alone, which matters because it may be shared, and it is
  // stable: within the reader's language and within the rest the old order stays.
  const inOrder = reviews.toSorted((a, b) => isReaders(b) - isReaders(a));
  return inOrder.filter((given) => {
    const count = counts.get(groupOf(given)) ?? 0;
    // A review that is dropped doesn't use up a place: if the second of a group repeats words
    // already said, the third can still get in.
    if (count >= 2 || given.rating < 4 || said.has(given.text)) return false;
    counts.set(groupOf(given), count + 1);
    said.add(given.text);
    return true;
  });
}

/** What guests say. */
export const reviewRoutes = new Hono()
  .get('/api/v1/review/experience/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    // For an unknown offer the id to compare with is undefined, so the answer is an empty list,
    // not an error.
    return stretch(
      c,
      allReviews(c).filter(({ experience_id }) => experience_id === offer?.experience.id),
    );
  })
  .get('/api/v1/review/host/:id', (c) => {
    const host = findHost(c.req.param('id'));
    return stretch(
      c,
      allReviews(c).filter(({ host_id }) => host_id === host?.record.id),
    );
  })
  .get('/api/v1/review/by-experience-short-ids', (c) => {
    const ids = (c.req.query('ids') ?? '').split(',');
    // Short ids are the first 8 characters of the full ones and have to match exactly.
    const about = market().reviews.filter(({ experience_id }) => ids.includes(experience_id.slice(0, 8)));
    const length = countIn(queryOf(c), 'max_comment_length', 300, 0);
    return c.json<Review[]>(
      selection(c, about, ({ experience_id }) => experience_id).map((given) => review(given, c.req.query('lang'), length)),
    );
  })
  .get('/api/v1/review/by-host-pretty-urls', (c) => {
    const urls = (c.req.query('urls') ?? '').split(',');
    const about = market().reviews.filter(({ host_pretty_url }) => urls.includes(host_pretty_url));
    const length = countIn(queryOf(c), 'max_comment_length', 400, 0);
    // The limit applies after the selection, so reviews that were left out there don't count
    // towards it.
    const limit = countIn(queryOf(c), 'limit', 3, 0);
    return c.json<Review[]>(
      selection(c, about, ({ host_id }) => host_id)
        .slice(0, limit)
        .map((given) => review(given, c.req.query('lang'), length)),
    );
  })
  .get('/api/v1/review/:id', (c) => {
    // This route has to stay last, because its pattern also matches the two `by-…` paths above.
    const given = allReviews(c).find(({ id }) => id === c.req.param('id'));
    return given ? c.json<Review>(review(given, queryOf(c).get('lang') ?? undefined)) : notFound(c, "This review doesn't exist");
  });
