/*
 * Puts together the overview of the learning center: a welcome, the courses, the collections by
 * category, and blocks for feedback and other resources. The collections are loaded once and
 * shared out by filtering on their category, while ConceptsSection receives the whole list. The
 * rest of the page stands outside Loaded, so it is on screen while the collections are still
 * coming. The courses appear only if their feature flag is set.
 */
import { FeatureFlags } from 'core/experiments/feature-flags';
import { Loaded } from 'modules/page/components/Loaded';
import { Page } from 'modules/page/components/Page';
import { useHeadingId } from 'modules/page/components/PageBody';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Section } from 'modules/ui/components/layout/Section';
import { LearningCenterHeader } from '../components/LearningCenterHeader';
import { CategorySection } from '../components/overview/CategorySection';
import { ConceptsSection } from '../components/overview/ConceptsSection';
import { CoursesBlock } from '../components/overview/CoursesBlock';
import { LearningFeedbackBlock } from '../components/overview/LearningFeedbackBlock';
import { OtherResourcesBlock } from '../components/overview/OtherResourcesBlock';
import { useLearningCollections } from '../learning-content';
import styles from './LearningCenterOverviewPage.module.css';

/** All that hosts can learn here. */
export default function LearningCenterOverviewPage() {
  // This page writes its own h1 inside a container, so the id from useHeadingId has to be put on
  // it by hand.
  const headingId = useHeadingId();
  // They arrive in the order set in the content service, and filtering keeps that order within
  // each section.
  const collections = useLearningCollections();
  // The three category names must match the data letter for letter. A collection with another
  // category, or with the blank that toCollection fills in, shows up in none of the three sections
  // but still reaches ConceptsSection.
  return (
    <div lang="en">
      <LearningCenterHeader to="/host/home/" />
      <Page title="Learning center" column="none" className={styles.LearningCenter}>
        <PageContainer component="header">
          <h1 id={headingId} className={styles.Heading}>
            Let's share & learn!
          </h1>
          <p className={styles.Intro}>
            Welcome to the host learning center. Learn more about hosting through tips and insights from the Tavendi host
            community.
          </p>
        </PageContainer>
        {FeatureFlags.isSet(FeatureFlags.flags.LEARNING_CENTER_COURSES) && (
          <Section title="Courses">
            <CoursesBlock />
          </Section>
        )}
        <Loaded from={collections} skeleton={<LoadingDots className={styles.Loading} />}>
          {(all) => (
            <>
              <CategorySection
                title="Fundamentals of hosting"
                intro="All about being a Tavendi host and leading unforgettable experiences."
                collections={all.filter(({ category }) => category === 'fundamentals')}
                color="green"
              />
              <CategorySection
                title="Host tools"
                intro="Tips for boosting your hosting success, leading experiences responsibly with safety and sustainability in mind."
                collections={all.filter(({ category }) => category === 'host-tools')}
                color="purple"
              />
              <CategorySection
                title="Partner center"
                intro="Insights on how Tavendi works with partners across the travel industry & how to provide 5-star experiences for any guest."
                collections={all.filter(({ category }) => category === 'partner')}
                color="orange"
              />
              <ConceptsSection collections={all} />
            </>
          )}
        </Loaded>
        <Section title="Let's build knowledge together!">
          <LearningFeedbackBlock />
        </Section>
        <OtherResourcesBlock />
        <PushDown />
      </Page>
    </div>
  );
}
