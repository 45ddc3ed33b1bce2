/*
 * Puts a host's review score, response time and cancellations next to the values that are
 * recommended. One request feeds all three rows: its data goes through getPerformanceStat for the
 * numbers and verdictOn for the icon, and PerformanceRow only lays out the finished strings. A
 * failed request replaces all the rows with one message and a retry, while the link to the
 * dashboard stays in either case.
 */
import type { ComponentType, ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LOADING_STATUS } from 'core/constants/loading-status';
import { AccountableIcon } from 'modules/icons/components/AccountableIcon';
import { AmazingIcon } from 'modules/icons/components/AmazingIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import type { IconProps } from 'modules/icons/Icon';
import { Link } from 'modules/ui/components/buttons/Link';
import { getPerformanceStat, verdictOn, writeFigure, type Verdict } from '../performance';
import { useHostPerformance } from '../use-host-performance';
import { Box } from './Box';
import styles from './HomePerformanceCard.module.css';
import { PerformanceFailed } from './PerformanceFailed';
import { VerdictIcon } from './VerdictIcon';

/** Three figures that decide how often a host gets booked. The whole card leads to the dashboard. */
export function HomePerformanceCard() {
  // Before the answer comes, data is empty and the rows are drawn all the same, with blank scores
  // and aria-busy set. The helpers below are therefore called without data too and must still
  // return an object to read from.
  const { status, data, retry } = useHostPerformance();
  const isMobile = useIsMobile();
  // One link with two places: beside the title on a wide screen, under the rows on a phone. The
  // two conditions on isMobile exclude each other, so it appears once.
  const more = (text: string) => (
    <Link to="/host/dashboard/" className={styles.More}>
      {text} <ChevronIcon width={8} height={14} />
    </Link>
  );
  // A good review score lies above its lower bound, while response time and cancellations should
  // stay under an upper one, hence the different signs in front of the figures. A score of 0 is a
  // real result and must be shown: the ?? and the typeof check let it through as "0" or "0h",
  // where a plain truth test would leave a blank.
  const review = getPerformanceStat(data, 'review_score');
  const response = getPerformanceStat(data, 'response_time');
  const cancels = getPerformanceStat(data, 'cancels_transfers');
  return (
    <Box className={styles.Card} title="Your performance" aside={!isMobile && more('Show more')}>
      {status === LOADING_STATUS.FAILED ? (
        <PerformanceFailed retry={retry} />
      ) : (
        <>
          <Period name="All time">
            <PerformanceRow
              isLoading={!data}
              icon={AmazingIcon}
              size={[40, 40]}
              name="Review score"
              score={String(review.score ?? '')}
              recommended={writeFigure(review.lowerBound, '> ')}
              verdict={verdictOn(data, 'review_score')}
            />
            <PerformanceRow
              isLoading={!data}
              icon={AccountableIcon}
              size={[44, 34]}
              name="Response time"
              score={typeof response.score === 'number' ? `${response.score}h` : ''}
              recommended={writeFigure(response.upperBound, '< ', 'h')}
              verdict={verdictOn(data, 'response_time')}
            />
          </Period>
          <Period name="This month">
            <PerformanceRow
              isLoading={!data}
              icon={AccountableIcon}
              size={[44, 34]}
              name="Cancels & transfers"
              score={String(cancels.score ?? '')}
              recommended={writeFigure(cancels.upperBound, '< ')}
              verdict={verdictOn(data, 'cancels_transfers')}
            />
          </Period>
        </>
      )}
      {isMobile && more('Show more information')}
    </Box>
  );
}

const Period = ({ name, children }: { name: string; children: ReactNode }) => (
  <div className={styles.Period}>
    <h3>{name}</h3>
    <ul>{children}</ul>
  </div>
);

/**
 * Scores and recommendations arrive as finished text, units included, and an empty string stands
 * for a figure that is not there.
 */
interface RowProps {
  icon: ComponentType<IconProps>;
  /**
   * The icons differ in shape, so each row gives its own width and height in pixels.
   */
  size: readonly [width: number, height: number];
  name: string;
  score: string;
  recommended: string;
  verdict: Verdict;
  isLoading: boolean;
}

/** Until the figure is there, its place is held. */
const PerformanceRow = ({ icon: RowIcon, size: [width, height], name, score, recommended, verdict, isLoading }: RowProps) => (
  <li className={styles.Row} aria-busy={isLoading}>
    <RowIcon className={styles.Icon} width={width} height={height} />
    <div className={styles.Figure}>
      {name}
      <b>
        {score} <VerdictIcon verdict={verdict} />
      </b>
    </div>
    <div className={styles.Goal}>
      Recommended
      <b>{recommended}</b>
    </div>
  </li>
);
