/*
 * Shows an error that is described by the address itself. The status from the query goes to
 * analytics, to `StatusCode` and into the title, while the message is only displayed.
 */
import { useEffect } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { Button } from 'modules/ui/components/buttons/Button';
import { StatusCode } from 'modules/page/components/Head';
import { MessagePage } from 'modules/page/components/MessagePage';

/** Shows what a server reported, by the address's `statusCode` and `message`. */
export default function ServerErrorPage() {
  const { t } = useTranslation();
  const location = useLocation();
  const query = new URLSearchParams(location.search);
  // `||` rather than `??`, so that an empty `statusCode=` becomes 500 as well as a missing one.
  const status = query.get('statusCode') || '500';
  // Runs again when the location changes, so a second error reported while this page is still
  // mounted is tracked too and also starts at the top.
  useEffect(() => {
    Analytics.track(status, location.pathname, document.referrer);
    window.scrollTo(0, 0);
  }, [location, status]);
  const toHome = (
    <Button invertedBorder onClick={() => browserHistory.push('/')}>
      {t('Errors.findDestination')}
    </Button>
  );
  return (
    <>
      <StatusCode code={status} />
      <MessagePage title={`Internal server error ${status}`} actions={toHome}>
        <p>Server returned an error message: &apos;{query.get('message')}&apos;</p>
      </MessagePage>
    </>
  );
}
