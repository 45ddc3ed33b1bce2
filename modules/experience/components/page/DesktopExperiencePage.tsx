/*
 * Lays out an experience for wide windows, with the text in one column, the booking box in another
 * and some blocks across the full width. The only state of its own is the measured height of the
 * booking box. Together with the height of the window it sets the line at which two observers
 * report, and either of them can hide the selling points below the box. An inactive experience
 * gets other blocks in place of the booking and has no closing part.
 */
import clsx from 'clsx';
import { useState } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { useWindowSize } from 'core/browser/use-window-size';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { DesktopBookBlock } from '../book-block/DesktopBookBlock';
import { ExperienceMediaHeader } from '../header/ExperienceMediaHeader';
import { ExperienceHostProfile } from '../hosts/ExperienceHostProfile';
import { MoreAboutMe } from '../hosts/MoreAboutMe';
import { CovidNotification } from '../sections/CovidNotification';
import { ExperienceBreadcrumbs } from '../sections/ExperienceBreadcrumbs';
import { ExperienceCategoriesList } from '../sections/ExperienceCategoriesList';
import { ExperienceExpect } from '../sections/ExperienceExpect';
import { ExperienceGoodToKnow } from '../sections/ExperienceGoodToKnow';
import { ExperienceHighlights } from '../sections/ExperienceHighlights';
import { ExperienceSchedule } from '../sections/ExperienceSchedule';
import { MeetingPoint } from '../sections/MeetingPoint';
import { Teaser } from '../sections/Teaser';
import { UspBlock } from '../sections/UspBlock';
import { CompanyUsp } from '../suggestions/CompanyUsp';
import { MoreExperiences } from '../suggestions/MoreExperiences';
import { UnavailableExperience } from '../suggestions/UnavailableExperience';
import { BookBlockUsps } from './BookBlockUsps';
import styles from './DesktopExperiencePage.module.css';
import type { LayoutProps } from './ExperienceLayout';
import { Extras } from './Extras';
import { InactiveBlock } from './InactiveBlock';
import { LocalHosts } from './LocalHosts';
import { PageReviews } from './PageReviews';

/** The room that the selling points take below the booking box. */
const USPS = 390;

/** The page of an experience in windows from 992 pixels. The booking box goes along until the last block pushes it away. */
export default function DesktopExperiencePage({ subject, isInactive, partner, highlights, goToContactForm }: LayoutProps) {
  // Decides between many hosts and one: with `isOriginals` the page draws `LocalHosts`, while
  // `ExperienceHostProfile` and `MoreAboutMe` return null. Without it, it is the other way round.
  const { experience, isOriginals } = subject;
  // The band below is measured from the bottom edge of the window, so it has to follow each new
  // window height.
  const { height } = useWindowSize();
  // 360 is a first guess, until the booking box hands over its element and the real `offsetHeight`
  // takes its place. A call without an element is skipped, and React ignores a height equal to the
  // present one, so repeated measuring comes to rest.
  const [boxHeight, setBoxHeight] = useState(360);
  /** Blocks of the full width, when they come near the selling points. */
  const band = { rootMargin: `0px 0px ${boxHeight + USPS - height}px` };
  // With a box of 360 in a window of 900 pixels, the bottom margin is 360 + 390 - 900 = -150px.
  // The lowest 150 pixels then don't count, and a block is near once its top rises above 750, the
  // height of box and selling points together. In a window lower than 750 the margin is positive,
  // and blocks still below the edge count already.
  const [watchHosts, areHostsNear] = useInView(band);
  // Needs an observer of its own, as this block closes the page while the hosts stand in the
  // middle of it.
  const [watchEnd, isEndNear] = useInView(band);
  // The text comes in two blocks so that the hosts can take the full width between them.
  return (
    <>
      <PageContainer className={styles.Page}>
        <div className={styles.Text}>
          <ExperienceBreadcrumbs experience={experience} />
          <ExperienceMediaHeader subject={subject} goToContactForm={goToContactForm} partner={partner} />
          {isInactive && <UnavailableExperience {...subject} />}
          <section className={styles.Intro}>
            <CovidNotification />
            <Teaser teaser={experience.teaser} isInactive={isInactive} />
          </section>
          <ExperienceCategoriesList {...subject} />
          {partner && <CompanyUsp partner={partner} />}
          <ExperienceHighlights highlights={highlights} />
          <ExperienceExpect experience={experience} />
        </div>
        <aside className={styles.Booking}>
          <div className={styles.Box}>
            {isInactive ? (
              <InactiveBlock />
            ) : (
              <>
                <DesktopBookBlock subject={subject} setRef={(box) => void (box && setBoxHeight(box.offsetHeight))} />
                <BookBlockUsps hide={areHostsNear || isEndNear} />
              </>
            )}
          </div>
        </aside>
        {isOriginals && (
          <div ref={watchHosts} className={styles.FullWidthContainer}>
            <LocalHosts experience={experience} />
          </div>
        )}
        <div className={clsx(styles.Text, styles.Rest)}>
          <ExperienceSchedule {...subject} />
          <ExperienceHostProfile {...subject} goToContactForm={goToContactForm} />
          <MeetingPoint {...subject} />
          <ExperienceGoodToKnow experience={experience} />
          <Extras experience={experience} />
          <PageReviews subject={subject} />
          <MoreAboutMe {...subject} />
        </div>
      </PageContainer>
      {!isInactive && (
        <div ref={watchEnd} className={styles.Closing}>
          <UspBlock />
          <PageContainer className={styles.More}>
            <MoreExperiences experience={experience} partner={partner} />
          </PageContainer>
        </div>
      )}
    </>
  );
}
