import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { PaymentMethod, PaymentRequest, PaymentResult } from 'core/records/payment';
import { fillGaps } from './fill-gaps';

/** The ways to pay for a trip from a country, apart from PayPal and cards, which are always there. */
export const lookupPaymentMethods = async (tripId: string, countryCode: string) =>
  fillGaps<{ paymentMethods: PaymentMethod[] }>(
    await apiClient(address`/api/v1/payment/adyen/lookup/${tripId}/${countryCode.toUpperCase()}`).get<object>(),
    { paymentMethods: [] },
  );

/** Starts a payment. A trip with nothing left to pay is booked by a payment with PayPal. */
export const requestPayment = (tripId: string, payment: PaymentRequest) =>
  payment.brandCode === 'paypal'
    ? apiClient(address`/api/v1/payment/trip/${tripId}`, { repeat: false }).post<PaymentResult>({ method: 'paypal', ...payment })
    : apiClient(address`/api/v1/payment/adyen/${tripId}`, { repeat: false }).post<PaymentResult>(payment);

/** Pays with card data that only the payment provider can read. */
export const payTripWithCard = (tripId: string, encrypted: string) =>
  apiClient(address`/api/v1/payment/adyen-cc/${tripId}`, { repeat: false }).post<PaymentResult>({ encrypted });
