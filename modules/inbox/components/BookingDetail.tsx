/*
 * Shows one booking inside the chat's scrolling frame. The id from the route goes to a details
 * component that is loaded on demand, and the window's width decides whether there is a bar with a
 * way back and how high the heading ranks.
 */
import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { wordsOf } from 'core/navigation/paths';
import { useLocation, useParams } from 'core/navigation/router';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import styles from './BookingDetail.module.css';
import { ChatContainer, ChatScroller } from './conversation/ChatContainer';

/** On a phone, the list comes without it. */
const BookingDetailsContainer = lazy(async () => ({
  default: (await importWithRetry(() => import('modules/booking/components/details/BookingDetailsContainer')))
    .BookingDetailsContainer,
}));

/** The booking that the address names, beside its list. */
export function BookingDetail() {
  const { id } = useParams<{ id: string }>();
  const { pathname, state } = useLocation();
  const [list] = wordsOf(pathname);
  const isMobile = useIsMobile();
  // The page that led here may have left its address in the navigation state; otherwise the first
  // word of the current path leads back to the list.
  const goBack = () => browserHistory.returnTo(state?.returnUrl ?? withCurrentLanguagePrefix(`/${list}/`));
  // The key builds the frame anew for another booking. Suspense sits inside it, so the bar stays
  // usable while the details load.
  return (
    <ChatContainer key={id}>
      {isMobile && <TopBar onBack={goBack} />}
      <ChatScroller>
        <div className={styles.Details}>
          <Suspense fallback={<LoadingDots />}>
            <BookingDetailsContainer bookingId={id} heading={isMobile ? 'h1' : 'h2'} />
          </Suspense>
        </div>
      </ChatScroller>
    </ChatContainer>
  );
}
