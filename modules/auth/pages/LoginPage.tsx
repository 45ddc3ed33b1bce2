/*
 * Shows the login form in a narrow page with the way back from `useReturnAfterLogin`, and gives it
 * a title of its own only where the navigation state carries `favoriteExperience`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { LoginForm } from '../components/LoginForm';
import { useReturnAfterLogin } from '../use-return-after-login';

/** Logs in, then leads back to where the visitor came from. */
export default function LoginPage() {
  const { t } = useTranslation();
  const { state } = useLocation();
  return (
    <Page column="narrow">
      <LoginForm title={state?.favoriteExperience && t('Form.Login.favoritesTitle')} afterLogin={useReturnAfterLogin('login')} />
    </Page>
  );
}
