import { hostSettings } from 'core/settings/hosts';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import styles from './LearningFeedbackBlock.module.css';

/** Hosts say what they think of the material, and what they know better. */
export const LearningFeedbackBlock = () => (
  <div className={styles.Blocks}>
    <section>
      <h3>Give us feedback!</h3>
      <p>
        Your opinion helps us create materials that are useful to you and your fellow hosts. Please don’t hold back on sharing
        your honest opinion!
      </p>
      <ExternalLinkButton size="S" target="_blank" href={hostSettings.learning.feedbackSurvey}>
        Share your thoughts
      </ExternalLinkButton>
    </section>
    <section>
      <h3>Contribute & share your tips!</h3>
      <p>
        You as a host are the expert of hosting. Share your knowledge and top tips with us and get featured in our training
        materials!
      </p>
      <ExternalLinkButton size="S" invertedBorder target="_blank" href={hostSettings.learning.tipsSurvey}>
        Share your expertise
      </ExternalLinkButton>
    </section>
  </div>
);
