/*
 * Checks the payout form's data and pure functions without rendering anything. The bank field sets
 * are held against the English texts, the reducer is run from `startWizard` through a list of
 * actions, and `withDraft` merges a draft into an account that has changed meanwhile.
 */
import { expect, test } from 'vitest';
import texts from 'resources/en.i18n.json';
import { BANK_FIELD_SETS } from './bank-fields';
import { payoutWizardReducer, startWizard, withDraft, type PayoutAction } from './payout-wizard';

test('every field of every country has its names', () => {
  const fields = Object.values(BANK_FIELD_SETS).flatMap((form) => form!.flat().filter((part) => typeof part === 'object'));
  const groupsOf = ({ hasOwnLabel }: (typeof fields)[number]) => ['PayoutField', ...(hasOwnLabel ? ['InputLabel'] : [])];
  // A field with `hasOwnLabel` needs two texts, one under PayoutField and one under InputLabel;
  // the others need only the first.
  const keys = fields.flatMap((field) => groupsOf(field).map((group) => `HostPayoutForm.${group}.${field.name}`));
  // Comparing the missing keys with an empty list makes a failure name them.
  expect(keys.filter((key) => !(key in texts))).toEqual([]);
  // The check above would still pass if a country dropped out, so the number is pinned as well.
  expect(Object.keys(BANK_FIELD_SETS)).toHaveLength(65);
});

test('another country asks for the method again, and keeps what was typed', () => {
  // The steps run METHOD, METHOD, DETAILS, CONFIRM, CONFIRM, DETAILS, METHOD: going back from the
  // first step or on from the last one stays put.
  const actions: PayoutAction[] = [
    { type: 'ON_BACK' },
    { type: 'SET_BILLING_COUNTRY', billingCountry: 'NL' },
    { type: 'SET_PAYOUT_METHOD', payoutMethodId: 'BankAccount' },
    { type: 'ON_NEXT' },
    { type: 'FORM_INPUT_CHANGE', name: 'bankIBAN', value: 'NL17' },
    { type: 'ON_NEXT' },
    { type: 'ON_NEXT' },
    { type: 'ON_BACK' },
    { type: 'ON_BACK' },
    { type: 'SET_BILLING_COUNTRY', billingCountry: 'DE' },
  ];
  expect(actions.reduce(payoutWizardReducer, startWizard())).toEqual({
    step: 'METHOD',
    account: { isPreferred: true, details: { billingCountry: 'DE', type: undefined, bankIBAN: 'NL17' } },
  });
});

test('an account that is saved keeps the bank details and the preference that were changed elsewhere', () => {
  // Only the holder's name differs between `before` and `draft`, so only that may overwrite `now`;
  // the IBAN "NEW" and the lost preference must survive.
  const before = { id: '1', isPreferred: true, details: { accountHolderName: 'G. Ferri', bankIBAN: 'OLD' } };
  const now = { id: '1', isPreferred: false, details: { accountHolderName: 'G. Ferri', bankIBAN: 'NEW' } };
  const draft = { ...before, details: { ...before.details, accountHolderName: 'Giulia Ferri' } };
  expect(withDraft(now, [before], draft)).toEqual({ ...now, details: { ...now.details, accountHolderName: 'Giulia Ferri' } });
});
