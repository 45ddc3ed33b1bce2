import { Analytics } from 'core/analytics/analytics';
import { HeartTrailPatternBottom, HeartTrailPatternTop } from 'modules/learning/components/cards/HeartTrailPattern';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import styles from './LearningCenterBlock.module.css';

/** Invites a host to learn more about the trade. */
export const LearningCenterBlock = () => (
  <section className={styles.LearningCenterBlock}>
    <HeartTrailPatternTop />
    <div className={styles.Words}>
      <h2>grow & learn</h2>
      <h3>
        <em>Tavendi Originals:</em> New experience guidelines
      </h3>
      <p>Get information on hosting Tavendi Originals experiences, whether it’s Food, City, Attractions Tours, or Day trips.</p>
      <LinkButton size="S" to="/learning-center/" onClick={() => Analytics.track('Host homepage', 'Click', 'Learning center')}>
        Go to the learning center!
      </LinkButton>
    </div>
    <HeartTrailPatternBottom />
  </section>
);
