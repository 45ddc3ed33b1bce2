import { useOnlineResults } from 'modules/online/online-results';
import { OnlineHero } from './OnlineHero';
import { OnlineIntroBlock } from './OnlineIntroBlock';
import { OnlineResults } from './OnlineResults';
import { OnlineReviewsBlock } from './OnlineReviewsBlock';

/** The landing page as everybody sees it. */
export const OnlineLandingContent = () => (
  <>
    <OnlineHero categoryOrTag={useOnlineResults().state.categoryOrTag} />
    <OnlineResults />
    <OnlineReviewsBlock />
    <OnlineIntroBlock />
  </>
);
