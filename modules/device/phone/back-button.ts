import { browserHistory } from 'core/navigation/history';
import { toPatternPath } from 'core/navigation/paths';
import { closeTopLayer } from 'modules/ui/components/layers/layers';
import { phone } from 'platform/phone';

/** The home screens of guests and hosts; the host's can't be used before its greeting is answered. */
const HOMES = ['/', '/host/home', '/host/home/welcome'];
/** Where the tabs of the inbox begin. They lead home, whatever was looked at before. */
const INBOX_TABS = ['/schedule', '/messages', '/action'];

/** The phone's back button closes what lies on top, leaves the app from its home screen, and leads back from all others. */
export function handleBackButton() {
  document.addEventListener('backbutton', (event) => {
    if (closeTopLayer(event) || browserHistory.asksFirst()) return;
    const path = toPatternPath(browserHistory.location.pathname);
    if (HOMES.includes(path)) {
      event.preventDefault();
      phone.exit();
    } else if (INBOX_TABS.includes(path)) {
      browserHistory.replace('/');
    } else {
      browserHistory.goBack();
    }
  });
}
