import { Hono, type Context } from 'hono';
import { html } from 'hono/html';
import type { PaymentMethod, PaymentRequest, PaymentResult } from 'core/records/payment';
import { badRequest, notFound, refusal } from '../answers';
import { PAYMENT_METHODS } from '../data/payment-methods';
import { bodyOf, isText } from '../requests';
import { withTrip } from '../trips/access';
import { isPayable, settlePayment } from '../trips/pay';
import { priceOf } from '../trips/price';
import { previewOf } from '../trips/records';
import { findTrip, type StoredTrip } from '../trips/stored-trip';
import { piece } from '../world';

interface Payment {
  readonly tripId: string;
  /** As the guest knows the way to pay. */
  readonly method: string;
}

/** What a payment provider has been asked for, by the address of its page. */
const payments = piece(() => new Map<string, Payment>());

const CARD_LIMIT = 2000;
const confirmation = (tripId: string) => `/confirmation/${tripId}/details/success/`;
const result = (c: Context, path: string) =>
  c.json<PaymentResult>({ responseUrl: new URL(path, new URL(c.req.url).origin).href });

/** Sends the guest to the provider, or straight on when there is nothing left to pay. */
function start(c: Context, trip: StoredTrip, method: string) {
  if (!isPayable(trip)) return result(c, confirmation(trip.id));
  if (priceOf(trip).required_payment <= 0.5) {
    settlePayment(c, trip);
    return result(c, confirmation(trip.id));
  }
  const id = crypto.randomUUID();
  payments(c).set(id, { tripId: trip.id, method });
  return result(c, `/sandbox/pay/${id}/?return=${encodeURIComponent(confirmation(trip.id))}`);
}

const methodsOf = (country: string): readonly PaymentMethod[] => PAYMENT_METHODS[country] ?? [];
const ALL_METHODS = Object.values(PAYMENT_METHODS).flat();

/** The page of a payment provider that lets its visitor decide how things go. */
const page = (title: string, euros: number, method: string) =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>Payment</title>
      <style>
        body {
          font: 16px/24px system-ui;
          max-width: 24rem;
          margin: 12vh auto;
          padding: 0 1rem;
          color: #4a4a4a;
        }
        strong {
          font-size: 2rem;
          line-height: 3rem;
        }
        button {
          display: block;
          width: 100%;
          margin: 0.75rem 0;
          padding: 0.75rem;
          font: inherit;
          border: 1px solid #767676;
          border-radius: 4px;
          background: none;
          cursor: pointer;
        }
        button:first-of-type {
          color: #fff;
          background: #1f6f54;
        }
      </style>
      <h1>${method}</h1>
      <p>${title}<br /><strong>€${euros.toFixed(2)}</strong></p>
      <form method="post">
        <button name="outcome" value="approve">Pay</button>
        <button name="outcome" value="refuse">Let the bank refuse it</button>
        <button name="outcome" value="leave">Go back without paying</button>
      </form>
    </html>`;

/** Ways to pay, and the payment provider in small. No card number ever arrives here. */
export const paymentRoutes = new Hono()
  .get('/api/v1/payment/adyen/lookup/:id/:country', (c) =>
    withTrip(c, ['guest'], () => c.json({ paymentMethods: methodsOf(c.req.param('country')) })),
  )
  .post('/api/v1/payment/trip/:id', (c) => withTrip(c, ['guest'], (trip) => start(c, trip, 'PayPal')))
  .post('/api/v1/payment/adyen/:id', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      const { brandCode, issuerId } = await bodyOf<PaymentRequest>(c);
      const method = ALL_METHODS.find((one) => one.brandCode === brandCode);
      if (!method) return badRequest(c, 'There is no such way to pay');
      const bank = method.issuers?.find((issuer) => issuer.issuerId === issuerId);
      if (method.issuers && !bank) return badRequest(c, 'Which bank?');
      return start(c, trip, bank ? `${method.name}, ${bank.name}` : method.name);
    }),
  )
  .post('/api/v1/payment/adyen-cc/:id', (c) =>
    withTrip(c, ['guest'], async (trip) => {
      const { encrypted, ...rest } = await bodyOf<{ encrypted: string }>(c);
      const isSealed = isText(encrypted) && encrypted.length >= 20 && !/(\d[ -]?){13,19}/.test(encrypted);
      if (!isSealed || Object.keys(rest).length > 0) return refusal(c, 'These card details can’t be read', 400);
      if (priceOf(trip).required_payment > CARD_LIMIT) return refusal(c, 'Your card was refused', 402);
      return start(c, trip, 'Credit card');
    }),
  )
  .get('/sandbox/pay/:payment/', (c) => {
    const payment = payments(c).get(c.req.param('payment'));
    const trip = payment && findTrip(c, payment.tripId);
    if (!trip) return notFound(c, 'There is no such payment');
    return c.html(page(previewOf(c, trip).title, priceOf(trip).required_payment, payment.method));
  })
  .post('/sandbox/pay/:payment/', async (c) => {
    const payment = payments(c).get(c.req.param('payment'));
    const trip = payment && findTrip(c, payment.tripId);
    if (!trip) return notFound(c, 'There is no such payment');
    const { outcome } = await c.req.parseBody();
    if (outcome === 'refuse') return c.redirect(`/booking/${trip.id}/error/?message=Payment+refused`, 303);
    if (outcome !== 'approve') return c.redirect(`/booking/${trip.id}/payment/`, 303);
    settlePayment(c, trip);
    return c.redirect(confirmation(trip.id), 303);
  });
