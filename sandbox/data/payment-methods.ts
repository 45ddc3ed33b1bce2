import type { PaymentMethod } from 'core/records/payment';

const BANKS = [
  ['1121', 'Dijkbank'],
  ['1151', 'Polder & Zonen'],
  ['1154', 'Bank van Morgen'],
].map(([issuerId = '', name = '']) => ({ issuerId, name }));
const SOFORT = { brandCode: 'sofort', name: 'SOFORT' };

/** By country: the ways to pay that only some countries know. */
export const PAYMENT_METHODS: Readonly<Record<string, readonly PaymentMethod[]>> = {
  NL: [{ brandCode: 'ideal', name: 'iDEAL', issuers: BANKS }, SOFORT],
  DE: [{ brandCode: 'giropay', name: 'giropay' }, SOFORT],
  AT: [SOFORT],
  CH: [SOFORT],
};
