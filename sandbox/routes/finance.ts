/*
 * Serves the payout methods of a country, a host's payout accounts and the items of a host's
 * invoices. Payout accounts live in a map from host id to an array, which is replaced as a whole
 * on each change. A new or changed account passes `faultOf` before `save` writes it. The payout
 * account routes stand behind `onlyHost`, which has to be registered before them, while the other
 * two look up the account themselves.
 */
import { Hono, type Context } from 'hono';
import type { InvoiceItem } from 'core/records/invoice';
import type { PayoutAccount, PayoutMethod } from 'core/records/payout';
import { onlyHost } from '../accounts/only-host';
import { badRequest, notFound, notLoggedIn } from '../answers';
import { PAYOUT_TEXTS } from '../data/payout-texts';
import { createPayoutAccounts, payoutMethodsOf } from '../data/payouts';
import { billsOf } from '../documents/bills';
import { pageOf } from '../paging';
import { inReadersLanguage } from '../refusal-texts';
import { bodyOf, isText, queryOf } from '../requests';
import { accountOf } from '../sessions';
import { worldState } from '../world';

const accounts = worldState(createPayoutAccounts);
const accountsOf = (c: Context) => accounts(c).get(c.req.param('hostId') ?? '') ?? [];

/**
 * Only the three texts are put into the reader's words. The `id` has to stay as it is, because
 * `faultOf` compares it with the `type` that an account is sent with.
 */
function inReadersWords(c: Context, { name, benefits, description, ...method }: PayoutMethod): PayoutMethod {
  const say = (text: string) => inReadersLanguage(c, text, PAYOUT_TEXTS);
  return { ...method, name: say(name), benefits: benefits.map(say), description: say(description) };
}

/** The letters as numbers, the first four characters last: what is left of it by 97 is 1. */
function isIban(text: string) {
  const iban = text.replace(/\s/g, '').toUpperCase();
  // Two letters, two digits and 10 to 30 more characters make 14 to 34 in all.
  if (!/^[A-Z]{2}\d{2}[A-Z\d]{10,30}$/.test(iban)) return false;
  // Base 36 turns A into 10 and Z into 35. A text that starts with 'AB12' and goes on with 'C3'
  // thus becomes '123', then the rest, then '101112'.
  const digits = (iban.slice(4) + iban.slice(0, 4)).replace(/[A-Z]/g, (letter) => String(parseInt(letter, 36)));
  // So many digits don't fit a plain number exactly, and rounding would spoil the remainder, hence
  // `BigInt`.
  return BigInt(digits) % 97n === 1n;
}

/** What is wrong with an account that somebody wants to be paid to. */
function faultOf({ type, billingCountry, ...fields }: Partial<PayoutAccount['details']>, others: readonly PayoutAccount[]) {
  const method = payoutMethodsOf(billingCountry ?? '').find(({ id }) => id === type);
  if (!method) return 'This payout method isn’t available in your country';
  // `every` is true of an empty list, so cash is refused as the first account too. As `others`
  // lacks the account that is being replaced, a host can't turn the only other kind of account
  // into cash either.
  if (type === 'Cash' && others.every(({ details }) => details.type === 'Cash'))
    return 'Please add a different payout method first';
  if (type === 'Paypal' && !/^\S+@\S+\.\S+$/.test(fields['paypalEmail'] ?? ''))
    return 'This is no email address of a PayPal account';
  if (type === 'BankAccount' && !fields['accountHolderName']) return 'We can’t send money to this country yet';
  // An IBAN is checked only if there is one, so bank accounts that are described by other fields
  // pass.
  if (fields['bankIBAN'] && !isIban(fields['bankIBAN'])) return 'This IBAN isn’t right. Please check its digits';
  return undefined;
}

/** Stores a new account, or one in place of itself. One at most is preferred. */
async function save(c: Context, id?: string) {
  const body = await bodyOf<PayoutAccount>(c);
  // For a new account `id` is undefined and nothing is filtered out. For a change the old version
  // drops out here, and the new one is appended at the end of the list.
  const others = accountsOf(c).filter((account) => account.id !== id);
  // The second test is needed because `typeof null` is 'object' as well.
  if (typeof body.details !== 'object' || !body.details) return badRequest(c, 'Where is the money to go?');
  // Drops the values that fail `isText` before the check, so that what `faultOf` has seen is
  // exactly what gets stored.
  const details = Object.fromEntries(
    Object.entries(body.details).filter(([, value]) => isText(value)),
  ) as PayoutAccount['details'];
  const fault = faultOf(details, others);
  if (fault) return badRequest(c, fault);
  const account: PayoutAccount = { id: id ?? String(Date.now()), isPreferred: body.isPreferred === true, details };
  // A preferred account takes the mark from the others. One that isn't preferred leaves them
  // alone, so a host may well have no preferred account.
  const rest = account.isPreferred ? others.map((other) => ({ ...other, isPreferred: false })) : others;
  accounts(c).set(c.req.param('hostId')!, [...rest, account]);
  return c.json({});
}

/**
 * Compares ISO dates as text, with both ends included. Cutting `date` to its day keeps
 * '2027-03-31T18:00' within a `to` of '2027-03-31', which it would exceed otherwise. A missing
 * bound leaves its side open.
 */
const isWithin = (date: string, from: string | null, to: string | null) =>
  (!from || date.slice(0, 10) >= from) && (!to || date.slice(0, 10) <= to);

/** A host's money: where it goes, and what has been written about it. */
export const financeRoutes = new Hono()
  .get('/api/v1/finance/payout-methods/:country', (c) =>
    accountOf(c)
      ? c.json({ data: payoutMethodsOf(c.req.param('country')).map((method) => inReadersWords(c, method)) })
      : notLoggedIn(c),
  )
  .get('/api/v1/finance/host/invoices', (c) => {
    const account = accountOf(c);
    if (!account) return notLoggedIn(c);
    const query = queryOf(c);
    const type = query.get('type');
    const bills = billsOf(c, account.id)
      .filter(({ itemType }) => !type || itemType === type)
      .filter(({ tripDate }) => isWithin(tripDate, query.get('trip_date_from'), query.get('trip_date_to')))
      .filter(({ hostConfirmationDate }) =>
        isWithin(hostConfirmationDate, query.get('confirmation_date_from'), query.get('confirmation_date_to')),
      );
    // The order follows the date that the reader asks by: `trip_date_from` sorts by trip, and
    // without it the confirmation date counts, even if `trip_date_to` is there.
    const dateOf = query.has('trip_date_from')
      ? ({ tripDate }: InvoiceItem) => tripDate
      : ({ hostConfirmationDate }: InvoiceItem) => hostConfirmationDate;
    // Sorting comes before the cut, so that the pages follow one another from the oldest item to
    // the newest.
    return c.json<InvoiceItem[]>(pageOf(query, 15).cut(bills.toSorted((a, b) => dateOf(a).localeCompare(dateOf(b)))));
  })
  .use('/api/v1/finance/host/:hostId/payout-details/*', onlyHost)
  .get('/api/v1/finance/host/:hostId/payout-details/', (c) => c.json({ data: accountsOf(c) }))
  .post('/api/v1/finance/host/:hostId/payout-details/', (c) => save(c))
  .put('/api/v1/finance/host/:hostId/payout-details/:id', (c) => {
    const { id } = c.req.param();
    // A change needs an account that is there already; an unknown id doesn't create one.
    return accountsOf(c).some((account) => account.id === id) ? save(c, id) : notFound(c, 'There is no such payout account');
  })
  .delete('/api/v1/finance/host/:hostId/payout-details/:id', (c) => {
    const { hostId, id } = c.req.param();
    accounts(c).set(
      hostId,
      accountsOf(c).filter((account) => account.id !== id),
    );
    return c.json({});
  });
