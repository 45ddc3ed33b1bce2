import { useTranslation } from 'core/i18n/use-translation';
import { address } from 'core/http/address';
import { Button } from 'modules/ui/components/buttons/Button';

interface Props {
  isAdmin: boolean;
  contact: { id: string };
}

/** Nobody waits longer than this for the inbox of the other account. */
const PATIENCE = 300;
const openInbox = () => window.location.assign('/messages/');

/** Lets an administrator look at the program as a contact sees it. Whether that is allowed is the backend's decision. */
export function SwitchToUserButton({ isAdmin, contact }: Props) {
  const { t } = useTranslation();
  if (!isAdmin) return null;
  function switchToUser() {
    setTimeout(openInbox, PATIENCE);
    const headers: HeadersInit = window.tdAuthToken ? { TavendiAuthenticator: window.tdAuthToken } : {};
    // The page may be gone before the answer comes: the request outlives it.
    fetch(address`/impersonate/${contact.id}`, { credentials: 'include', keepalive: true, headers }).then(openInbox, openInbox);
  }
  return (
    <Button size="S" fullWidth invertedBorder onClick={switchToUser}>
      {t('Inbox.Details.switchToUser')}
    </Button>
  );
}
