/*
 * Shows the sign-up form in a narrow page with the way back from `useReturnAfterLogin`, and gives
 * it a title of its own only where the navigation state carries `favoriteExperience`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { SignupForm } from '../components/SignupForm';
import { useReturnAfterLogin } from '../use-return-after-login';

/** Opens an account, then leads back to where the visitor came from. */
export default function SignupPage() {
  const { t } = useTranslation();
  const { state } = useLocation();
  return (
    <Page column="narrow">
      <SignupForm
        title={state?.favoriteExperience && t('Form.Signup.favoritesTitle')}
        afterLogin={useReturnAfterLogin('signup')}
      />
    </Page>
  );
}
