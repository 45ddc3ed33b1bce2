/*
 * Fills an empty contact list with words that depend on the account. A host reads that all is done
 * and gets a link to the dashboard; everybody else, also without an account, is invited to
 * explore.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { Link } from 'modules/ui/components/buttons/Link';
import { Notice } from 'modules/ui/components/layout/Notice';

/** Nobody has written, or everything is done. */
export function InboxEmptyState() {
  const { t, rich } = useTranslation();
  const isHost = !!useAccount().account?.is_host;
  return (
    <Notice drawing="letter">
      <h2>{t(isHost ? 'Inbox.Contacts.allCaughtUp' : 'Inbox.Contacts.noMessages')}</h2>
      <p>
        {isHost
          ? rich('Inbox.Contacts.checkDashboard', {
              dashboard: <Link to="/host/dashboard/">{t('Inbox.Contacts.dashboard')}</Link>,
            })
          : rich('Inbox.Contacts.relaxOr', { explore: <Link to="/">{t('Inbox.Contacts.explore')}</Link> })}
      </p>
    </Notice>
  );
}
