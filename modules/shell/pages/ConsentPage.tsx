/*
 * Shows what the visitor allows and saves it on request. The consent cookies are read into a draft
 * when the page mounts, the checkboxes change only that draft, and `accept` hands it to
 * `saveConsent` before leaving the page.
 */
import { useState } from 'react';
import { isAllowed } from 'core/browser/cookies';
import { CONSENT_COOKIES } from 'core/constants/device-keys';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { useLocation } from 'core/navigation/router';
import { Page } from 'modules/page/components/Page';
import { Button } from 'modules/ui/components/buttons/Button';
import CookieSettingsList from '../components/CookieSettingsList';
import { saveConsent } from '../save-consent';
import styles from './ConsentPage.module.css';

/** Where visitors look at what they allow, and change it. */
export default function ConsentPage() {
  const { t } = useTranslation();
  const { state } = useLocation();
  // The menu's link sends `openSettings`, which opens the list at once; without it a button stands
  // there first. It counts on mounting only.
  const [isOpen, setIsOpen] = useState(!!state?.openSettings);
  const [choice, setChoice] = useState(() => ({
    advertisement: isAllowed(CONSENT_COOKIES.ADVERTISEMENT),
    social: isAllowed(CONSENT_COOKIES.SOCIAL),
    location: isAllowed(CONSENT_COOKIES.LOCATION),
  }));

  // Saves all three kinds, even if the list was never opened: then the values go back as they were
  // read on mounting.
  function accept() {
    saveConsent(choice);
    // `returnUrl` travels in the history state, so it is missing when the address was opened
    // directly, and the visitor goes home.
    if (state?.returnUrl) browserHistory.returnTo(state.returnUrl);
    else browserHistory.push('/');
  }
  return (
    <Page column="narrow" heading={t('Consent.Cookie.title')}>
      <p>{t('Consent.Cookie.explain')}</p>
      <div className={styles.Settings}>
        {isOpen ? (
          <CookieSettingsList
            {...choice}
            onSettingChange={({ target }) => setChoice({ ...choice, [target.name]: target.checked })}
          />
        ) : (
          <Button invertedBorder onClick={() => setIsOpen(true)}>
            {t('Consent.Cookie.changeSettings')}
          </Button>
        )}
      </div>
      <footer>
        <Button gradient onClick={accept}>
          {t('Consent.Cookie.saveAndContinue')}
        </Button>
      </footer>
    </Page>
  );
}
