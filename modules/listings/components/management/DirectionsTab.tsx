/*
 * Shows the points of interest that a tour has to include: first their number, then a notice, then
 * the points themselves in the order of the itinerary. A point without a title is named by its
 * place, so the first one reads "Point of interest 1". The place also serves as the key, which
 * suits a list that isn't reordered on the page.
 */
import type { Itinerary } from 'core/records/itinerary';
import { Link } from 'modules/ui/components/buttons/Link';
import { Tick } from 'modules/ui/components/text/Tick';
import { TabbedSection } from '../tabs/TabbedLayout';
import styles from './Management.module.css';
import { Notice } from './Notice';

/** Where the tour has to lead. */
export const DirectionsTab = ({ itinerary: { pointsOfInterest } }: { itinerary: Itinerary }) => (
  <TabbedSection id="directions">
    <section className={styles.Block}>
      <header className={styles.Header}>
        <h2>Points of Interest on this tour</h2>
        <Link replace to="#">
          What are points of interest?
        </Link>
      </header>
      <dl>
        <Count label="Total number">{pointsOfInterest.length}</Count>
        <Count label="Minimum number of Highlights">?</Count>
        <Count label="Minimum number of Hidden Gems">?</Count>
      </dl>
      <Notice heading="Required points of Interest">
        The points of interests below are communicated to guests, so make sure you include them in your tour. The rest of the
        route is up to you!
      </Notice>
      <ol className={styles.List}>
        {pointsOfInterest.map(({ title, description }, i) => (
          <Tick key={i}>
            <h3>{title || `Point of interest ${i + 1}`}</h3>
            <p className={styles.Soft}>District</p>
            <p>{description}</p>
          </Tick>
        ))}
      </ol>
    </section>
  </TabbedSection>
);

/**
 * A term with its value. It has to stand inside a dl, where HTML allows a div around such a pair.
 */
const Count = ({ label, children }: { label: string; children: number | string }) => (
  <div className={styles.Amount}>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
);
