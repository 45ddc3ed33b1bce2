export type PayoutMethodId = 'Paypal' | 'BankAccount' | 'Cash';

/** The fields of a way to be paid by their names, in the order in which they are shown. */
export type PayoutFields = Partial<Record<string, string>>;

/** Where a host's money goes. Bank details are secrets: they are shown to their owner and appear nowhere else. */
export interface PayoutAccount {
  id: string;
  isPreferred: boolean;
  /** The country is written with two capital letters. */
  details: PayoutFields & { type: PayoutMethodId; billingCountry: string };
}

/** An account that is being filled in. A new one has no id yet. */
export interface PayoutDraft {
  id?: string;
  isPreferred: boolean;
  details: PayoutFields & { type?: PayoutMethodId };
}

/** A way to be paid, as it is offered in one country. */
export interface PayoutMethod {
  id: PayoutMethodId;
  name: string;
  /** False when it can't be added any more; who has it keeps it. */
  enabled: boolean;
  benefits: string[];
  /** One point per line. */
  description: string;
}
