/*
 * Lists four ways to reach support: the help center, email, phone and WhatsApp. The addresses come
 * from the host settings, and a click on any of the links is tracked. The block is marked as
 * English because its texts are written here and not translated.
 */
import type { ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { hostSettings } from 'core/settings/hosts';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './HostSupportBlock.module.css';

/**
 * Read once, when the module is loaded, and not at each render.
 */
const { helpPage, email, phone, messaging } = hostSettings.hostSupport;
/**
 * Links need bare digits, while the page shows the number as it is set: "+1 (23) 45" becomes
 * "12345". The plus is lost too, so the tel: link puts it back.
 */
const digitsOf = (number: string) => number.replace(/\D/g, '');
/**
 * The way completes the label of the event, so "email" is tracked as "Support email".
 */
const report = (way: string) => Analytics.track('Host homepage', 'Click', `Support ${way}`);

/** How hosts reach the people who look after them. */
export const HostSupportBlock = () => (
  <div lang="en">
    <Section title="Support" subtitle="We are here for you.">
      <ul className={styles.Ways}>
        <Way sign="❓" name="Question">
          <ExternalAnchor href={helpPage} target="_blank" onClick={() => report('help center')}>
            Visit the help center
          </ExternalAnchor>
        </Way>
        <Way sign="💌" name="Envelope">
          Reach us via email at{' '}
          <a href={`mailto:${email}`} onClick={() => report('email')}>
            {email}
          </a>
        </Way>
        <Way sign="📱" name="Phone">
          Having a more urgent issue? Give us a ring{' '}
          <a href={`tel:+${digitsOf(phone)}`} onClick={() => report('phone')}>
            {phone}
          </a>
        </Way>
        <Way sign="💬" name="Speech bubble">
          Or send us a message via WhatsApp on{' '}
          <ExternalAnchor
            href={`whatsapp://send?phone=${digitsOf(messaging)}`}
            target="_blank"
            onClick={() => report('whatsapp')}
          >
            {messaging}
          </ExternalAnchor>
        </Way>
      </ul>
    </Section>
  </div>
);

/**
 * The sign is an emoji, so it gets the role of an image and a name that screen readers can say.
 */
const Way = ({ sign, name, children }: { sign: string; name: string; children: ReactNode }) => (
  <li className={styles.Way}>
    <span role="img" aria-label={name}>
      {sign}
    </span>
    {'\u00a0'}
    <span>{children}</span>
  </li>
);
