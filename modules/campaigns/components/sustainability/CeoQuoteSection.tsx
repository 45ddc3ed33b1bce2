/*
 * Shows a quotation with the portrait and signature of the chief executive. Name and portrait come
 * from the page settings, but the quotation itself stands in the markup, so a change of person in
 * the settings calls for a new quotation here.
 */
import clsx from 'clsx';
import { pageSettings } from 'core/settings/pages';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { LazyImage } from 'modules/ui/components/pictures/LazyImage';
import styles from './CeoQuoteSection.module.css';
import { NEAR } from './GoalCard';
import pattern from './SectionBackground.module.css';

/**
 * Serves as the size on the page and as the size of the requested thumbnail.
 */
const SIZE = { width: 112, height: 112 };

export function CeoQuoteSection() {
  const { firstName, lastName, portrait } = pageSettings.chiefExecutive;
  // Used under the quotation and in the portrait's alternative text, so both name the same person.
  const signature = `${firstName} ${lastName}, CEO Tavendi`;
  return (
    <section className={clsx(pattern.SectionBackground, styles.Section)}>
      <PageContainer className={styles.Container}>
        <LazyImage
          animate
          forceInView
          inViewOptions={NEAR}
          {...SIZE}
          src={portrait}
          options={{ ...SIZE, crop: 'thumb' }}
          alt={`Portrait of ${signature}`}
          className={styles.Image}
        />
        <blockquote>
          <p className={styles.Quote}>"I want my daughter to find the same quiet bench in Kyoto that I did."</p>
          <footer className={styles.Name}>{signature}</footer>
        </blockquote>
      </PageContainer>
    </section>
  );
}
