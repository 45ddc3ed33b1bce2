/*
 * Turns the status of a booking into a word and a colour class. Both the badge and the bare label
 * go through lookOf, so they can't disagree about a booking that a host refused. A transfer is
 * known to the badge alone and outweighs any status there.
 */
import clsx from 'clsx';
import type { TripStatus } from 'core/constants/trip-status';
import type { TextKey } from 'core/i18n/translator';
import { useTranslation } from 'core/i18n/use-translation';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './BookingStatus.module.css';

interface Known {
  status: TripStatus;
  /**
   * Needed to tell a refusal from a later cancellation; without it, a host's cancellation reads as
   * cancelled.
   */
  previous_status?: TripStatus;
}

type Look = readonly [label: TextKey, look: string | undefined];
const TRANSFERRED: Look = ['Common.BookingStatus.transferred', styles.StatusReceived];
/**
 * Partial on purpose of its readers: a status without an entry, such as TIMEDOUT, has no look, so
 * the label is undefined and the badge stays away. Several statuses may share one look, as the
 * four kinds of cancellation do.
 */
const LOOKS: Partial<Record<TripStatus, Look>> = {
  CONFIRMED: ['Common.BookingStatus.confirmed', styles.StatusConfirmed],
  COMPLETED: ['Common.BookingStatus.confirmed', styles.StatusConfirmed],
  PROPOSAL: ['Common.BookingStatus.received', styles.StatusReceived],
  PAIDPROPOSAL: ['Common.BookingStatus.requested', styles.StatusPaidProposal],
  UNCONFIRMED: ['Common.BookingStatus.unconfirmed', styles.StatusUnconfirmed],
  DELETED: ['Common.BookingStatus.withdrawn', styles.StatusDeleted],
  REJECTED: ['Common.BookingStatus.rejected', styles.StatusRejected],
  CANCELLEDBYHOST: ['Common.BookingStatus.cancelled', styles.StatusCancelled],
  CANCELLEDBYGUEST: ['Common.BookingStatus.cancelled', styles.StatusCancelled],
  CANCELLEDBYCOUPON: ['Common.BookingStatus.cancelled', styles.StatusCancelled],
  CANCELLEDBYADMIN: ['Common.BookingStatus.cancelled', styles.StatusCancelled],
  EXPIRED: ['Common.BookingStatus.expired', styles.StatusExpired],
};

function lookOf({ status, previous_status }: Known) {
  // A host who never confirmed has refused.
  const isRefused = status === 'CANCELLEDBYHOST' && previous_status === 'UNCONFIRMED';
  // CANCELLEDBYHOST after UNCONFIRMED is looked up as REJECTED, while CANCELLEDBYHOST after
  // CONFIRMED keeps its own entry and reads as cancelled.
  return LOOKS[isRefused ? 'REJECTED' : status];
}

/** How a booking stands, in a word. */
export const statusLabel = (booking: Known) => lookOf(booking)?.[0];

/** How a booking stands. Nothing for a reservation that is being made. */
export function BookingStatus({ booking, isTransferred }: { booking: Known; isTransferred?: boolean }) {
  const { t } = useTranslation();
  // The empty array lets a status without a look be taken apart all the same: label is then
  // undefined, and nothing is rendered.
  const [label, look] = isTransferred ? TRANSFERRED : (lookOf(booking) ?? []);
  return (
    label && (
      <Strong weight="semi-bold" data-test-id="BookingStatus" className={clsx(styles.Status, look)}>
        {t(label)}
      </Strong>
    )
  );
}
