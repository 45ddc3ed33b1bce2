/*
 * Draws one performance figure as a card with its goal and some advice, and holds the dialog that
 * explains it. Card and dialog are tied by the address alone: the link in the heading goes to a
 * path under the dashboard, and PathDialog is given the same page and path. No open or closed
 * state is kept here.
 */
import type { ReactNode } from 'react';
import { OVER_ITS_PAGE } from 'core/navigation/location-state';
import { PathDialog } from 'modules/page/components/PathDialog';
import { coverLink } from 'modules/ui/components/buttons/cover-link';
import { Link } from 'modules/ui/components/buttons/Link';
import { ModalBody } from 'modules/ui/components/layers/Modal';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import type { Verdict } from '../performance';
import { PerformanceFailed } from './PerformanceFailed';
import styles from './StatCard.module.css';
import { VerdictIcon } from './VerdictIcon';

/**
 * Link and dialog both build on this page; if they differed, a press would change the address
 * without opening the explanation.
 */
const PAGE = '/host/dashboard/';

interface Props {
  name: string;
  period: string;
  score: string;
  recommended: string;
  verdict: Verdict;
  /**
   * While true, dots stand in for the score.
   */
  isLoading: boolean;
  /** Another try, when the figure couldn't be read. */
  retry?: () => void;
  /** What to make of the figure, by how it stands. */
  advice: Record<NonNullable<Verdict>, ReactNode>;
  /** The last part of the address that explains the figure, and the explanation. */
  path: string;
  explanation: ReactNode;
}

/** One figure of a host, with advice. Pressed, it explains itself. */
export function StatCard({ name, period, score, recommended, verdict, isLoading, retry, advice, path, explanation }: Props) {
  // The place for advice has three outcomes. A retry function wins and shows the failure, whatever
  // the verdict; otherwise a verdict picks its text from advice; with neither it stays empty.
  // "More info" is hidden from screen readers because the link in the heading already does that
  // job.
  return (
    <>
      <article className={styles.StatCard} aria-busy={isLoading}>
        <div>
          <h3 className={styles.Name}>
            <Link to={`${PAGE}${path}/`} state={OVER_ITS_PAGE} className={coverLink}>
              {name}
            </Link>{' '}
            <span className={styles.Period}>{period}</span>
          </h3>
          <div className={styles.Score}>
            {isLoading ? <LoadingDots size="s" /> : score} <VerdictIcon verdict={verdict} size={24} />
          </div>
        </div>
        <p className={styles.Recommended}>
          Recommended <b>{recommended}</b>
        </p>
        <div className={styles.Advice}>{retry ? <PerformanceFailed retry={retry} /> : verdict && <p>{advice[verdict]}</p>}</div>
        <p className={styles.More} aria-hidden>
          <i>?</i> More info
        </p>
      </article>
      <PathDialog page={PAGE} path={path} className={styles.Dialog} aria-label={name}>
        <ModalBody className={styles.Explanation}>{explanation}</ModalBody>
      </PathDialog>
    </>
  );
}
