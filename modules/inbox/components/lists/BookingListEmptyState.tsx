/*
 * Fills an empty booking list with the title it is given and some advice. Hosts are pointed to
 * their profile and agenda; everybody else, also while there is no account, gets a link to the
 * start page.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { openExternalPage, UrlHelper } from 'core/navigation/external-pages';
import { hostSettings } from 'core/settings/hosts';
import { useAccount } from 'modules/auth/use-account';
import { Link } from 'modules/ui/components/buttons/Link';
import { Notice } from 'modules/ui/components/layout/Notice';

/** There are no bookings in this list. */
export function BookingListEmptyState({ title }: { title: string }) {
  const { t } = useTranslation();
  const isHost = !!useAccount().account?.is_host;
  return (
    <Notice drawing="letter">
      <h2>{title}</h2>
      <p>{isHost ? <HostAdvice /> : <Link to="/">{t('Inbox.Bookings.explore')}</Link>}</p>
    </Notice>
  );
}

function HostAdvice() {
  const { t, rich } = useTranslation();
  const profile = (
    <a
      href={hostSettings.profileSite}
      target="_blank"
      rel="noopener noreferrer"
      onClick={(event) => {
        // Otherwise the browser would follow the href into a new tab, besides the page opened by
        // the next call.
        event.preventDefault();
        // Nothing here waits for the result, which void makes explicit.
        void openExternalPage(UrlHelper.url('/manage/profile/'));
      }}
    >
      {t('Inbox.Bookings.profile')}
    </a>
  );
  const agenda = <Link to="/host-agenda/">{t('Inbox.Bookings.agenda')}</Link>;
  return (
    <>
      {rich('Inbox.Bookings.keepComplete', { profile })}
      <br />
      {rich('Inbox.Bookings.keepUpToDate', { agenda })}
    </>
  );
}
