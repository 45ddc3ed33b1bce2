import { useEffect } from 'react';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Switch, useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import { useAccount } from 'modules/auth/use-account';
import { CompanyLogin } from '../components/partners/CompanyLogin';
import { useGuestLogin } from '../use-guest-login';

const PARTNER = 'fenmo';
const PHOTO = `${settings.pictures}website/cobranding/fenmo-city-walk.jpg`;

/** The entry for customers of the partner bank: once they are known, or go on as guests, they come home under its name. */
export default function PartnerLoginPage() {
  const { account, loading } = useAccount();
  const { isGuest, loginAsGuest } = useGuestLogin();
  const isIn = !!account || isGuest;
  useEffect(() => {
    if (isIn) browserHistory.replace({ pathname: '/', search: `?company=${PARTNER}` });
    else if (!loading) browserHistory.replace(withCurrentLanguagePrefix(`/${PARTNER}/login`));
  }, [isIn, loading]);

  const panel = () => <CompanyLogin companyName={PARTNER} photo={PHOTO} onLoginAsGuest={loginAsGuest} />;
  return <Switch routes={[{ path: `/${PARTNER}/login`, render: panel }]} location={useLocation()} />;
}
