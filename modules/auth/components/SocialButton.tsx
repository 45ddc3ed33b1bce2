/*
 * Draws the sign-in button of one service and gets that service ready ahead of the press. Tables
 * keyed by service give its name, preparation and look, so a new service needs an entry in each.
 * The button signs nobody in by itself: the caller handles the press and owns the loading state
 * and the error.
 */
import clsx from 'clsx';
import { useEffect, type ComponentProps } from 'react';
import { whenIdle } from 'core/analytics/when-idle';
import type { SignInService } from 'core/api/authentication';
import { AppleIcon } from 'modules/icons/components/AppleIcon';
import { GoogleIcon } from 'modules/icons/components/GoogleIcon';
import { SocialIcon } from 'modules/icons/components/SocialIcon';
import { ValidationError } from 'modules/ui/components/forms/ValidationError';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import { prepareApple } from 'platform/sign-in/apple';
import { prepareFacebook } from 'platform/sign-in/facebook';
import styles from './SocialButton.module.css';

export const SERVICE_NAMES = { apple: 'Apple', facebook: 'Facebook', google: 'Google' } satisfies Record<SignInService, string>;

/**
 * Nothing is prepared for Google; the resolved promise lets the effect below treat all services
 * alike.
 */
const PREPARATIONS = { apple: prepareApple, facebook: prepareFacebook, google: () => Promise.resolve() };

const LOOKS = {
  apple: { className: styles.AppleButton, icon: <AppleIcon className={styles.Icon} width={17} height={21} /> },
  facebook: {
    className: styles.FacebookButton,
    icon: <SocialIcon name="facebook" className={styles.Icon} width={20} height={20} />,
  },
  google: { className: styles.GoogleButton, icon: <GoogleIcon className={styles.Icon} width={20} height={20} /> },
} satisfies Record<SignInService, object>;

interface Props extends ComponentProps<'button'> {
  service: SignInService;
  isLoading?: boolean;
  error?: string | null;
}

/** A button in the colours of the service that it signs in with, and what went wrong below it. */
export function SocialButton({ service, isLoading, error, className, onClick, children, ...rest }: Props) {
  const look = LOOKS[service];
  // Runs after the first render, and again if the service changes. It returns no clean-up, so a
  // preparation goes on even when the button has gone.
  useEffect(() => {
    whenIdle(() => PREPARATIONS[service]().catch(() => {})); // the press tries again
  }, [service]);
  // While loading, aria-disabled only announces the state and stops no press. That is why onClick
  // is taken away as well: a second press can't start a second sign-in.
  return (
    <div>
      {/* With `disabled` the keyboard would lose its place. */}
      <button
        type="button"
        {...rest}
        className={clsx(styles.SocialButton, look.className, className)}
        aria-disabled={isLoading || undefined}
        onClick={isLoading ? undefined : onClick}
      >
        {isLoading ? (
          <LoadingDots className={styles.Loading} isWhite={service !== 'google'} />
        ) : (
          <>
            {look.icon}
            <span>{children}</span>
          </>
        )}
      </button>
      <ValidationError error={error} />
    </div>
  );
}
