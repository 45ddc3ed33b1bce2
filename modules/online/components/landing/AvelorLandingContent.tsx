import { AvelorHiddenGem } from './AvelorHiddenGem';
import { AvelorLandingHeader } from './AvelorLandingHeader';
import { OnlineResults } from './OnlineResults';
import { OnlineReviewsBlock } from './OnlineReviewsBlock';

/** The landing page for the people of the airline. */
export default function AvelorLandingContent() {
  return (
    <>
      <AvelorLandingHeader />
      <AvelorHiddenGem />
      <OnlineResults
        showOfflineExperiencesLink
        topTitle="Most popular activities to do with friends, family and colleagues online"
      />
      <OnlineReviewsBlock />
    </>
  );
}
