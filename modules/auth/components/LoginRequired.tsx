import { lazy } from 'react';
import { Page } from 'modules/page/components/Page';

/** Few need it, so it isn't part of what everybody loads first. */
const LoginSignUp = lazy(async () => ({ default: (await import('./LoginSignUp')).LoginSignUp }));

/** In place of a page that belongs to somebody. Who logs in gets to see that page. */
export const LoginRequired = ({ title = 'Login to view this content' }: { title?: string }) => (
  <Page column="narrow" heading={title}>
    <LoginSignUp showLoginInitially />
  </Page>
);
