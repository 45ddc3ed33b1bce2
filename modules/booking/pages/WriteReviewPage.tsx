/*
 * Offers the review form as long as the trip can be reviewed, and otherwise a thank-you with a
 * button to the suggestions. The trip's can_be_reviewed decides, after ForReviewer has provided
 * trip and account.
 */
import { useEffect } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useParams } from 'core/navigation/router';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { MessagePage } from 'modules/page/components/MessagePage';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import { ForReviewer } from '../components/review/ForReviewer';
import { ReviewForm } from '../components/review/ReviewForm';
import { reviewEvents } from '../review-events';

/** Where a guest reviews a trip, once. */
export default function WriteReviewPage() {
  const { t } = useTranslation();
  const { tripId = '' } = useParams();
  return (
    <>
      <AppTopBar above="/archived-bookings/" />
      <ForReviewer tripId={tripId}>
        {(trip, account) => (
          <Page column="narrow" title={t('ReviewPage.ReviewForm.writeAReview')}>
            {trip.can_be_reviewed ? <ReviewForm trip={trip} account={account} /> : <AlreadyWritten tripId={tripId} />}
          </Page>
        )}
      </ForReviewer>
    </>
  );
}

function AlreadyWritten({ tripId }: { tripId: string }) {
  const { t } = useTranslation();
  // The empty list ties the event to the mount, so rendering again doesn't count another view.
  useEffect(() => reviewEvents.viewWritten(), []);
  // Reports the click before leaving the page.
  const goOn = () => {
    reviewEvents.next();
    // The id is encoded to stay a single part of the path: "a/b" becomes "a%2Fb".
    browserHistory.push(`/manage/review/${encodeURIComponent(tripId)}/suggestions/`);
  };
  const next = (
    <Button data-test-id="review-btn-next" onClick={goOn}>
      {t('Forms.Buttons.next')}
    </Button>
  );
  return (
    <MessagePage title={t('ReviewPage.Header.alreadyWritten')} actions={next}>
      <p>{t('ReviewPage.Header.alreadyWrittenThanks')}</p>
    </MessagePage>
  );
}
