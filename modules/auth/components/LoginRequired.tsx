import { lazy, type ReactNode } from 'react';
import { fetchPart, importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { Page } from 'modules/page/components/Page';

const loadForms = () => import('./LoginSignUp').then(({ LoginSignUp }) => ({ default: LoginSignUp }));
/** Few need it, so it isn't part of what everybody loads first. */
const LoginSignUp = lazy(() => importWithRetry(loadForms));

/** Once words are typed, the page can't be loaded anew for a log-in that has gone with an old version: it comes before. */
export const fetchLogin = () => void fetchPart(loadForms).catch(() => {});

/** In place of a page that belongs to somebody. Who logs in gets to see that page. */
export function LoginRequired({ title, children }: { title?: string; children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <Page column="narrow" heading={title ?? t('Forms.LoginSignup.logInToView')}>
      {children}
      <LoginSignUp showLoginInitially />
    </Page>
  );
}
