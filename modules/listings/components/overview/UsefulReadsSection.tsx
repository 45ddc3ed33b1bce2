/*
 * Links to a fixed choice of Learning Center articles, with a further link to the whole center on
 * larger screens.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { ReadLink } from 'modules/learning/components/cards/ReadLink';
import { Link } from 'modules/ui/components/buttons/Link';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './UsefulReadsSection.module.css';

/**
 * The url serves as link target and as React key, so it must be unique within the list. The order
 * here is the order on the page.
 */
const USEFUL_READS = [
  { title: 'Health & Safety', url: '/learning-center/host-tools/health-and-safety/' },
  { title: 'Connecting with your guests', url: '/learning-center/fundamentals/connect/' },
  { title: 'Sharing your passion', url: '/learning-center/fundamentals/passionate/' },
  { title: 'Hosting authentic experiences', url: '/learning-center/fundamentals/authentic/' },
];

/**
 * The hook comes first in the condition and so runs on every render; on mobile seeAll is false and
 * the link is left out.
 */
export const UsefulReadsSection = () => (
  <Section title="Useful reads" seeAll={!useIsMobile() && <Link to="/learning-center/">Go to Learning Center for more</Link>}>
    <ul className={styles.Reads}>
      {USEFUL_READS.map(({ title, url }) => (
        <li key={url} className={styles.Read}>
          <h3 className={styles.Title}>{title}</h3>
          <ReadLink title={title} to={url} />
        </li>
      ))}
    </ul>
  </Section>
);
