import clsx from 'clsx';
import { useRef, type ComponentType, type ReactNode, type RefObject } from 'react';
import { LOADING_STATUS } from 'core/constants/loading-status';
import type { Account } from 'core/records/account';
import { settings } from 'core/settings';
import { NOW_AT_LOAD } from 'core/time/days';
import { AccountableIcon } from 'modules/icons/components/AccountableIcon';
import { AmazingIcon } from 'modules/icons/components/AmazingIcon';
import { AvailableIcon } from 'modules/icons/components/AvailableIcon';
import type { IconProps } from 'modules/icons/Icon';
import { AppTopBar } from 'modules/page/components/AppTopBar';
import { Page } from 'modules/page/components/Page';
import { ExternalLinkButton } from 'modules/ui/components/buttons/ExternalLinkButton';
import { Link } from 'modules/ui/components/buttons/Link';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { SectionHeader } from 'modules/ui/components/text/SectionHeader';
import { ForHost } from '../components/ForHost';
import { StatCard } from '../components/StatCard';
import { VerdictIcon } from '../components/VerdictIcon';
import { getPerformanceStat, verdictOn, type Verdict } from '../performance';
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
  if (!info?.first_trip_date_as_host || !info.total_bookings) return <p>Welcome to your dashboard!</p>;
  return (
    <p className={styles.TimeAsHost}>
      Active for <em>{getTimeAsHost(info.first_trip_date_as_host, NOW_AT_LOAD)}</em>
      <br />
      <em>{info.total_bookings}</em> completed bookings
    </p>
  );
}

const thumbUp = <Emoji label="Thumb up">👍</Emoji>;
/** Nothing where there is no number, or none to speak of. */
const shown = (number: number | undefined, before = '', after = '') => (number ? `${before}${number}${after}` : '');

function Performance({ firstName }: { firstName: string }) {
  const { status, data } = useHostPerformance();
  const amazing = useRef<HTMLElement>(null);
  const accountable = useRef<HTMLElement>(null);

  const hasFailed = status === LOADING_STATUS.FAILED;
  const state = { isLoading: !data && !hasFailed, hasFailed };
  const review = getPerformanceStat(data, 'review_score');
  const response = getPerformanceStat(data, 'response_time');
  const cancels = getPerformanceStat(data, 'cancels_transfers');
  const isAvailable = verdictOn(data, 'blocked_starting_times_percentage');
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
            recommended={shown(review.lowerBound, '> ')}
            verdict={isLiked}
            path="review-score"
            advice={{
              good: (
                <>
                  {thumbUp} <b>Keep up the great work!</b> Your guests have been really happy with you.
                </>
              ),
              warning: (
                <>
                  <b>Look out.</b> Your current review score is below average. Always aim to give each guest a truly memorable
                  experience and write a message in the chat to ask for their review.
                </>
              ),
            }}
            explanation={
              <>
                <p>
                  <b>This metric shows you your all-time review score.</b>
                </p>
                <p>
                  Reviews are important & help you to stand out! The higher your review score and number of reviews are, the more
                  chances you have to get booked.
                </p>
                <p>
                  Tavendi always sends guests notifications & reminders to write reviews for you. However, we noticed it works
                  best if hosts ask for a review directly.
                </p>
                <p>
                  <b>Tip: </b>Send your guests a thank you message for a great time together via the Tavendi chat, and use this to
                  remind them to write you a review.
                </p>
              </>
            }
          />
        </section>
        <section ref={accountable} className={styles.Column}>
          <CriterionHeading icon={AccountableIcon}>Accountable</CriterionHeading>
          <StatCard
            {...state}
            name="Response time"
            period="All time"
            score={shown(response.score, '', 'h')}
            recommended={shown(response.upperBound, '< ', 'h')}
            verdict={verdictOn(data, 'response_time')}
            path="responsetime-score"
            advice={{
              good: (
                <>
                  {thumbUp} <b>Awesome work {firstName}!</b> Your response time is shorter than average.
                </>
              ),
              warning: (
                <>
                  <b>Look out.</b> Your current response time is too high. Your guests will be happier with a more prompt reply.{' '}
                  <br />
                  <b>Tip:</b> turn on your app push notifications to never miss a thing!
                </>
              ),
            }}
            explanation={
              <>
                <p>
                  <b>This metric shows you how long it takes you on average to write the first reply to a guest.</b>
                </p>
                <p>
                  A wise person once said: "Reply unto others as you would have them reply to you." These wise persons are the
                  most successful Tavendi hosts!
                </p>
                <p>
                  The faster you reply to the guests' very first message to you, the more comfortable they will feel having you as
                  a host.
                </p>
                <p>
                  <b>Tip:</b> set a moment during the day to reply to your customers, as a lot of top hosts do. Make sure to also
                  activate your push notifications in the app: this way, you’ll never miss a thing!
                </p>
              </>
            }
          />
          <StatCard
            {...state}
            name="Cancels & transfers"
            period="This month"
            score={String(cancels.score ?? '')}
            recommended={shown(cancels.upperBound, '< ')}
            verdict={verdictOn(data, 'cancels_transfers')}
            path="cancels-transfers-score"
            advice={{
              good: (
                <>
                  {thumbUp} <b>You are the best {firstName}!</b> You're a host guests truly can rely on.
                </>
              ),
              warning: (
                <>
                  <b>Look out.</b> No one likes to be canceled on. Of course things can happen, but prevent future issues by{' '}
                  <Link to="/host-agenda/">updating your availability.</Link>
                </>
              ),
            }}
            explanation={
              <>
                <p>
                  <b>This metric shows you the amount of cancelations or transfers in the current month.</b>
                </p>
                <p>
                  Let’s face it: no one likes to be cancelled on. Cancelling or transferring your booking to another host have a
                  direct negative effect on your host income and performance on the website. So it’s a lose-lose situation for
                  both you and your guests!
                </p>
                <p>
                  Of course we understand things might happen, but we strongly recommend to minimize your cancellations and
                  transfers.
                </p>
                <p>
                  <b>Tip: </b>Keep <Link to="/host-agenda/">your agenda</Link> up-to-date frequently to prevent issues.
                </p>
              </>
            }
          />
        </section>
      </div>
      {[isLiked, isReliable, isAvailable].includes('warning') && <CoachingBlock />}
    </>
  );
}

interface CriterionProps {
  name: string;
  icon: ComponentType<IconProps>;
  width: number;
  verdict: Verdict;
  /** Where its figures stand on the page. */
  section?: RefObject<HTMLElement | null>;
}

function Criterion({ name, icon: CriterionIcon, width, verdict, section }: CriterionProps) {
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
  return (
    <li>
      {section ? (
        <button
          type="button"
          className={styles.Criterion}
          onClick={() => section.current?.scrollIntoView({ behavior: 'smooth' })}
        >
          {content}
        </button>
      ) : (
        <span className={clsx(styles.Criterion, styles.WithoutFigures)}>{content}</span>
      )}
    </li>
  );
}

const CriterionHeading = ({ icon: CriterionIcon, children }: { icon: ComponentType<IconProps>; children: ReactNode }) => (
  <h2 className={styles.CriterionHeading}>
    <CriterionIcon className={styles.CriterionIcon} /> {children}
  </h2>
);

const COACHING = `mailto:${settings.supportEmail}?subject=Request%20to%20plan%20a%20coaching%20session`;

const CoachingBlock = () => (
  <section className={styles.Coaching}>
    <h2>We are here to help</h2>
    <p>Send us an email to book a 15 minutes success coaching with our team member to become the best host you can be.</p>
    <ExternalLinkButton invertedBorder href={COACHING}>
      Get in touch
    </ExternalLinkButton>
  </section>
);
