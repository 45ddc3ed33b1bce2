/*
 * Shows a banner in the app to logged-in hosts without push permission, and starts push from its
 * button. Showing and clicking are both tracked.
 */
import { Analytics } from 'core/analytics/analytics';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { Banner } from 'modules/ui/components/layout/Banner';
import { usePermissions } from '../use-permissions';

/**
 * Reads the category at the moment of the report, so that it is the page's of that time and not
 * the one set when the module was loaded.
 */
const report = (action: 'View' | 'Click') => Analytics.track(window.currentPageCategory, action, 'HostNotificationsBanner');

/** Reminds hosts who use the app that they don't hear of messages and bookings. */
export const HostNotificationsBanner = IncludeOnPlatforms(['app'])(() => {
  const { t } = useTranslation();
  const { account } = useAccount();
  const permissions = usePermissions();
  // Unknown permissions count as a reason to stay hidden. No dismissal is kept here, so the banner
  // can return until permissions.push is set.
  if (!account?.is_host || !permissions || permissions.push) return null;

  function changeSettings() {
    report('Click');
    hub.appServices.permissionFunctions.startPush();
  }
  return (
    <Banner
      onRender={() => report('View')}
      buttons={[{ label: t('UserEnvironment.HostNotificationsBanner.button'), onClick: changeSettings, isDefault: true }]}
    >
      <p>
        {t('UserEnvironment.HostNotificationsBanner.greeting', { hostName: account.firstName })}{' '}
        <span role="img" aria-label="">
          👋
        </span>
      </p>
      <p>{t('UserEnvironment.HostNotificationsBanner.text')}</p>
    </Banner>
  );
});
