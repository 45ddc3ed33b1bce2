/*
 * Draws the cards of the online experiences, placeholders until the first ones arrive, and the
 * ways to get more. Loading and showing are separate: loadMore is called by the trigger and by the
 * retry after a failure, showMore by the button. The paging helpers decide from the list whether
 * the trigger and the button are drawn. The buttons and the feedback form appear once something is
 * held.
 */
import { Fragment } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import type { Experience } from 'core/records/experience';
import { LoadMoreTrigger } from 'modules/discovery/components/results/LoadMoreTrigger';
import { ExperienceCardSkeleton } from 'modules/experience/components/card/ExperienceCardSkeleton';
import { ProductJsonLd } from 'modules/experience/components/page/ProductJsonLd';
import { canFetchMore, hasMoreToShow, STEP } from 'modules/online/online-paging';
import type { GrowingOnlineList } from 'modules/online/use-online-list';
import { LoadFailed } from 'modules/page/components/Loaded';
import { Button } from 'modules/ui/components/buttons/Button';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LiveExperienceCard } from '../card/LiveExperienceCard';
import { OnlineFeedbackForm } from './OnlineFeedbackForm';
import styles from './OnlineResultsList.module.css';

interface Props {
  list: GrowingOnlineList;
  /** Nothing yet while the first ones are on their way. */
  experiences?: readonly Experience[];
  showOfflineExperiencesLink?: boolean;
}

/** The online experiences, and ways to more of them. */
export function OnlineResultsList({ list, experiences, showOfflineExperiencesLink }: Props) {
  const isMobile = useIsMobile();
  // A failure takes the trigger away as well, so loading goes on only when the reader retries, not
  // by itself again and again. With nothing held, the failure is shown as the main content.
  const { held, isLoading, hasFailed, loadMore, showMore } = list;
  // Only missing experiences bring the placeholders, STEP of them. An empty array is an answer too
  // and leaves the list empty.
  return (
    <PageContainer className={styles.Results}>
      <ul className={styles.List}>
        {experiences?.map((experience) => (
          <li key={experience.id}>
            <LiveExperienceCard experience={experience} analyticsCategory="Tavendi live" />
            <ProductJsonLd experience={experience} />
          </li>
        )) ?? Array.from({ length: STEP }, (_card, at) => <Fragment key={at}>{SKELETON}</Fragment>)}
      </ul>
      {hasFailed && <LoadFailed isMain={!held} retry={loadMore} />}
      {/* Not among the buttons below: they would move when it goes, away from under a finger. */}
      {held && !isLoading && !hasFailed && canFetchMore(list) && <LoadMoreTrigger onLoadMore={loadMore} />}
      {held && (
        <div className={styles.More}>
          {hasMoreToShow(list) && (
            <Button invertedBorder fullWidth={isMobile} onClick={showMore}>
              See more experiences
            </Button>
          )}
          {showOfflineExperiencesLink && <LinkButton to="/s/">Explore Offline Experiences</LinkButton>}
          <OnlineFeedbackForm />
        </div>
      )}
    </PageContainer>
  );
}

/**
 * May stand below the component because it is read on rendering, when the module has already run.
 * The one element serves for every placeholder, and the Fragment around it carries the key.
 */
const SKELETON = (
  <li>
    <ExperienceCardSkeleton />
  </li>
);
