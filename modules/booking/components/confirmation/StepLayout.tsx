import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip } from 'core/records/trip';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { useHeadingId } from 'modules/page/components/PageBody';
import { Button } from 'modules/ui/components/buttons/Button';
import { onSinglePress } from 'modules/ui/components/buttons/on-single-press';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { TripCard, TripDetails } from '../trip/TripDetails';
import styles from './StepLayout.module.css';

interface Props {
  trip: Trip;
  /** What the step asks. A phone has room for it alone; without it the state of the booking is the heading. */
  question?: string;
  onBack?: () => void;
  nextText?: string;
  onNext: () => void;
  /** Something has to end before the next step. */
  isBusy?: boolean;
  children?: ReactNode;
}

/** "Booking confirmed", or "requested" while the host has yet to agree. */
export function useStatusTitle({ status }: Trip) {
  const { t } = useTranslation();
  return t(status === 'CONFIRMED' ? 'Common.BookingStatuses.bookingConfirmed' : 'Common.BookingStatuses.bookingRequested');
}

/** One step after the payment: on a phone from top to bottom, otherwise beside the trip. */
export function StepLayout({ trip, question, onBack, nextText, onNext, isBusy, children }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const headingId = useHeadingId();
  const next = (
    <Button gradient fullWidth isLoading={isBusy} onClick={onSinglePress(onNext)}>
      {nextText ?? t('Forms.Buttons.next')}
    </Button>
  );
  if (isMobile) {
    return (
      <div className={styles.Phone}>
        <TopBar noBorder={!onBack} onBack={onBack} />
        <div className={styles.Content}>
          {question ? <h1 id={headingId}>{question}</h1> : <BookingState trip={trip} headingId={headingId} />}
          {children}
        </div>
        <div className={styles.Next}>{next}</div>
      </div>
    );
  }
  return (
    <>
      {/* Its place is kept where no way leads back, so that nothing jumps between the steps. */}
      <TopBar noBorder onBack={onBack} />
      <div className={styles.Wide}>
        <div className={styles.Content}>
          <BookingState trip={trip} headingId={headingId} />
          {/* The heading above is the same in each step. */}
          {question && (
            <h2 ref={takeFocus} tabIndex={-1}>
              {question}
            </h2>
          )}
          {children}
        </div>
        <TripCard className={styles.Trip}>
          <TripDetails trip={trip} />
          <div className={styles.Next}>{next}</div>
        </TripCard>
      </div>
    </>
  );
}

function BookingState({ trip, headingId }: { trip: Trip; headingId?: string }) {
  const { t } = useTranslation();
  return (
    <div className={styles.BookingState}>
      <h1 id={headingId}>
        <span className={styles.Mark}>
          <CheckmarkIcon width={20} height={17} />
        </span>
        {useStatusTitle(trip)}
      </h1>
      {trip.status === 'UNCONFIRMED' && (
        <p>
          {t('ConfirmationPage.BookingStatus.youWillReceive')} {t('ConfirmationPage.BookingStatus.ifNotConfirmed')}
        </p>
      )}
    </div>
  );
}
