/** What a host fills in for a bank transfer. */
export interface BankField {
  name: string;
  /** A text, unless told otherwise. */
  kind?: 'date' | 'email' | 'country';
  /** The values of a choice. */
  options?: readonly string[];
  /** The form has a name of its own for it, mostly a shorter one than the list of accounts. */
  hasOwnLabel?: boolean;
}

/** Two fields stand side by side where there is room. */
export type BankFormPart = BankField | readonly [BankField, BankField] | 'line' | 'heading';

const text = (name: string): BankField => ({ name });
const short = (name: string): BankField => ({ name, hasOwnLabel: true });
const accountType = (...options: string[]): BankField => ({ name: 'bankAccountType', options });

const SWIFT = text('bankSwiftCode');
const IBAN = text('bankIBAN');
const BANK = text('bankCode');
const BRANCH = short('bankBranchCode');
const NUMBER = text('bankAccountNumber');
const PHONE = text('accountHolderPhoneNumber');
const SAVINGS_OR_CHECKING = accountType('SAVINGS', 'CHECKING');
const ADDRESS: readonly BankField[] = [
  text('accountHolderAddress'),
  { name: 'accountHolderCountry', kind: 'country' },
  text('accountHolderPostCode'),
  short('accountHolderCity'),
];

const BY_COUNTRIES: readonly (readonly [countries: string, form: readonly BankFormPart[]])[] = [
  ['AT BE BG CY CZ DE EE ES FI FR GB GR HU IE IT LT LU LV MT NL PL PT RO SE SI SK', [SWIFT, IBAN]],
  ['AE CH DK GG HR NO PK TR', [IBAN]],
  ['EG HK ID KE MA NG', [BANK, NUMBER]],
  ['NP SG', [NUMBER, BANK]],
  ['MY ZA', [SWIFT, NUMBER]],
  ['NZ', [NUMBER]],
  ['AR', [short('bankAccountCuitCuil'), NUMBER]],
  ['AU', [short('bankBsbCode'), NUMBER, short('bankBusinessNumber')]],
  ['BD', [[BANK, BRANCH], NUMBER]],
  ['BR', [BANK, BRANCH, NUMBER, SAVINGS_OR_CHECKING, short('bankCpf'), PHONE]],
  ['CA', [text('institutionNumber'), text('transitNumber'), SAVINGS_OR_CHECKING, NUMBER]],
  ['CL', [BANK, NUMBER, accountType('SAVINGS', 'CHECKING', 'CUENTA_VISTA'), text('bankRut'), PHONE]],
  ['GH', [BANK, text('bankBranchCode'), NUMBER]],
  ['IL', [IBAN, 'line', BANK, BRANCH, NUMBER]],
  ['IN', [NUMBER, short('bankIfscCode')]],
  ['JP', [BANK, BRANCH, NUMBER, accountType('CURRENT', 'SAVINGS', 'CHECKING')]],
  [
    'KR',
    [BANK, NUMBER, { ...short('accountHolderDateOfBirth'), kind: 'date' }, { ...short('accountHolderEmail'), kind: 'email' }],
  ],
  ['LK', [NUMBER, BANK, BRANCH]],
  ['MX', [short('bankClabe')]],
  [
    'PE',
    [
      'heading',
      BANK,
      NUMBER,
      SAVINGS_OR_CHECKING,
      { name: 'accountHolderIdDocumentType', options: ['DNI', 'RUC', 'C_EXT', 'PASSP'] },
      text('accountHolderIdNumber'),
      PHONE,
    ],
  ],
  ['PH TH', [NUMBER, BANK, ...ADDRESS]],
  ['RU', [BANK, NUMBER, short('bankRegion'), ...ADDRESS]],
  ['UA', [NUMBER, PHONE]],
  ['US', [short('bankAbartn'), NUMBER, SAVINGS_OR_CHECKING, ...ADDRESS]],
  ['VN', [NUMBER, SWIFT, BRANCH]],
];

/** By the country of the bank. Each also asks for the name of the account's holder. */
export const BANK_FIELD_SETS: Partial<Record<string, readonly BankFormPart[]>> = Object.fromEntries(
  BY_COUNTRIES.flatMap(([countries, form]) => countries.split(' ').map((country) => [country, form])),
);
