import { lazy } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { Page } from 'modules/page/components/Page';

/** Few need it, so it isn't part of what everybody loads first. */
const LoginSignUp = lazy(async () => ({ default: (await importWithRetry(() => import('./LoginSignUp'))).LoginSignUp }));

/** In place of a page that belongs to somebody. Who logs in gets to see that page. */
export function LoginRequired({ title }: { title?: string }) {
  const { t } = useTranslation();
  return (
    <Page column="narrow" heading={title ?? t('Forms.LoginSignup.logInToView')}>
      <LoginSignUp showLoginInitially />
    </Page>
  );
}
