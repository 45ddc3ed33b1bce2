import { useEffect, useEffectEvent, type ComponentType } from 'react';
import { browserHistory } from 'core/navigation/history';
import type { ModalLocationState } from 'core/navigation/location-state';
import { useLocation } from 'core/navigation/router';
import { ForAccount } from './ForAccount';
import { LoginRequired } from './LoginRequired';

interface Props {
  component: ComponentType;
  /** What those find who came straight here and close the sign-up; home, unless told otherwise. */
  above?: string;
}

/** A page for people who are logged in. Everybody else gets the sign-up over it, which leads back to it. */
export const LoggedInRoute = ({ component: Page, above }: Props) => (
  <ForAccount login={<SignUpOverPage above={above} />}>{() => <Page />}</ForAccount>
);

function SignUpOverPage({ above }: Pick<Props, 'above'>) {
  const { pathname, search } = useLocation();
  const open = useEffectEvent(() => {
    const state: ModalLocationState = { modal: true, returnPath: pathname, returnQuery: search };
    const isFirst = above && browserHistory.action === 'POP';
    if (isFirst) browserHistory.replace(above);
    browserHistory[isFirst ? 'push' : 'replace']('/signup/', state);
  });
  useEffect(() => open(), []);
  return <LoginRequired />;
}
