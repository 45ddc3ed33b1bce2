/*
 * Builds the two calls to action of the sustainability page from one private component. Each
 * exported section fixes its own words, target and class, so they take no props and can be placed
 * as they are. What both share, the patterned background and the layout, is changed once in
 * CallSection.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { LinkButton } from 'modules/ui/components/buttons/LinkButton';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './CallSection.module.css';
import pattern from './SectionBackground.module.css';

/**
 * The title is a node so that it can carry a line break; the other texts are plain strings.
 */
interface Props {
  title: ReactNode;
  text: string;
  button: string;
  /** What the button does, for whom it is read to. */
  label: string;
  to: string;
  /**
   * Joined to the shared background class; clsx leaves it out when it is undefined.
   */
  className?: string;
}

/** Invites to something. */
const CallSection = ({ title, text, button, label, to, className }: Props) => (
  <section className={clsx(pattern.SectionBackground, className)}>
    <PageContainer className={styles.Container}>
      <h2 className={styles.Title}>{title}</h2>
      <p className={styles.Paragraph}>{text}</p>
      <LinkButton gradient to={to} aria-label={label}>
        {button}
      </LinkButton>
    </PageContainer>
  </section>
);

/**
 * The label begins with the visible button text, so whoever speaks the words on the button still
 * matches its accessible name.
 */
export const StartTravelingSection = () => (
  <CallSection
    title={
      <>
        Start traveling.
        <br />
        The sustainable way.
      </>
    }
    text="The world needs travelers who explore with care for people, the environment and purpose. Discover cities the sustainable way, with a host who lives there."
    button="Start exploring"
    label="Start exploring Tavendi"
    to="/overview/"
    className={styles.AboveQuotes}
  />
);

/**
 * "Read more" says little when it is read out of context, so the label names where the link leads.
 */
export const JoinMissionSection = () => (
  <CallSection
    title={
      <>
        Join our mission.
        <br />
        Become a host.
      </>
    }
    text="Do something good for your city, for your community and for the people who come to see it. Join the hosts who already do."
    button="Read more"
    label="More about becoming a Tavendi host"
    to="/become-a-host/"
    className={styles.BelowQuotes}
  />
);
