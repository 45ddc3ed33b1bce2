import type { ComponentType } from 'react';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import type { ModalLocationState } from 'core/navigation/location-state';
import { Redirect } from 'core/navigation/redirect';
import { useLocation } from 'core/navigation/router';
import { ForAccount } from './ForAccount';
import { LoginRequired } from './LoginRequired';

/** A page for people who are logged in. Everybody else gets the sign-up over it, which leads back to it. */
export function LoggedInRoute({ component: Page }: { component: ComponentType }) {
  const { pathname, search } = useLocation();
  const state: ModalLocationState = { modal: true, returnPath: pathname, returnQuery: search };
  const signUp = (
    <>
      <Redirect to={withCurrentLanguagePrefix('/signup/')} state={state} />
      <LoginRequired />
    </>
  );
  return <ForAccount login={signUp}>{() => <Page />}</ForAccount>;
}
