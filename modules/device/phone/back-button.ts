import { browserHistory } from 'core/navigation/history';
import { comparable } from 'core/navigation/paths';
import { phone } from 'platform/phone';

/** The phone's back button leaves the app from its home screen, and leads back from all others. */
export function handleBackButton() {
  document.addEventListener('backbutton', (event) => {
    if (comparable(browserHistory.location.pathname) !== '/') return browserHistory.goBack();
    event.preventDefault();
    phone.exit();
  });
}
