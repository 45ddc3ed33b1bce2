/*
 * Offers push to logged-in guests in the app who lack the permission, with a stored pause between
 * two offers. Both buttons start that pause.
 */
import { useState } from 'react';
import { IncludeOnPlatforms } from 'core/browser/platforms';
import { StorageTimeout } from 'core/browser/storage-timeout';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useAccount } from 'modules/auth/use-account';
import { Banner } from 'modules/ui/components/layout/Banner';
import { usePermissions } from '../use-permissions';

const DAYS_BETWEEN = 30;
const pause = StorageTimeout.create('push-notifications-permissions-request');

/** Asks guests of the app now and then whether they want to hear of news at once. */
export const PushNotificationsBanner = IncludeOnPlatforms(['app'])(({ className }: { className?: string }) => {
  const { t } = useTranslation();
  const { account } = useAccount();
  const permissions = usePermissions();
  // The storage is checked once per mount. After an answer it is this state that hides the banner,
  // while the stored pause holds for later mounts.
  const [isDue, setIsDue] = useState(() => pause.check());
  if (!isDue || !permissions || permissions.push || !account || account.is_host) return null;

  function rest() {
    pause.setTimeoutForDays(DAYS_BETWEEN);
    setIsDue(false);
  }
  function accept() {
    hub.appServices.permissionFunctions.startPush();
    // Rests after a yes too, because startPush isn't waited for: even if push is then refused, the
    // next question comes 30 days later at the earliest.
    rest();
  }
  return (
    <Banner
      className={className}
      buttons={[
        { label: t('PushNotifications.banner.no'), onClick: rest },
        { label: t('PushNotifications.banner.yes'), onClick: accept, isDefault: true },
      ]}
    >
      {t('PushNotifications.banner.title')}
    </Banner>
  );
});
