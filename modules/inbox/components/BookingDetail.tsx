import { useIsMobile } from 'core/browser/use-is-mobile';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { useLocation, useParams } from 'core/navigation/router';
import { TopBar } from 'modules/ui/components/layout/TopBar';
import { BookingDetailsContainer } from 'modules/booking/components/details/BookingDetailsContainer';
import styles from './BookingDetail.module.css';
import { ChatContainer, ChatScroller } from './conversation/ChatContainer';

/** The booking whom the address names, beside its list. */
export function BookingDetail({ path }: { path: string }) {
  const { id } = useParams<{ id: string }>();
  const { state } = useLocation();
  const isMobile = useIsMobile();
  const goBack = () => browserHistory.replace(state?.returnUrl ?? withCurrentLanguagePrefix(`${path}/`));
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
