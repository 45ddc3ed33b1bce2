import { staff } from 'core/settings/staff';

/** Everybody at the office, by name. */
export const CHRISTMAS_RECIPIENTS = staff;

/** Who somebody is at the office, whichever of their accounts they use. */
export const findRecipient = (accountId: string) =>
  CHRISTMAS_RECIPIENTS.find(({ id, alternative }) => id === accountId || alternative === accountId);
