/*
 * Decides which ways of being paid a country offers, and builds the accounts that hosts start
 * with. The methods are one shared list, filtered and adjusted by country, while the accounts come
 * as a new map at each call, so changes to one map don't reach the next.
 */
import type { PayoutAccount, PayoutMethod } from 'core/records/payout';
import { HOST_IDS } from './accounts';

/**
 * Apart from the name "PayPal", the names, benefits and descriptions are also the keys in
 * payout-texts.ts, letter by letter. Reword them in both places, or the translations no longer
 * match.
 */
const METHODS: readonly PayoutMethod[] = [
  {
    id: 'Paypal',
    name: 'PayPal',
    enabled: true,
    benefits: ['Get paid fast!', 'Secure way for digital payments', 'Easy refunds'],
    description: 'We send your money to your PayPal account on the day after the tour.\nPayPal may charge you a small fee.',
  },
  {
    id: 'BankAccount',
    name: 'Bank Transfer',
    enabled: true,
    benefits: ['Directly money on your bank', 'Payment within 3-5 working days'],
    description: 'We send your money to your bank on the day after the tour.\nThe account has to be in your own name.',
  },
  {
    id: 'Cash',
    name: 'Cash Payment',
    enabled: true,
    benefits: [],
    description: 'Your guests pay a part of the price in cash, on the day of the tour.\nThe rest follows as usual.',
  },
];

/** Where nothing can be sent, where guests don't pay in cash, and from where PayPal has withdrawn. */
const NOWHERE = ['CU', 'IR', 'KP', 'SY'];
const WITHOUT_CASH = ['DK', 'GB', 'NO', 'SE', 'US'];
/**
 * PayPal stays in the list for these, but switched off; one of the accounts below still has it
 * with TR.
 */
const ONCE_WITH_PAYPAL = ['PK', 'TR'];

/**
 * Expects a two-letter code in capitals; one that is in none of the lists gets all three methods.
 * GB gets two, without cash.
 */
export function payoutMethodsOf(country: string): PayoutMethod[] {
  if (NOWHERE.includes(country)) return [];
  // The spread makes a copy before PayPal is switched off. Changing the shared entry would switch
  // it off for every country.
  return METHODS.filter(({ id }) => id !== 'Cash' || !WITHOUT_CASH.includes(country)).map((method) =>
    method.id === 'Paypal' && ONCE_WITH_PAYPAL.includes(country) ? { ...method, enabled: false } : method,
  );
}

/** By host. The first one has lived in three countries. */
export const createPayoutAccounts = () =>
  new Map<string, PayoutAccount[]>([
    [
      HOST_IDS.giulia,
      [
        {
          id: '4107',
          isPreferred: false,
          details: {
            type: 'BankAccount',
            billingCountry: 'NL',
            accountHolderName: 'G. Ferri',
            bankSwiftCode: 'DIJKNL2A',
            bankIBAN: 'NL17DIJK0417164300',
          },
        },
        { id: '4108', isPreferred: true, details: { type: 'Paypal', billingCountry: 'IT', paypalEmail: 'giulia@example.com' } },
        { id: '3260', isPreferred: false, details: { type: 'Paypal', billingCountry: 'TR', paypalEmail: 'ferri@example.com' } },
      ],
    ],
  ]);
