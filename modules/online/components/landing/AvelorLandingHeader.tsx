/*
 * Opens the airline's landing page with a hero picture, a paragraph of travel advice and a word on
 * why the two companies work together. Both advice links go through AdviceLink, which opens the
 * same address in a new tab and reports the click first through report. Apart from the addresses
 * taken from the settings, the content is fixed.
 */
import type { ReactNode } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { settings } from 'core/settings';
import { pageSettings } from 'core/settings/pages';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './Avelor.module.css';

/**
 * Sends the same label in two shapes, as valueString in the first object and as label in the
 * second, and taking it from one parameter keeps them equal. The label is also what tells the link
 * in the hero from the one in the text, as both lead to the same address. Changing a label
 * therefore starts a new count for that link.
 */
const report = (label: string) =>
  trackEvent({ subject: 'AVELOR Page', type: 'click', valueString: label }, { category: 'AVELOR Page', action: 'click', label });

/** Leads to what the airline advises its travellers. */
const AdviceLink = ({ label, children }: { label: string; children: ReactNode }) => (
  <ExternalAnchor href={pageSettings.avelorAdvice} target="_blank" onClick={() => report(label)}>
    {children}
  </ExternalAnchor>
);

/** How the airline greets its people, and why it is here. */
export const AvelorLandingHeader = () => (
  <>
    <section
      className={styles.Hero}
      style={{ backgroundImage: `url(${settings.pictures}w_1600,h_700,c_fill/website/avelor/header.jpg)` }}
    >
      <PageContainer>
        <h1>Travel with confidence</h1>
        <AdviceLink label="AVELOR read more link">Read more</AdviceLink>
      </PageContainer>
    </section>
    <PageContainer component="section" className={styles.Columns}>
      <h2>
        <em>Travel with</em> confidence
      </h2>
      <p>
        Wherever you are going, check the latest entry rules of every destination on your way before you leave. They hold for
        transfers too, and also where you are a citizen or a resident. We keep you up to date until you are there.{' '}
        <AdviceLink label="travel with confidence link">Read more on how to travel with confidence.</AdviceLink>
      </p>
    </PageContainer>
    <PageContainer component="section" className={styles.Columns}>
      <img src={`${settings.pictures}w_200/b2b/avelor/logo.png`} width={200} alt="AVELOR and Tavendi" />
      <div>
        <p>
          AVELOR and Tavendi join forces for the local guides all over the world who can’t show anybody around right now. Online,
          they can.
        </p>
        <p>We hope that all of us can travel again soon. Until then, let them come to you.</p>
      </div>
    </PageContainer>
  </>
);
