import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { useScreen } from 'core/navigation/router';
import { Modal, ModalBody } from 'modules/ui/components/layers/Modal';
import { hasSessionEnded } from '../has-session-ended';
import { isAuthPage } from '../return-target';
import { useAccount } from '../use-account';
import { LoginRequired } from './LoginRequired';

const AskContext = createContext(() => {});
/** Opens the log-in over the page, which stays as it is. */
export const useAskToLogIn = () => use(AskContext);

/**
 * Around all pages. Who is refused a change because their session has ended logs in over the page, finds everything there
 * that they had typed, and presses again.
 */
export function LogInOverPage({ children }: { children: ReactNode }) {
  const { t } = useTranslation();
  const { account } = useAccount();
  const { location } = useScreen();
  const [isAsked, setIsAsked] = useState(false);
  if (isAsked && account) setIsAsked(false);

  useEffect(() => {
    async function check(event: Event) {
      const { detail: wasPressed } = event as CustomEvent<boolean>;
      if ((await hasSessionEnded()) && wasPressed) setIsAsked(true);
    }
    window.addEventListener('Session Refused', check);
    return () => window.removeEventListener('Session Refused', check);
  }, []);

  return (
    <AskContext value={() => setIsAsked(true)}>
      {children}
      {isAsked && !isAuthPage(location.pathname) && (
        <Modal show aria-label={t('Forms.LoginSignup.sessionEnded')} onClose={() => setIsAsked(false)}>
          <ModalBody>
            <LoginRequired title={t('Forms.LoginSignup.sessionEnded')} />
          </ModalBody>
        </Modal>
      )}
    </AskContext>
  );
}
