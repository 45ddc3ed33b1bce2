/*
 * Renders the whole log-in view: an e-mail form and the buttons of the social services. The form
 * checks the e-mail, hands both fields to the auth service of the hub, waits until somebody is
 * logged in and then waits for untilReplaced. The social buttons get the same untilReplaced as
 * their afterLogin, so both ways end alike. The location state can bring an e-mail to start with
 * and a flag for a link that is over.
 */
import { useIsMobile } from 'core/browser/use-is-mobile';
import { hub } from 'core/hub';
import { useTranslation } from 'core/i18n/use-translation';
import { useLocation } from 'core/navigation/router';
import { SubmitButton } from 'modules/ui/components/forms/SubmitButton';
import { takeFocus } from 'modules/ui/components/forms/take-focus';
import { useForm } from 'modules/ui/components/forms/use-form';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { Input } from 'modules/ui/components/inputs/Input';
import { PasswordInput } from 'modules/ui/components/inputs/PasswordInput';
import { validateEmail } from '../signup-validation';
import { untilLoggedIn, untilReplaced } from '../until-logged-in';
import { AuthFormContainer } from './AuthFormContainer';
import { AuthHeader } from './AuthHeader';
import { AuthToggleLink } from './AuthToggleLink';
import { ForgotPasswordLink } from './ForgotPasswordLink';
import { Separator } from './Separator';
import { SocialLoginButtons } from './SocialLoginButtons';

interface Props {
  title?: string;
  /** Leads on once somebody is logged in. */
  afterLogin?: () => unknown;
}

/** Logs in by e-mail and password, or with an account of somebody else. */
export function LoginForm({ title, afterLogin }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  // An address that is opened directly brings no state, so every reading of it has to allow for
  // none.
  const { state } = useLocation();
  const form = useForm({
    start: { email: state?.email ?? '', password: '' },
    // Only the e-mail has a rule here; no rule for the password is applied before it is sent.
    check: ({ email }) => ({ email: validateEmail(email) }),
    async send({ email, password }) {
      // The order counts: when this rejects, the failure leaves send and untilReplaced is not
      // reached.
      await untilLoggedIn(hub.authService.actions.loginViaEmail(email, password));
      await untilReplaced();
    },
  });

  // Built once and placed below in either order: on a phone the e-mail form comes first, elsewhere
  // these buttons do.
  const social = <SocialLoginButtons isLogin afterLogin={untilReplaced} />;
  const body = (
    <>
      <h2>{t('Forms.LoginSignup.logInByEmail')}</h2>
      <form {...form.props}>
        <Input
          {...form.field('email')}
          type="email"
          autoComplete="email"
          ref={isMobile ? undefined : takeFocus}
          labelName={t('Forms.Labels.email')}
          placeholder={t('Forms.Labels.email')}
          data-test-id="LoginEmail"
        />
        <PasswordInput {...form.field('password')} autoComplete="current-password" data-test-id="LoginPassword" />
        <ForgotPasswordLink />
        <ValidationError error={form.error} />
        <SubmitButton text={t('Forms.Buttons.Login')} loading={form.isSending} data-test-id="LoginSubmit" />
      </form>
    </>
  );
  // The caller's afterLogin goes to the container alone. A title from the caller shows only off
  // the phone, which has its own heading.
  return (
    <AuthFormContainer afterLogin={afterLogin} testId="LoginForm">
      <AuthHeader title={isMobile ? t('Forms.LoginSignup.logInHere') : (title ?? t('Forms.Buttons.Login'))} />
      <ValidationError error={state?.isLinkOver && t('Forms.LoginSignup.linkOver')} />
      {isMobile ? body : social}
      <Separator text={isMobile ? t('Form.Login.orText') : undefined} />
      {isMobile ? social : body}
      <AuthToggleLink toSignup testId="SignupLink" email={form.values.email} />
    </AuthFormContainer>
  );
}
