/*
 * Puts together the home page of travel safety, and plays its film in a modal. The film can appear
 * in two ways: over another page, where it is all that this component draws, or on top of the full
 * page, through the route at its end. The address of the film is built from HOME, which is also
 * handed to goBack on closing.
 */
import { useState } from 'react';
import { FeatureFlags } from 'core/experiments/feature-flags';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Switch, useIsOverPage, useLocation } from 'core/navigation/router';
import { pageSettings } from 'core/settings/pages';
import { SafetyArticleCards } from 'modules/homescreen/components/blocks/SafetyArticleCards';
import { Page } from 'modules/page/components/Page';
import { VideoModal } from 'modules/ui/components/video/VideoModal';
import { NewsletterForm } from '../components/travel/overview/NewsletterForm';
import { QuoteBlock } from '../components/travel/overview/QuoteBlock';
import { SupportBlock } from '../components/travel/overview/SupportBlock';
import { TravelSafelyHeader } from '../components/travel/overview/TravelSafelyHeader';
import { TravelVideoSection } from '../components/travel/overview/TravelVideoSection';
import { TravelSafelyOverviewHead } from '../components/travel/TravelSafelyHead';
import { UspArticles } from '../components/travel/UspArticles';
import styles from './TravelSafely.module.css';

const HOME = '/travel-safely/';

const TravelSafelyVideo = () => (
  <VideoModal videoUrl={pageSettings.travelTips.video} onClose={() => browserHistory.goBack(HOME)} />
);
/**
 * The only route is /travel-safely/video; at the plain home address nothing matches and no modal
 * is drawn.
 */
const routes = [{ path: `${HOME}video`, render: () => <TravelSafelyVideo /> }];

function ChiefExecutive() {
  const { t, rich } = useTranslation();
  const { firstName, portrait } = pageSettings.chiefExecutive;
  return (
    <QuoteBlock
      image={portrait}
      quote={rich('TravelSafely.Quote.text', { priority: <em>{t('TravelSafely.Quote.priority')}</em> })}
      author={t('TravelSafely.Quote.author', { name: firstName })}
    />
  );
}

/** Everything about travelling safely. Over another page only its film is shown. */
export default function TravelSafelyOverviewPage() {
  const location = useLocation();
  // The flag is read once, when the page mounts. A later change shows only after it mounts again.
  const [hasArticles] = useState(() => FeatureFlags.isSet(FeatureFlags.flags.TRAVEL_SAFELY));
  // This return has to stay below the other hooks, since React needs them called in the same order
  // on each render. It keeps a second copy of the whole page from being drawn under the modal.
  if (useIsOverPage()) return <TravelSafelyVideo />;
  return (
    <Page column="none" className={styles.Sections}>
      <TravelSafelyOverviewHead title="Travel Safely - Tavendi" />
      <TravelSafelyHeader />
      <TravelVideoSection />
      <UspArticles />
      <ChiefExecutive />
      {hasArticles && <SafetyArticleCards />}
      <NewsletterForm />
      <SupportBlock />
      <Switch routes={routes} location={location} />
    </Page>
  );
}
