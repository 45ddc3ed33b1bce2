/*
 * Takes payments for trips and plays the provider as well. Each way to pay checks its own details
 * and then calls `start`, which either settles the trip at once or opens a payment and answers
 * with the address of the provider's page. That page is served by the last two routes: GET shows
 * it, and POST takes the outcome, lets `decide` turn it into a path and sends the guest there. The
 * routes under `/api` run inside `withTrip` for the guest, while the provider's pages find the
 * trip through the payment's id.
 */
import { Hono, type Context } from 'hono';
import type { PaymentMethod, PaymentRequest, PaymentResult } from 'core/records/payment';
import { badRequest, notFound, refusal } from '../answers';
import { PAYMENT_METHODS } from '../data/payment-methods';
import { backToAppPage, paymentPage } from '../payments/page';
import { confirmationOf, decide, findPayment, isOutcome, openPayment } from '../payments/provider';
import { bodyOf, isText } from '../requests';
import { withTrip } from '../trips/access';
import { isPaidFor, isPayable, settlePayment } from '../trips/pay';
import { priceOf } from '../trips/price';
import { previewOf } from '../trips/records';
import { endIfTaken } from '../trips/reserve';
import { findTrip, type StoredTrip } from '../trips/stored-trip';

/** Banks let cards pay up to the first at once, ask about more, and refuse what is above the second. */
const SMALL_SUM = 50;
/**
 * Both bounds belong to the milder side: 50 euros are paid at once, 50.01 and 2000 lead to the
 * bank's question, and 2000.01 is refused.
 */
const CARD_LIMIT = 2000;

/**
 * The client gets a full address: the path is put on the origin of the request, whose own path and
 * query are dropped.
 */
const result = (c: Context, path: string) =>
  c.json<PaymentResult>({ responseUrl: new URL(path, new URL(c.req.url).origin).href });

interface Way {
  method: string;
  bank?: string;
  isForApp?: boolean;
  /** Nobody has to be asked. */
  isAtOnce?: boolean;
}

/** Sends the guest to the provider, or straight on when there is nothing left to pay. */
function start(c: Context, trip: StoredTrip, { isAtOnce, isForApp = false, ...way }: Way) {
  const euros = priceOf(trip).required_payment;
  // This comes before the other checks, so a guest who pays a second time lands on the
  // confirmation instead of a refusal.
  if (isPaidFor(trip)) return result(c, confirmationOf(trip.id));
  if (!isPayable(trip)) return refusal(c, 'This booking can’t be paid any more');
  if (endIfTaken(c, trip)) return refusal(c, 'Somebody else has booked this time');
  // Sums up to half a euro never reach the provider: 0.50 is settled here, 0.51 opens a payment
  // unless `isAtOnce` is set.
  if (euros <= 0.5 || isAtOnce) {
    trip.isPaid = true;
    settlePayment(c, trip);
    return result(c, confirmationOf(trip.id));
  }
  // Only `method` and `bank` are left in `way`, because `isAtOnce` and `isForApp` were taken out
  // above.
  const id = openPayment(c, trip, { ...way, isForApp });
  // The confirmation path is encoded so that it stays one single value within the query.
  return result(c, `/sandbox/pay/${id}/?return=${encodeURIComponent(confirmationOf(trip.id))}`);
}

/**
 * A country without an entry gets an empty list, not an error.
 */
const methodsOf = (country: string): readonly PaymentMethod[] => PAYMENT_METHODS[country] ?? [];
const ALL_METHODS = Object.values(PAYMENT_METHODS).flat();

/** Ways to pay, and the payment provider in small. No card number ever arrives here. */
export const paymentRoutes = new Hono()
  .get('/api/v1/payment/adyen/lookup/:id/:country', (c) =>
    withTrip(c, ['guest'], () => c.json({ paymentMethods: methodsOf(c.req.param('country')) })),
  )
  .post('/api/v1/payment/trip/:id', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      const { redirectToApp } = await bodyOf<PaymentRequest>(c);
      return start(c, trip, { method: 'PayPal', isForApp: redirectToApp === true });
    }),
  )
  .post('/api/v1/payment/adyen/:id', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      const { brandCode, issuerId, redirectToApp } = await bodyOf<PaymentRequest>(c);
      // The search runs over the methods of all countries, so the first one with this brand code
      // is taken, whatever country the guest looked up.
      const method = ALL_METHODS.find((one) => one.brandCode === brandCode);
      if (!method) return badRequest(c, 'There is no such way to pay');
      const bank = method.issuers?.find((issuer) => issuer.issuerId === issuerId);
      // A bank is asked for only where the method lists issuers; for the others `bank` stays
      // undefined, even if an `issuerId` was sent.
      if (method.issuers && !bank) return badRequest(c, 'Which bank?');
      return start(c, trip, { method: method.name, bank: bank?.name, isForApp: redirectToApp === true });
    }),
  )
  .post('/api/v1/payment/adyen-cc/:id', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      const { encrypted, ...rest } = await bodyOf<{ encrypted: string }>(c);
      // Sealed details are a text of at least 100 characters without anything like a card number
      // in it. Thirteen digits in a row are enough to fail, also with single spaces or hyphens
      // between them, as in 1234 5678 9012 3.
      const isSealed = isText(encrypted) && encrypted.length >= 100 && !/(\d[ -]?){13,19}/.test(encrypted);
      // Any further field beside `encrypted` refuses the request too, so card details can't come
      // along in the open.
      if (!isSealed || Object.keys(rest).length > 0) return refusal(c, 'These card details can’t be read', 400);
      const euros = priceOf(trip).required_payment;
      if (euros > CARD_LIMIT) return refusal(c, 'Your card was refused', 402);
      // For cards the `bank` field carries the question that the bank puts to the guest, not a
      // name.
      return start(c, trip, { method: 'Credit card', bank: 'Is it you? Your bank wants to know.', isAtOnce: euros <= SMALL_SUM });
    }),
  )
  .get('/sandbox/pay/:payment/', (c) => {
    const payment = findPayment(c, c.req.param('payment'));
    const trip = payment && findTrip(c, payment.tripId);
    // A missing payment leaves `trip` undefined as well, so this one check covers both.
    if (!trip) return notFound(c, 'There is no such payment');
    if (isPaidFor(trip)) return c.redirect(confirmationOf(trip.id));
    return c.html(paymentPage({ ...payment, title: previewOf(c, trip).title }));
  })
  .post('/sandbox/pay/:payment/', async (c) => {
    const payment = findPayment(c, c.req.param('payment'));
    const { outcome } = await c.req.parseBody();
    if (!payment) return notFound(c, 'There is no such payment');
    // An outcome that isn't known counts as leaving the page.
    const path = decide(c, payment, isOutcome(outcome) ? outcome : 'leave');
    // The app gets a page that leads back to it, whereas a browser is redirected with 303 and so
    // loads the next page with GET.
    return payment.isForApp ? c.html(backToAppPage(path)) : c.redirect(path, 303);
  });
