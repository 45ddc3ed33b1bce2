/*
 * Puts two gates before whatever is drawn for a reviewer. ForAccount hands over an account, then
 * useGuestTrip looks up the trip, and the caller's children run only once both are at hand. Both
 * gates fall back to the same login screen, which tells its two cases apart by whether it was
 * given an account.
 */
import { useEffect, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import type { Account } from 'core/records/account';
import type { GuestTrip } from 'core/records/trip';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { LoginRequired } from 'modules/auth/components/LoginRequired';
import { reviewEvents } from 'modules/booking/review-events';
import { useGuestTrip } from 'modules/booking/use-guest-trip';
import { BrandHeader } from 'modules/page/components/BrandHeader';
import { Loaded } from 'modules/page/components/Loaded';
import { PageLoading } from 'modules/page/components/PageLoading';
import { platformTests } from 'platform/device';
import styles from './Review.module.css';

interface Props {
  tripId: string;
  children: (trip: GuestTrip, account: Account) => ReactNode;
}

/** Only the guest of a trip can review it: anybody else is asked to log in. */
export function ForReviewer({ tripId, children }: Props) {
  return (
    <ForAccount login={<ReviewLogin />}>
      {(account) => (
        <TripOfReviewer tripId={tripId} account={account}>
          {(trip) => children(trip, account)}
        </TripOfReviewer>
      )}
    </ForAccount>
  );
}

interface TripProps extends Pick<Props, 'tripId'> {
  account: Account;
  children: (trip: GuestTrip) => ReactNode;
}

/**
 * The lookup has a component of its own because useGuestTrip is a hook and can't be called inside
 * the ForAccount callback. It mounts only once there is an account to pass on.
 */
const TripOfReviewer = ({ tripId, account, children }: TripProps) => (
  <Loaded from={useGuestTrip(tripId)} skeleton={<PageLoading />} empty={<ReviewLogin account={account} />}>
    {children}
  </Loaded>
);

/** `account`: the one in use, which didn't book the trip. */
function ReviewLogin({ account }: { account?: Account }) {
  const { t } = useTranslation();
  // The empty list reports one view per mount, not one per render.
  useEffect(() => reviewEvents.viewLogin(), []);
  return (
    <div data-test-id="reviews-login">
      {platformTests.isWebBuild() && <BrandHeader />}
      <LoginRequired title={t(account ? 'ReviewPage.Header.notInAccount' : 'ReviewPage.Header.login')}>
        {account && <p className={styles.OtherAccount}>{t('ReviewPage.Header.otherAccount', { email: account.email })}</p>}
      </LoginRequired>
    </div>
  );
}
