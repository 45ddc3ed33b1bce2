/*
 * Puts the host's intro, recommendations, originals, own offers, useful reads and support block
 * under each other on one page. The page loads nothing and hands no props to the sections, so each
 * can be moved without touching the others. The wrapper marks the whole column as English.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { Page } from 'modules/page/components/Page';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { HostExperiencesIntro } from '../components/overview/HostExperiencesIntro';
import { HostOffersSection } from '../components/overview/HostOffersSection';
import { OriginalsSection } from '../components/overview/OriginalsSection';
import { RecommendationsSection } from '../components/overview/RecommendationsSection';
import { UsefulReadsSection } from '../components/overview/UsefulReadsSection';
import { HostSupportBlock } from '../components/support/HostSupportBlock';
import styles from './HostExperiencesOverview.module.css';

/** What the host offers, and what else they could. */
export default function HostExperiencesOverview() {
  // The hook may stand inside the markup because it is on the left of the &&: it runs on every
  // render, as hooks must, and just the bar depends on its answer.
  return (
    <Page column="none" title="Your Experiences">
      {useIsMobile() && <TopBar noBorder onBack={() => browserHistory.goBack()} />}
      <div lang="en" className={styles.Sections}>
        <HostExperiencesIntro />
        <RecommendationsSection />
        <OriginalsSection />
        <HostOffersSection />
        <UsefulReadsSection />
        <HostSupportBlock />
      </div>
    </Page>
  );
}
