import { lazy, Suspense, useEffect, useEffectEvent } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { useParams, useQueryValues } from 'core/navigation/router';
import { useAccount } from 'modules/auth/use-account';
import { useGuestLogin } from 'modules/campaigns/use-guest-login';
import { useOnlineList } from 'modules/online/use-online-list';
import NotFoundPage from 'modules/page/components/NotFoundPage';
import { PageLoading } from 'modules/page/components/PageLoading';
import { platformTests } from 'platform/device';
import { ALL_EXPERIENCES } from '../components/landing/anchors';
import { OnlineHeadTags } from '../components/landing/OnlineHeadTags';
import { OnlineLandingContent } from '../components/landing/OnlineLandingContent';
import { OnlineShareDialog } from '../components/landing/OnlineShareDialog';
import styles from './OnlineExperiencesPage.module.css';

// For the people of partner companies only
const AvelorLandingContent = lazy(() => importWithRetry(() => import('../components/landing/AvelorLandingContent')));
const OnlineCompanyLogin = lazy(() => importWithRetry(() => import('../components/landing/OnlineCompanyLogin')));

/** A guest who has read as far as this goes on with the list when its category changes, not with the top of the page. */
const FAR_DOWN = 300;

function showList(isMobile: boolean) {
  const list = document.getElementById(ALL_EXPERIENCES);
  if (!list || window.scrollY < FAR_DOWN) return;
  const { top, bottom } = list.getBoundingClientRect();
  if (top >= 0 && bottom <= window.innerHeight) return;
  window.scrollTo(0, top + window.scrollY - (isMobile ? 60 : 100));
}

/** All online experiences, or those of one kind. People of a partner company first say who they are. */
export default function OnlineExperiencesPage() {
  const { categoryOrTag: word } = useParams();
  // The dialog of the list of all has its address in the place of a category.
  const category = word === 'share' ? undefined : word;
  const company = useQueryValues().get('company');
  const list = useOnlineList(category);
  const { account } = useAccount();
  const { isGuest, loginAsGuest } = useGuestLogin();
  const isMobile = useIsMobile();

  const open = useEffectEvent(() => browserHistory.action !== 'POP' && showList(isMobile));
  useEffect(() => void open(), [category]);

  if (list.held?.length === 0) return <NotFoundPage />;
  const isAtTheDoor = company && !account && !isGuest;
  return (
    <div className={platformTests.isAppBuild() ? styles.App : undefined}>
      <Suspense fallback={<PageLoading />}>
        {isAtTheDoor ? (
          <OnlineCompanyLogin companyName={company} onLoginAsGuest={loginAsGuest} />
        ) : (
          <>
            <OnlineHeadTags />
            {company === 'avelor' ? <AvelorLandingContent list={list} /> : <OnlineLandingContent list={list} />}
            <OnlineShareDialog experiences={list.held} />
          </>
        )}
      </Suspense>
    </div>
  );
}
