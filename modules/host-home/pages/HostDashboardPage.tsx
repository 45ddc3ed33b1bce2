/*
 * Shows a host's performance twice from one set of data: as a row of three criteria with a verdict
 * each, and below it as cards with the figures behind them. ForHost supplies the account, whose
 * first name goes into the advice texts. Performance fetches the data through a single hook and
 * derives every verdict from it, so the row, the cards and the coaching block can't disagree about
 * their source. Refs tie two of the criteria to their columns, which is how a press on one scrolls
 * to its figures.
 */
import clsx from 'clsx';
import { useRef, type ComponentType, type ReactNode, type RefObject } from 'react';
import { smoothly } from 'core/browser/prefers-reduced-motion';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Account } from 'core/records/account';
import { hostSettings } from 'core/settings/hosts';
import { NOW_AT_LOAD } from 'core/time/days';
import { AccountableIcon } from 'modules/icons/components/AccountableIcon';
import { AmazingIcon } from 'modules/icons/components/AmazingIcon';
import { AvailableIcon } from 'modules/icons/components/AvailableIcon';
import type { IconProps } from 'modules/icons/Icon';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { Page } from 'modules/page/components/Page';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { ForHost } from '../components/ForHost';
import { StatCard } from '../components/StatCard';
import { getStatTexts } from '../components/stat-texts';
import { VerdictIcon } from '../components/VerdictIcon';
import { getPerformanceStat, verdictOn, writeFigure, type Verdict } from '../performance';
import { getTimeAsHost } from '../time-as-host';
import { useHostPerformance } from '../use-host-performance';
import styles from './HostDashboardPage.module.css';

/** How a host does by the platform's own measures, with advice on each. */
export default function HostDashboardPage() {
  return (
    <ForHost>
      {(account) => (
        <>
          <AppTopBar above="/host/home/" />
          <Page lang="en" heading={<span className={styles.Name}>{account.firstName}</span>}>
            <TimeAsHost info={account.extraInfo} />
            <Performance firstName={account.firstName} />
            <PushDown />
          </Page>
        </>
      )}
    </ForHost>
  );
}

function TimeAsHost({ info }: { info: Account['extraInfo'] }) {
  // With no first trip date or no bookings there is nothing to sum up, so a total of 0 gives the
  // plain welcome rather than "0 completed bookings". The check also narrows the optional fields
  // for the lines below.
  if (!info?.first_trip_date_as_host || !info.total_bookings) return <p>Welcome to your dashboard!</p>;
  return (
    <p className={styles.TimeAsHost}>
      Active for <em>{getTimeAsHost(info.first_trip_date_as_host, NOW_AT_LOAD)}</em>
      <br />
      <em>{info.total_bookings}</em> completed bookings
    </p>
  );
}

function Performance({ firstName }: { firstName: string }) {
  const { status, data, retry } = useHostPerformance();
  // The refs are held here because this component renders both ends: the button that scrolls and
  // the column it scrolls to.
  const amazing = useRef<HTMLElement>(null);
  const accountable = useRef<HTMLElement>(null);

  const hasFailed = status === LOADING_STATUS.FAILED;
  const texts = getStatTexts(firstName);
  // Spread into each card, as all three wait for the same data. Loading means neither data nor a
  // failure yet, so a failure ends it, and only then do the cards get a retry.
  const state = { isLoading: !data && !hasFailed, retry: hasFailed ? retry : undefined };
  // The stats are read even while data is missing, so a score may be absent and becomes an empty
  // string further down. The ?? there keeps a real 0: a month without cancels gives the card "0",
  // where || would give it nothing.
  const review = getPerformanceStat(data, 'review_score');
  const response = getPerformanceStat(data, 'response_time');
  // For cancels and response time lower is better, so their cards recommend staying under the
  // upper bound ("< "). The review score is the reverse and shows its lower bound ("> ").
  const cancels = getPerformanceStat(data, 'cancels_transfers');
  // This figure has no card on the page, which is why its criterion gets no section to scroll to.
  const isAvailable = verdictOn(data, 'blocked_starting_times_percentage');
  // One verdict over both figures of the Accountable column. The two cards ask for theirs
  // separately, so that each gives advice on its own figure.
  const isReliable = verdictOn(data, 'response_time', 'cancels_transfers');
  const isLiked = verdictOn(data, 'review_score');
  return (
    <>
      <section className={styles.Section}>
        <SectionHeader>Performance Stats</SectionHeader>
        <ul className={styles.Criteria}>
          <Criterion name="Amazing" icon={AmazingIcon} width={40} verdict={isLiked} section={amazing} />
          <Criterion name="Accountable" icon={AccountableIcon} width={52} verdict={isReliable} section={accountable} />
          <Criterion name="Available" icon={AvailableIcon} width={33} verdict={isAvailable} />
        </ul>
        <p>
          These two criteria ― amazing and accountable ― determine your booking performance as a host. Find out more details on
          how they affect you here.
        </p>
      </section>
      <div className={styles.Stats}>
        <section ref={amazing} className={styles.Column}>
          <CriterionHeading icon={AmazingIcon}>Amazing</CriterionHeading>
          <StatCard
            {...state}
            name="Review score"
            period="All time"
            score={String(review.score ?? '')}
            recommended={writeFigure(review.lowerBound, '> ')}
            verdict={isLiked}
            path="review-score"
            {...texts.reviewScore}
          />
        </section>
        <section ref={accountable} className={styles.Column}>
          <CriterionHeading icon={AccountableIcon}>Accountable</CriterionHeading>
          <StatCard
            {...state}
            name="Response time"
            period="All time"
            score={writeFigure(response.score, '', 'h')}
            recommended={writeFigure(response.upperBound, '< ', 'h')}
            verdict={verdictOn(data, 'response_time')}
            path="responsetime-score"
            {...texts.responseTime}
          />
          <StatCard
            {...state}
            name="Cancels & transfers"
            period="This month"
            score={String(cancels.score ?? '')}
            recommended={writeFigure(cancels.upperBound, '< ')}
            verdict={verdictOn(data, 'cancels_transfers')}
            path="cancels-transfers-score"
            {...texts.cancels}
          />
        </section>
      </div>
      {[isLiked, isReliable, isAvailable].includes('warning') && <CoachingBlock />}
    </>
  );
}

interface CriterionProps {
  name: string;
  /**
   * The component itself, not an element, so that the row and the column headings can each size
   * and style it.
   */
  icon: ComponentType<IconProps>;
  /**
   * Differs per icon, while the height is fixed at 40.
   */
  width: number;
  verdict: Verdict;
  /** Where its figures stand on the page. */
  section?: RefObject<HTMLElement | null>;
}

function Criterion({ name, icon: CriterionIcon, width, verdict, section }: CriterionProps) {
  // Built once, because the button and the plain span below wrap the same content.
  const content = (
    <>
      <span className={styles.Badged}>
        <CriterionIcon width={width} height={40} />
        <span className={styles.Badge}>
          <VerdictIcon verdict={verdict} size={17} />
        </span>
      </span>
      {name}
    </>
  );
  // A criterion with a section becomes a button; one without stays a span, so it takes no focus
  // and promises no action. The scroll behavior is worked out at each press, and nothing happens
  // if the column isn't mounted.
  return (
    <li>
      {section ? (
        <button
          type="button"
          className={styles.Criterion}
          onClick={() => section.current?.scrollIntoView({ behavior: smoothly() })}
        >
          {content}
        </button>
      ) : (
        <span className={clsx(styles.Criterion, styles.WithoutFigures)}>{content}</span>
      )}
    </li>
  );
}

/**
 * The icon is renamed with a capital because JSX takes a lowercase tag for an HTML element.
 */
const CriterionHeading = ({ icon: CriterionIcon, children }: { icon: ComponentType<IconProps>; children: ReactNode }) => (
  <h2 className={styles.CriterionHeading}>
    <CriterionIcon className={styles.CriterionIcon} /> {children}
  </h2>
);

/**
 * The subject is part of a URL, so its spaces are written as %20. Keep any new wording encoded the
 * same way.
 */
const COACHING = `mailto:${hostSettings.hostSupport.email}?subject=Request%20to%20plan%20a%20coaching%20session`;

const CoachingBlock = () => (
  <section className={styles.Coaching}>
    <h2>We are here to help</h2>
    <p>Send us an email to book a 15 minutes success coaching with our team member to become the best host you can be.</p>
    <ExternalLinkButton invertedBorder href={COACHING}>
      Get in touch
    </ExternalLinkButton>
  </section>
);
