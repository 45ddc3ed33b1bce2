import type { GrowingOnlineList } from 'modules/online/use-online-list';
import { OnlineHero } from './OnlineHero';
import { OnlineIntroBlock } from './OnlineIntroBlock';
import { OnlineResults } from './OnlineResults';
import { OnlineReviewsBlock } from './OnlineReviewsBlock';

/** The landing page as everybody sees it. */
export const OnlineLandingContent = ({ list }: { list: GrowingOnlineList }) => (
  <>
    <OnlineHero categoryOrTag={list.categoryOrTag} />
    <OnlineResults list={list} />
    <OnlineReviewsBlock />
    <OnlineIntroBlock />
  </>
);
