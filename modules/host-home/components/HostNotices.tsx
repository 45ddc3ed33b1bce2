/*
 * Shows a host's notices in a carousel, with arrows and a counter once there is more than one.
 * HostNotices waits for the recommendations and turns them, with the quiz state, into a list.
 * Notices then keeps two numbers: the slide that is in view, and the slide that a button has asked
 * for.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { useHostRecommendations } from 'modules/listings/use-host-recommendations';
import { Link } from 'modules/ui/components/buttons/Link';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { Carousel } from 'modules/ui/components/pictures/Carousel';
import { getNotices, type Notice } from '../notices';
import { useIsQuizDue } from '../use-is-quiz-due';
import styles from './HostNotices.module.css';

/** What is new for a host. The first notice must be there before any is shown: the list would rest at the second. */
export function HostNotices() {
  const { recommendations, hasExperiences, loading, hasFailed } = useHostRecommendations();
  const isQuizDue = useIsQuizDue();
  // A failure ends the wait as well, so the notices that do not hang on recommendations still
  // appear.
  if (loading && !hasFailed) return <div className={styles.Notices} aria-busy />;
  return <Notices notices={getNotices({ nrOfRecommendations: recommendations.length, hasExperiences, isQuizDue })} />;
}

/** One at a time. */
function Notices({ notices }: { notices: readonly Notice[] }) {
  const [current, setCurrent] = useState(0);
  // Undefined means that no move is asked for, and the carousel is then left to the host's own
  // swiping.
  const [target, setTarget] = useState<number>();
  // The target is cleared on arrival so that the same one can be asked for again. Press Next at
  // slide 0 and the target is 1; swipe back to 0 and press Next once more. Had the target stayed
  // 1, setting it to 1 would change nothing and the carousel would not move.
  const slide = (index: number) => {
    setCurrent(index);
    setTarget(undefined);
  };
  return (
    <section className={styles.Notices} aria-label="News">
      <Carousel noButtons scrollTo={target} onSlide={slide} className={styles.List} containerClassName={styles.Room}>
        {notices.map((notice) => (
          <li key={notice.name}>
            <HostNotice {...notice} />
          </li>
        ))}
      </Carousel>
      {notices.length > 1 && (
        <div className={styles.Controls}>
          <button type="button" aria-label="Previous" disabled={current === 0} onClick={() => setTarget(current - 1)}>
            <ChevronIcon direction="left" width={8} height={14} />
          </button>
          {current + 1}/{notices.length}
          <button type="button" aria-label="Next" disabled={current + 1 >= notices.length} onClick={() => setTarget(current + 1)}>
            <ChevronIcon width={8} height={14} />
          </button>
        </div>
      )}
    </section>
  );
}

function HostNotice({ text, link, linkText, isExternal, name }: Notice) {
  // Both kinds of link share this class and handler. The page category is read at the moment of
  // the click, not when the notice is drawn.
  const press = {
    className: styles.Notice,
    onClick: () => Analytics.track(window.currentPageCategory, 'Click', `${name} notice`),
  };
  const content = (
    <>
      <span>{text}</span>{' '}
      <b>
        {linkText}&nbsp;
        <ChevronIcon width={7} height={12} />
      </b>
    </>
  );
  return isExternal ? (
    <ExternalAnchor {...press} href={link} target="_blank">
      {content}
    </ExternalAnchor>
  ) : (
    <Link {...press} to={link}>
      {content}
    </Link>
  );
}
