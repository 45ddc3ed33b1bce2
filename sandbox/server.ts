/*
 * Joins the route groups into one Hono app and sets what surrounds them. A request passes
 * compression, context storage and the fault step before it reaches the groups; what none of them
 * answers ends in notFound, and what throws ends in onError. Hono tries handlers in the order of
 * their registration, so the order of the statements is part of the behaviour. Importing the
 * module also starts a timer for market, which doesn't keep the process alive by itself.
 */
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { contextStorage } from 'hono/context-storage';
import { faultRoutes, meetFaults } from './faults';
import { market } from './market/market';
import { accountRoutes } from './routes/accounts';
import { agendaRoutes } from './routes/agenda';
import { bookAheadRoutes } from './routes/book-ahead';
import { bookingRoutes } from './routes/bookings';
import { contentRoutes } from './routes/content';
import { courseRoutes } from './routes/courses';
import { databaseRoutes } from './routes/database';
import { documentRoutes } from './routes/documents';
import { eventRoutes } from './routes/events';
import { experienceRoutes } from './routes/experiences';
import { favoriteRoutes } from './routes/favorites';
import { feedbackRoutes } from './routes/feedback';
import { hostStatusRoutes } from './routes/host-status';
import { financeRoutes } from './routes/finance';
import { hostAgendaRoutes } from './routes/host-agenda';
import { hostRoutes } from './routes/hosts';
import { invitationRoutes } from './routes/invitations';
import { listingRoutes } from './routes/listings';
import { mailRoutes } from './routes/mail';
import { mapRoutes } from './routes/maps';
import { mediaRoutes } from './routes/media';
import { messageRoutes } from './routes/messages';
import { newsRoutes } from './routes/news';
import { offerRoutes } from './routes/offers';
import { otherSiteRoutes } from './routes/other-site';
import { partnerRoutes } from './routes/partners';
import { passwordRoutes } from './routes/passwords';
import { paymentRoutes } from './routes/payments';
import { peopleRoutes } from './routes/people';
import { phoneRoutes } from './routes/phone';
import { placeRoutes } from './routes/places';
import { playerRoutes } from './routes/player';
import { portfolioRoutes } from './routes/portfolios';
import { quizRoutes } from './routes/quizzes';
import { reviewAnalysisRoutes } from './routes/review-analysis';
import { reviewRoutes } from './routes/reviews';
import { signInRoutes } from './routes/sign-in';
import { tripRoutes } from './routes/trips';
import { uploadRoutes } from './routes/uploads';

/** The realtime service's web sockets. */
export { connect } from './inbox/channels';

/** The outside in small: whatever the program asks of the network on this machine. */
export const app = new Hono();

app.use(compress()); // texts and drawings; films are small by themselves
// Lets code that isn't handed the context fetch it while a request is running. It has to stand
// before the routes that may rely on it.
app.use(contextStorage());
// Mounted before meetFaults, so a request that these routes answer never gets as far as that step.
app.route('/', faultRoutes);
app.use(meetFaults);
// The groups carry their full paths and are all mounted at the root. Where two of them match the
// same request, the earlier one answers, so moving an entry can change who does.
for (const routes of [
  accountRoutes,
  mailRoutes,
  passwordRoutes,
  signInRoutes,
  eventRoutes,
  phoneRoutes,
  mapRoutes,
  mediaRoutes,
  agendaRoutes,
  bookAheadRoutes,
  experienceRoutes,
  favoriteRoutes,
  feedbackRoutes,
  hostAgendaRoutes,
  financeRoutes,
  hostRoutes,
  hostStatusRoutes,
  partnerRoutes,
  placeRoutes,
  playerRoutes,
  portfolioRoutes,
  quizRoutes,
  reviewAnalysisRoutes,
  reviewRoutes,
  bookingRoutes,
  contentRoutes,
  courseRoutes,
  databaseRoutes,
  documentRoutes,
  invitationRoutes,
  listingRoutes,
  messageRoutes,
  newsRoutes,
  offerRoutes,
  paymentRoutes,
  peopleRoutes,
  tripRoutes,
  uploadRoutes,
  otherSiteRoutes,
])
  app.route('/', routes);

// The 501 sets a path without a handler apart from the answers of routes that ran but didn't find
// a record. The warning names method and path, without the query.
app.notFound((c) => {
  const name = `${c.req.method} ${c.req.path}`;
  console.warn(`[sandbox] nobody has built ${name} yet`);
  return c.json({ error: 'NotBuilt', message: `${name} is not built yet` }, 501);
});
// Also catches what async handlers reject with. The failure itself goes to the console only; the
// caller gets the same general message whatever went wrong.
app.onError((failure, c) => {
  console.error(`[sandbox] ${c.req.method} ${c.req.path}`, failure);
  return c.json({ error: 'InternalError', message: 'Something went wrong on our side' }, 500);
});

// The first search will want it; what a page asks first doesn't.
setTimeout(market, 400).unref();
