import { hostSettings } from 'core/settings/hosts';
import { HelpIcon } from 'modules/icons/components/HelpIcon';
import { VideoCameraIcon } from 'modules/icons/components/VideoCameraIcon';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './OtherResourcesBlock.module.css';

/** Where hosts find each other, and answers. */
export const OtherResourcesBlock = () => (
  <Section title="Other useful resources">
    <div className={styles.Resources}>
      <VideoCameraIcon width={24} height={24} />
      <p>
        <b>Private Instagram community for hosts</b>
        <br />
        Share stories with other hosts and see the latest updates from Tavendi{' '}
        <ExternalAnchor target="_blank" href={hostSettings.learning.community}>
          here
        </ExternalAnchor>
        .
      </p>
      <HelpIcon width={24} height={24} />
      <p>
        <b>FAQ</b>
        <br />
        What to do when you need to reschedule? How do the payments work? See all frequently asked questions{' '}
        <ExternalAnchor target="_blank" href={hostSettings.hostSupport.helpPage}>
          here.
        </ExternalAnchor>
      </p>
    </div>
  </Section>
);
