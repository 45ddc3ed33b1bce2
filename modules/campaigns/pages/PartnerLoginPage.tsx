/*
 * Holds visitors at the partner's login until they have an account or go on as guests, then sends
 * them to the home page with the partner in the query. The effect decides where to go, and the
 * route below it decides whether the login is drawn.
 */
import { useEffect } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { withCurrentLanguagePrefix } from 'core/navigation/localized-path';
import { Switch, useLocation } from 'core/navigation/router';
import { settings } from 'core/settings';
import { useAccount } from 'modules/auth/use-account';
import { Page } from 'modules/page/components/Page';
import { CompanyLogin } from '../components/partners/CompanyLogin';
import { useGuestLogin } from '../use-guest-login';

const PARTNER = 'fenmo';
const PHOTO = `${settings.pictures}website/cobranding/fenmo-city-walk.jpg`;

/** The entry for customers of the partner bank: once they are known, or go on as guests, they come home under its name. */
export default function PartnerLoginPage() {
  const { t } = useTranslation();
  const { account, loading } = useAccount();
  const { isGuest, loginAsGuest } = useGuestLogin();
  const isIn = !!account || isGuest;
  // While the account is loading nobody is moved, or people who are logged in would be sent to the
  // login first. `replace` keeps this address out of the history, so that going back doesn't land
  // on the redirect again.
  useEffect(() => {
    if (isIn) browserHistory.replace({ pathname: '/', search: `?company=${PARTNER}` });
    else if (!loading) browserHistory.replace(withCurrentLanguagePrefix(`/${PARTNER}/login`));
  }, [isIn, loading]);

  const panel = () => (
    <Page column="none" title={t('Forms.Buttons.Login')}>
      <CompanyLogin companyName={PARTNER} photo={PHOTO} onLoginAsGuest={loginAsGuest} />
    </Page>
  );
  return <Switch routes={[{ path: `/${PARTNER}/login`, render: panel }]} location={useLocation()} />;
}
