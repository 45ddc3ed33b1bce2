/**
 * Both paths end in a slash, so a segment can be appended directly.
 */
export const INVOICES_PATH = '/host/finance/invoices/';
export const PAYOUT_PATH = '/host/payout/';
