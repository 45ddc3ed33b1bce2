/*
 * Offers sign-in buttons for Apple, Facebook and Google, and hands the chosen service's answer to
 * the caller through `onSSO`. Apple's button stands only on iOS, and only where `offersApple`
 * agrees. Each button finds its sign-in in `SIGN_INS` and keeps a status of its own, so a failure
 * shows at that button alone.
 */
import { useState } from 'react';
import type { SignInService } from 'core/api/authentication';
import { useTranslation } from 'core/i18n/use-translation';
import { platformTests } from 'platform/device';
import { offersApple } from 'platform/sign-in/apple';
import { signInWithFacebook } from 'platform/sign-in/facebook';
import { signInWithGoogle } from 'platform/sign-in/google';
import { logInWithApple } from '../apple-login';
import { SERVICE_NAMES, SocialButton } from './SocialButton';

/** Apple's answer can be read by our backend alone, and that logs in already. */
const SIGN_INS = { apple: () => logInWithApple(), facebook: signInWithFacebook, google: signInWithGoogle };

interface Props {
  /** Gets what the service told of the person. */
  onSSO: (service: SignInService, answer: object) => void;
}

function ActivationButton({ service, onSSO }: Props & { service: SignInService }) {
  const { t } = useTranslation();
  const [status, setStatus] = useState<'idle' | 'loading' | 'failed'>('idle');
  const press = async () => {
    // Replaces a `failed` from before, so the old error goes away while the next try runs.
    setStatus('loading');
    try {
      const answer = await SIGN_INS[service]();
      setStatus('idle');
      // Still inside the `try`: an `onSSO` that throws at once also makes the button show the
      // failure.
      onSSO(service, answer);
    } catch {
      setStatus('failed');
    }
  };
  return (
    <SocialButton
      service={service}
      isLoading={status === 'loading'}
      error={status === 'failed' ? t('Forms.Refusals.SignInFailed') : null}
      onClick={press}
    >
      {t('Forms.Buttons.continueWith', { loginMethod: SERVICE_NAMES[service] })}
    </SocialButton>
  );
}

/** Tells by an account of somebody else who somebody is. */
export const ActivationSocialButtons = ({ onSSO }: Props) => (
  <div>
    {platformTests.isIos() && offersApple() && <ActivationButton service="apple" onSSO={onSSO} />}
    <ActivationButton service="facebook" onSSO={onSSO} />
    <ActivationButton service="google" onSSO={onSSO} />
  </div>
);
