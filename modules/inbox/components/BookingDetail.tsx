import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { wordsOf } from 'core/navigation/paths';
import { useLocation, useParams } from 'core/navigation/router';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { BookingDetailsContainer } from 'modules/booking/components/details/BookingDetailsContainer';
import styles from './BookingDetail.module.css';
import { ChatContainer, ChatScroller } from './conversation/ChatContainer';

/** The booking that the address names, beside its list. */
export function BookingDetail() {
  const { id } = useParams<{ id: string }>();
  const { pathname, state } = useLocation();
  const [list] = wordsOf(pathname);
  const isMobile = useIsMobile();
  const goBack = () => browserHistory.replace(state?.returnUrl ?? withCurrentLanguagePrefix(`/${list}/`));
  return (
    <ChatContainer key={id}>
      {isMobile && <TopBar onBack={goBack} />}
      <ChatScroller>
        <div className={styles.Details}>
          <BookingDetailsContainer bookingId={id} />
        </div>
      </ChatScroller>
    </ChatContainer>
  );
}
