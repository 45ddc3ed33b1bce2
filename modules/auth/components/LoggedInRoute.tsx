import type { ComponentType } from 'react';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { ModalLocationState } from 'core/navigation/location-state';
import { Redirect } from 'core/navigation/redirect';
import { useLocation } from 'core/navigation/router';
import { PageLoading } from 'modules/page/components/PageLoading';
import { useAuthState } from '../use-auth-state';
import { LoginRequired } from './LoginRequired';

/** A page for people who are logged in. Everybody else gets the sign-up over it, which leads back to it. */
export function LoggedInRoute({ component: Page }: { component: ComponentType }) {
  const { loading, authInfo } = useAuthState();
  const { pathname, search } = useLocation();
  if (loading) return <PageLoading />;
  if (authInfo?.accountId) return <Page />;
  const state: ModalLocationState = { modal: true, returnPath: pathname, returnQuery: search };
  return (
    <>
      <Redirect to={withCurrentLanguagePrefix('/signup/')} state={state} />
      <LoginRequired />
    </>
  );
}
