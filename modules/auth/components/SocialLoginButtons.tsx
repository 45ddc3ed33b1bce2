import { useState } from 'react';
import type { SignInService } from 'core/api/authentication';
import { hub } from 'core/hub';
import { failureText } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { platformTests } from 'platform/device';
import { offersApple } from 'platform/sign-in/apple';
import { untilLoggedIn } from '../until-logged-in';
import { SERVICE_NAMES, SocialButton } from './SocialButton';

/** The services in their order: who holds a phone of Apple's most likely has its account. */
function offeredServices(): SignInService[] {
  const services: SignInService[] = platformTests.isIos() ? ['apple', 'facebook', 'google'] : ['facebook', 'apple', 'google'];
  return services.filter((service) => service !== 'apple' || offersApple());
}

const logIn = (service: SignInService, companyName?: string) => {
  const { appleLogin, facebookLogin, googleLogin } = hub.authService.actions;
  return { apple: appleLogin, facebook: facebookLogin, google: googleLogin }[service](companyName);
};

/** The text for a failed sign-in; none when it was our own backend that refused it. What a service says itself is not for people. */
function errorKey(service: SignInService, cause: unknown) {
  const { status } = (cause ?? {}) as { status?: string | number };
  if (status === 0 || !navigator.onLine) return 'UserEnvironment.Common.noInternetConnection';
  if (typeof status === 'number') return null;
  if (service !== 'facebook') return 'Forms.Refusals.SignInFailed';
  if (status === 'not_authorized') return 'Forms.Buttons.loginWithFacebookError';
  return status === 'no_permission'
    ? 'Forms.Buttons.loginWithFacebookErrorPermission'
    : 'Forms.Buttons.loginWithFacebookErrorPopup';
}

interface Props {
  isLogin?: boolean;
  /** Called once somebody is logged in. What it returns tells whether the buttons are needed further. */
  afterLogin?: () => unknown;
  /** The partner under whose name people come. */
  companyName?: string;
}

function SocialLoginButton({ service, isLogin, afterLogin, companyName }: Props & { service: SignInService }) {
  const { t } = useTranslation();
  const [isLoading, setIsLoading] = useState(false);
  const [error, setError] = useState<string>();

  const press = async () => {
    setError(undefined);
    setIsLoading(true);
    try {
      await untilLoggedIn(logIn(service, companyName));
      if (afterLogin && !(await afterLogin())) return;
    } catch (failure) {
      const key = errorKey(service, (failure as Error).cause);
      setError(key ? t(key) : failureText(failure));
    }
    setIsLoading(false);
  };

  return (
    <SocialButton service={service} isLoading={isLoading} error={error} onClick={press}>
      {t(isLogin ? 'Forms.Buttons.continueWith' : 'Forms.Buttons.signUpWith', { loginMethod: SERVICE_NAMES[service] })}
    </SocialButton>
  );
}

/** Logging in with an account of somebody else. */
export const SocialLoginButtons = (props: Props) => (
  <div>
    {offeredServices().map((service) => (
      <SocialLoginButton key={service} service={service} {...props} />
    ))}
  </div>
);
