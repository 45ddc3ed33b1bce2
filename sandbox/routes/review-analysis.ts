/*
 * Judges whether a review is a happy one, gives the link under which it can be repeated elsewhere,
 * and serves the page behind that link. The first two routes allow calls from other origins; the
 * page lies outside that path and is simply opened.
 */
import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { html } from 'hono/html';
import type { ReviewLink, ReviewSentiment } from 'core/records/review';
import { notFound } from '../answers';
import { findOffer } from '../market/market';
import { plainPage } from '../page';
import { isHappy } from '../trips/analyst';
import { allReviews } from '../trips/reviews';

/** The service that reads reviews, and the platform on which the best ones are repeated. Both know nobody's session. */
export const reviewAnalysisRoutes = new Hono()
  .use('/sandbox/review-analysis/*', cors())
  .get('/sandbox/review-analysis/sentiment-analysis/:id', (c) => {
    const is_positive_review = isHappy(c.req.param('id'), allReviews(c));
    // Only undefined means that the review is unknown; false is a proper verdict and has to get
    // through.
    if (is_positive_review === undefined) return notFound(c, 'This review doesn’t exist');
    return c.json<ReviewSentiment>({ is_positive_review });
  })
  .get('/sandbox/review-analysis/ta-review-link/:id', (c) => {
    const offer = findOffer(c.req.param('id'));
    const link = offer && new URL(`/sandbox/tripadvisor/${offer.experience.id}`, c.req.url).href;
    // An unknown offer gets an empty object with a normal status, so callers have to look for
    // `link`.
    return c.json<ReviewLink>(link ? { link } : {});
  })
  .get('/sandbox/tripadvisor/:id', (c) => {
    const title = findOffer(c.req.param('id'))?.experience.title ?? 'Something to do';
    const field = html`<textarea rows="8" style="width:100%" aria-label="Your review"></textarea>`;
    return c.html(plainPage(`Review of “${title}”`, field));
  });
