/*
 * Frames a step of the checkout: a top bar, the step itself as `children`, and a side column with
 * the trip and its price where the window isn't mobile. It keeps no state of its own. While
 * `isLoading` is set, the portal comes in addition to the children, which stay mounted and keep
 * what was typed or chosen in them.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import type { Trip, TripPreview } from 'core/records/trip';
import { isPayable } from 'modules/booking/trip-progress';
import { isInstantlyConfirmed } from 'modules/booking/trip-values';
import { InstantConfirmationIcon } from 'modules/icons/components/InstantConfirmationIcon';
import { LoadingPortal } from 'modules/page/components/LoadingPortal';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { platformTests } from 'platform/device';
import { TripCard, TripDetails } from '../trip/TripDetails';
import styles from './CheckoutLayout.module.css';
import { PricingDetails } from './PricingDetails';

interface Props {
  title?: string;
  onBack: () => void;
  /** What is being booked. */
  trip?: Trip | TripPreview;
  /** Covers the window while something has to end first. */
  isLoading?: boolean;
  children: ReactNode;
}

/** One step towards a booking. In wide windows the trip and its price stand beside it. */
export function CheckoutLayout({ title, onBack, trip, isLoading, children }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // Undefined without a trip and false for one that isn't instantly confirmed; only otherwise is
  // there a label to show.
  const instantly = trip && isInstantlyConfirmed(trip) && (
    <>
      <InstantConfirmationIcon width={8} height={12} />
      {t('Common.Labels.instantlyConfirmed')}
    </>
  );
  // The two conditions are independent: an app build in a wide window has both the top bar and the
  // side column. A wide browser window has no top bar, so `title` and `onBack` have no effect
  // there. The side column is rendered even before there is a trip, only empty.
  return (
    <div className={styles.CheckoutLayout}>
      {(isMobile || platformTests.isAppBuild()) && <TopBar fixed title={title} onBack={onBack} />}
      <div className={styles.Columns}>
        <div className={styles.Main}>{children}</div>
        {!isMobile && (
          <aside className={styles.Side}>
            {trip && (
              <TripCard className={styles.Trip}>
                <TripDetails trip={trip} label={instantly} />
                {/* What can't be paid any more has no price. */}
                {isPayable(trip) && <PricingDetails trip={trip} />}
              </TripCard>
            )}
          </aside>
        )}
      </div>
      {isLoading && <LoadingPortal />}
    </div>
  );
}
