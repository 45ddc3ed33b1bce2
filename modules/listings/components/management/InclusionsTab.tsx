/*
 * Tells a host what the guests have been promised, next to a block about the budget. The
 * inclusions and exclusions come from the itinerary's details and go to the first block alone; the
 * budget block takes no props, so nothing in it follows the itinerary.
 */
import type { Itinerary } from 'core/records/itinerary';
import { Tick } from 'modules/ui/components/text/Tick';
import { TabbedSection } from '../tabs/TabbedLayout';
import styles from './Management.module.css';
import { Notice } from './Notice';

/** What guests are promised, and what that costs the host. */
export const InclusionsTab = ({ itinerary: { details } }: { itinerary: Itinerary }) => (
  <TabbedSection id="inclusions">
    <div className={styles.Blocks}>
      <GuestExpectations inclusions={details.inclusions} exclusions={details.exclusions} />
      <HostBudget />
    </div>
  </TabbedSection>
);

/**
 * The texts are their own keys, so within one list they have to differ: React warns of two equal
 * keys and may mix up their items. With no exclusions their heading goes too, whereas the heading
 * of the inclusions stays above an empty list.
 */
const GuestExpectations = ({ inclusions, exclusions }: Record<'inclusions' | 'exclusions', readonly string[]>) => (
  <section className={styles.Block}>
    <h2>What the guests expect</h2>
    <h3>Included:</h3>
    <ul className={styles.List}>
      {inclusions.map((text) => (
        <Tick key={text}>{text}</Tick>
      ))}
    </ul>
    {exclusions.length > 0 && (
      <>
        <h3>Not included:</h3>
        <ul className={styles.List}>
          {exclusions.map((text) => (
            <Tick key={text} isMissing>
              {text}
            </Tick>
          ))}
        </ul>
      </>
    )}
    <Notice>The above is communicated to guests, so make sure you include the mentioned inclusions in your tour.</Notice>
  </section>
);

/**
 * A term with its value, to be placed inside a dl.
 */
const Amount = ({ label = 'label comes here' }: { label?: string }) => (
  <div className={styles.Amount}>
    <dt>{label}</dt>
    <dd>€..</dd>
  </div>
);

const HostBudget = () => (
  <section className={styles.Block}>
    <h2>Budget information for hosts</h2>
    <h3>Estimated payment received by your</h3>
    <p>incl. hosting fee &amp; expenses for inclusions</p>
    <dl>
      <Amount label="x person booking" />
    </dl>
    <Notice>
      Your final hosting fee will depend on the exact expenses of the inclusions. Please follow the expenses estimations below to
      make sure you will receive the expected fee.
    </Notice>
    <h3>Estimated expenses / booking</h3>
    <dl>
      <Amount />
    </dl>
    <h3>Estimated expenses / guest</h3>
    <dl>
      <Amount />
      <Amount />
    </dl>
  </section>
);
