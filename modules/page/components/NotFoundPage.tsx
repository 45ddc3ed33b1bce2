/*
 * Draws the message for an address without a page, with a button that leads home, and hands the
 * code 404 to `StatusCode`. Once it is mounted, it reports the address to the analytics and
 * scrolls the window to its top.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { withoutSecrets } from 'core/navigation/secrets';
import { Button } from 'modules/ui/components/buttons/Button';
import { StatusCode } from './Head';
import { MessagePage } from './MessagePage';

/** For every path that leads nowhere, and for records that don't exist. */
export default function NotFoundPage() {
  const { t } = useTranslation();
  useEffect(() => {
    // The address goes through `withoutSecrets` first, so that what it removes isn't reported
    // along with the rest.
    Analytics.track('404', withoutSecrets(window.location.href), document.referrer);
    window.scrollTo(0, 0);
  }, []);
  const toHome = (
    <Button invertedBorder onClick={() => browserHistory.push('/')}>
      {t('Errors.findDestination')}
    </Button>
  );
  return (
    <>
      <StatusCode code="404" />
      <MessagePage drawing="signpost" title={t('Errors.pageNotFound')} actions={toHome} />
    </>
  );
}
