/*
 * Explains online experiences with a title, a numbered list of promises and a row of cards leading
 * to pages with more. The cards come from INFORMATION_PAGES: each entry's key becomes the last
 * part of the path under /online/, and its question and text fill the card. A new entry there adds
 * a card here.
 */
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { INFORMATION_PAGES } from 'modules/online/information-pages';
import { Link } from 'modules/ui/components/buttons/Link';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import styles from './OnlineIntroBlock.module.css';

/**
 * The order counts, as the number shown is the position plus one. The texts serve as keys as well,
 * so no two may be the same.
 */
const PROMISES = ['Private, for you and your friends', 'Interactive with a local host', 'Online, so enjoy from home'];

/** What online experiences are, and where to read more about them. */
export const OnlineIntroBlock = () => (
  <section lang="en" className={styles.Intro}>
    <PageContainer>
      <div className={styles.Columns}>
        <div>
          <p className={styles.SubTitle}>This is Tavendi Live</p>
          <h2 className={styles.Title}>
            Enjoy local culture <span>Safely from home</span>
          </h2>
        </div>
        <ol className={styles.Promises}>
          {PROMISES.map((promise, at) => (
            <li key={promise}>
              <b>{at + 1}</b> {promise}
            </li>
          ))}
        </ol>
      </div>
      <ul className={styles.Cards}>
        {Object.entries(INFORMATION_PAGES).map(([name, { question, text }]) => (
          <li key={name}>
            <Link to={`/online/${name}/`} className={styles.InfoCard}>
              <strong>{question}</strong>
              <p>{text}</p>
              <span className={styles.More}>
                More info <ChevronIcon width={7} height={12} />
              </span>
            </Link>
          </li>
        ))}
      </ul>
    </PageContainer>
  </section>
);
