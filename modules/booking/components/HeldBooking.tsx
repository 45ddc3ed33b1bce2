import type { ReactNode } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { useTranslation } from 'core/i18n/use-translation';
import type { Booking } from 'core/records/booking';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { useHeldBooking } from 'modules/booking/use-held-booking';
import styles from './HeldBooking.module.css';

interface Props {
  id: string;
  /** `isLost`: the backend no longer shows the booking to this account; the record is from before. */
  children: (booking: Booking, isLost: boolean) => ReactNode;
}

/** Gives a page its booking, or says why there is none. */
export function HeldBooking({ id, children }: Props) {
  const { t } = useTranslation();
  const { data, status, isLost, retry } = useHeldBooking(id);
  if (data) return children(data, isLost);
  if (status === LOADING_STATUS.LOADING) return <LoadingDots />;
  return (
    <div role="alert" className={styles.HeldBooking}>
      <p>{t(isLost ? 'ManageBooking.Page.notFound' : 'ManageBooking.Page.tryLater')}</p>
      {isLost ? <p>{t('ReviewPage.Header.notInAccount')}.</p> : <Button onClick={retry}>{t('Errors.tryAgain')}</Button>}
      <LinkButton to="/schedule/" replace invertedBorder>
        {t('ManageBooking.Page.backToOverview')}
      </LinkButton>
    </div>
  );
}
