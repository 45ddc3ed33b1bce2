/** A guest who opens the checkout of such a trip belongs on its confirmation page. */
export const CONFIRMATION_STATUSES = ['UNCONFIRMED', 'PAIDPROPOSAL', 'CONFIRMED', 'COMPLETED'] as const;

/** Such a trip can't be paid any more. */
export const FAILED_TRIP_STATUSES = [
  'DELETED',
  'TIMEDOUT',
  'REJECTED',
  'CANCELLEDBYHOST',
  'CANCELLEDBYADMIN',
  'CANCELLEDBYGUEST',
  'CANCELLEDBYCOUPON',
  'EXPIRED',
] as const;

/** In the other two, the checkout goes on: a booking that is being made, and an offer that the guest has yet to accept. */
export type TripStatus =
  | (typeof CONFIRMATION_STATUSES)[number]
  | (typeof FAILED_TRIP_STATUSES)[number]
  | 'RESERVATION'
  | 'PROPOSAL';
