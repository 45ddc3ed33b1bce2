/*
 * Takes a new host through the steps before approval and switches to a closing page once the
 * profile is complete and the agenda holds an event. The two facts arrive by different ways: the
 * first is a field of the account, read again when the host returns to this window, the second
 * comes from a hook that keeps asking by itself. Checklist joins them and hands over to Ready or
 * Steps. Approval is listed as a step, but nothing here follows it.
 */
import { useComingBack } from 'core/browser/use-coming-back';
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { UrlHelper } from 'core/navigation/external-pages';
import { helpArticle } from 'core/navigation/help-article';
import type { Account } from 'core/records/account';
import { ForAccount } from 'modules/auth/components/ForAccount';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { HostSupportBlock } from 'modules/listings/components/support/HostSupportBlock';
import { Page } from 'modules/page/components/Page';
import { PageLoading } from 'modules/page/components/PageLoading';
import { refreshAccount } from 'modules/auth/refresh-account';
import { Link } from 'modules/ui/components/buttons/Link';
import { ExternalAnchor } from 'modules/ui/components/buttons/ExternalAnchor';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { PushDown } from 'modules/ui/components/layout/PushDown';
import { Emoji } from 'modules/ui/components/text/Emoji';
import { HostGreetingHeader } from '../components/HostGreetingHeader';
import { useCalendarEventExists } from '../use-calendar-event-exists';
import styles from './OnboardingChecklistPage.module.css';

/** What a new host has to do before the staff lets guests book, and how far that is. */
export default function OnboardingChecklistPage() {
  // The checklist is a component of its own so that its hooks run only where there is an account
  // to read.
  return <ForAccount>{(account) => <Checklist account={account} />}</ForAccount>;
}

function Checklist({ account }: { account: Account }) {
  // Undefined means no answer yet, false means no event or a failed request. Once true it stays
  // true and the asking stops.
  const hasEvent = useCalendarEventExists();
  const isComplete = !!account.profileIsComplete;
  // The profile opens in another tab, so the return to this window is the moment when it may have
  // been completed. The agenda needs nothing here, as its hook listens for the return itself.
  useComingBack(() => {
    // A complete profile isn't read again, which spares a request at each return.
    if (!isComplete) void refreshAccount();
  });
  // Only undefined waits; with false the steps are due. The return has to stay below the hooks,
  // since React needs them to run in the same order at each render.
  if (hasEvent === undefined) return <PageLoading />;
  // Both facts are needed for Ready. With a complete profile and no event, the steps show the
  // first as complete, the second as open and the third as disabled.
  return (
    <Page lang="en" column="none" title="Welcome">
      <HostGreetingHeader firstName={account.firstName} />
      <PageContainer topSpacing>
        <section className={styles.Checklist}>{isComplete && hasEvent ? <Ready /> : <Steps isComplete={isComplete} />}</section>
      </PageContainer>
      <HostSupportBlock />
      <PushDown />
    </Page>
  );
}

const next = <ChevronIcon width={7} height={12} />;

/**
 * Steps needs no word about the agenda: with a complete profile it is drawn only while there is no
 * event, so its second step is either open or disabled, never complete. The agenda becomes a link
 * together with the step's opening.
 */
function Steps({ isComplete }: { isComplete: boolean }) {
  return (
    <>
      <h2>First thing first</h2>
      <p>Before we can activate your account, you will need to complete these steps:</p>
      <ol className={styles.Steps}>
        <Step state={isComplete ? 'complete' : 'open'}>
          Complete your{' '}
          <ExternalAnchor target="_blank" href={UrlHelper.url('/manage/profile/')}>
            profile {next}
          </ExternalAnchor>
        </Step>
        <Step state={isComplete ? 'open' : 'disabled'}>
          Update your availability in the{' '}
          {isComplete ? (
            <Link to="/host-agenda/" target="_blank">
              agenda {next}
            </Link>
          ) : (
            'agenda'
          )}
        </Step>
        <Step state="disabled">Get approval from our team</Step>
      </ol>
    </>
  );
}

/**
 * Complete and disabled are told apart by style classes, and an open step has neither. For screen
 * readers the label of the checkmark is what says that a step is done.
 */
const Step = ({ state, children }: { state: 'open' | 'complete' | 'disabled'; children: ReactNode }) => (
  <li className={clsx(styles.Step, state === 'complete' && styles.Complete, state === 'disabled' && styles.Disabled)}>
    <i className={styles.Marker}>{state === 'complete' && <CheckmarkIcon width={12} height={10} aria-label="Done" />}</i>
    <span>{children}</span>
  </li>
);

/**
 * The titles serve as link text and as React keys, so they must differ, and the articles are
 * listed in the order in which they stand here.
 */
const ARTICLES = {
  'What is a Tavendi Originals experience?': helpArticle('what-is-an-originals-experience'),
  'How do I receive bookings?': helpArticle('how-do-i-receive-bookings'),
  'Managing Your Agenda': helpArticle('managing-your-agenda'),
};

const Ready = () => (
  <>
    <h2>
      You are ready to go! <Emoji label="Party popper">🎉</Emoji>
    </h2>
    <p>
      Our team will review your profile and get in touch with you as soon as it has been approved. Meanwhile, check out our host
      FAQ and explore some helpful articles.
    </p>
    <h3>Helpful articles</h3>
    <ul className={styles.Articles}>
      {Object.entries(ARTICLES).map(([title, href]) => (
        <li key={title}>
          <ExternalAnchor
            target="_blank"
            href={href}
            onClick={() => Analytics.track('Host homepage', 'Click', 'Read FAQ Article')}
          >
            {title}
          </ExternalAnchor>
        </li>
      ))}
    </ul>
    <p>
      Or explore Tavendi <Link to={{ pathname: '/', search: '?noHostRedirect' }}>as a guest</Link>.
    </p>
  </>
);
