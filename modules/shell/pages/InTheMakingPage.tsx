import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { Button } from 'modules/ui/components/Button';
import { MessagePage } from '../components/MessagePage';
import { RouteModal } from '../components/RouteModal';

/** Stands at every address whose screen is still to come. */
export default function InTheMakingPage() {
  const { pathname } = useLocation();
  return (
    <RouteModal>
      <MessagePage title="In the making" actions={<Button onClick={() => browserHistory.push('/')}>Home</Button>}>
        <p>
          This page is on its way: <code>{pathname}</code>
        </p>
      </MessagePage>
    </RouteModal>
  );
}
