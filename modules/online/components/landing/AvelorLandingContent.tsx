/*
 * Puts the airline's header and a host's tip above the results and reviews that the general
 * landing page shows too, with its own title for the top picks and the link to offline experiences
 * turned on.
 */
import type { GrowingOnlineList } from 'modules/online/use-online-list';
import { AvelorHiddenGem } from './AvelorHiddenGem';
import { AvelorLandingHeader } from './AvelorLandingHeader';
import { OnlineResults } from './OnlineResults';
import { OnlineReviewsBlock } from './OnlineReviewsBlock';

/** The landing page for the people of the airline. */
export default function AvelorLandingContent({ list }: { list: GrowingOnlineList }) {
  return (
    <>
      <AvelorLandingHeader />
      <AvelorHiddenGem />
      <OnlineResults
        list={list}
        showOfflineExperiencesLink
        topTitle="Most popular activities to do with friends, family and colleagues online"
      />
      <OnlineReviewsBlock />
    </>
  );
}
