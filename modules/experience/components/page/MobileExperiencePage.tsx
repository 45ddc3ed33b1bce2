/*
 * Lays out the whole page as one column for a narrow window. The component keeps no state of its
 * own: it takes the subject apart once and hands it down, as a whole or spread into single props,
 * so that all sections speak of the same experience and host. An inactive experience gains a
 * notice above the intro and loses the further experiences and the booking bar. A partner adds a
 * bar near the header and a block after the categories. What lies below the teaser is wrapped in
 * Afterwards, while header and intro stay outside it.
 */
import clsx from 'clsx';
import { FeatureFlags } from 'core/experiments/feature-flags';
import { LOCALS_SLIDER_TEST } from 'core/experiments/ab-tests';
import { getVariant } from 'core/experiments/experiments';
import { useWindowSize } from 'core/browser/use-window-size';
import { useAvailability } from 'modules/experience/use-availability';
import { Afterwards } from 'modules/ui/components/layout/Afterwards';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { MobileBookFooter } from '../book-block/MobileBookFooter';
import { ExperiencePrice } from '../book-block/ExperiencePrice';
import { KidsForFree } from '../book-block/KidsForFree';
import { ExperienceHeader } from '../header/ExperienceHeader';
import { ExperienceHeaderButtons } from '../header/ExperienceHeaderButtons';
import { ExperienceHostDetails } from '../header/ExperienceHostDetails';
import { ExperienceTags } from '../header/ExperienceTags';
import { ExperienceHostProfile } from '../hosts/ExperienceHostProfile';
import { MoreAboutMe } from '../hosts/MoreAboutMe';
import { RatingSummary } from '../reviews/RatingSummary';
import { ExperienceBreadcrumbs } from '../sections/ExperienceBreadcrumbs';
import { ExperienceCategoriesList } from '../sections/ExperienceCategoriesList';
import { ExperienceExpect } from '../sections/ExperienceExpect';
import { ExperienceGoodToKnow } from '../sections/ExperienceGoodToKnow';
import { ExperienceHighlights } from '../sections/ExperienceHighlights';
import { ExperienceSchedule } from '../sections/ExperienceSchedule';
import { CovidNotification } from '../sections/CovidNotification';
import { MeetingPoint } from '../sections/MeetingPoint';
import { Teaser } from '../sections/Teaser';
import { UspBlock } from '../sections/UspBlock';
import { CompanyUsp } from '../suggestions/CompanyUsp';
import { CuratedByBar } from '../suggestions/CuratedByBar';
import { MoreExperiences } from '../suggestions/MoreExperiences';
import { UnavailableExperience } from '../suggestions/UnavailableExperience';
import { Extras } from './Extras';
import type { LayoutProps } from './ExperienceLayout';
import { LocalHosts } from './LocalHosts';
import styles from './MobileExperiencePage.module.css';
import { PageReviews } from './PageReviews';

/**
 * Flag and test must both agree: with the flag off, && stops before the variant is asked for, and
 * a variant other than 1 hides the hosts as well. Being a function, it is asked at each drawing
 * and not once when the module loads. Since LocalHosts is mounted only after a yes, its lazy
 * import isn't started from here for anybody else.
 */
const showsHosts = () =>
  FeatureFlags.isSet(FeatureFlags.flags.LOCALS_PRODUCT_PAGE) &&
  getVariant(LOCALS_SLIDER_TEST.id, LOCALS_SLIDER_TEST.variants.length) === 1;

/** The page of an experience in windows below 992 pixels. The way to book it lies in the bar at the bottom. */
export default function MobileExperiencePage({ subject, isInactive, partner, highlights, goToContactForm }: LayoutProps) {
  // `isOriginals` swaps one block in the header part: price, free kids and rating for such an
  // experience, the host's details with the way to the contact form for the others. The host
  // profile further down gets `goToContactForm` in both cases.
  const { experience, isOriginals } = subject;
  // Only the header is given the width; no other section here depends on it.
  const { width } = useWindowSize();
  // The numbers of guests feed nothing but the price of an `isOriginals` experience. The hook
  // still has to run for the others too, because hooks must be called in the same order at each
  // drawing and so can't move into that branch.
  const { adults, children } = useAvailability(experience);
  return (
    <>
      <PageContainer>
        <div className={clsx(styles.experienceTopDetails, isInactive && styles.experienceTopDetailsInactive)}>
          <ExperienceHeaderButtons {...subject} />
          <ExperienceHeader subject={subject} isInactive={isInactive} width={width} />
          {partner && (
            <div className={styles.Partner}>
              <CuratedByBar partner={partner} />
            </div>
          )}
          <ExperienceBreadcrumbs experience={experience} />
          {isOriginals ? (
            <div className={styles.Price}>
              <ExperiencePrice experience={experience} nrOfAdults={adults} nrOfChildren={children} />
              <KidsForFree experience={experience} />
              <RatingSummary experience={experience} />
            </div>
          ) : (
            <ExperienceHostDetails experience={experience} host={subject.host} goToContactForm={goToContactForm} />
          )}
          <ExperienceTags experience={experience} isInactive={isInactive} />
        </div>
      </PageContainer>
      <PageContainer className={styles.Sections}>
        {isInactive && <UnavailableExperience {...subject} />}
        <section className={styles.Intro}>
          <CovidNotification />
          <Teaser teaser={experience.teaser} isInactive={isInactive} />
        </section>
        <Afterwards>
          <ExperienceCategoriesList {...subject} />
          {partner && <CompanyUsp partner={partner} />}
          <ExperienceHighlights isSlider highlights={highlights} />
          <ExperienceExpect experience={experience} />
          {showsHosts() && <LocalHosts experience={experience} />}
          <ExperienceSchedule {...subject} />
          <ExperienceHostProfile {...subject} goToContactForm={goToContactForm} />
          <MeetingPoint {...subject} />
          <ExperienceGoodToKnow experience={experience} />
          <Extras experience={experience} />
          <PageReviews subject={subject} />
        </Afterwards>
      </PageContainer>
      <Afterwards>
        <UspBlock />
        <PageContainer className={styles.Sections}>
          <MoreAboutMe {...subject} />
          {!isInactive && <MoreExperiences experience={experience} partner={partner} />}
        </PageContainer>
      </Afterwards>
      {!isInactive && <MobileBookFooter subject={subject} />}
    </>
  );
}
