/*
 * Shows a consent banner for as long as `useHasChosen` reports no choice. The settings list is
 * loaded when it is first opened and changes `choice` in the component's state; nothing is stored
 * until the accept button hands that choice to `save`, which also reports it to analytics.
 * Meanwhile `measure` keeps a CSS variable on the root element equal to the banner's height.
 */
import clsx from 'clsx';
import { Suspense, lazy, useId, useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { ExcludeOnPlatforms } from 'core/browser/platforms';
import { importWithRetry } from 'core/browser/import-with-retry';
import { useTranslation } from 'core/i18n/use-translation';
import { CheckmarkIcon } from 'modules/icons/components/CheckmarkIcon';
import { LogoWordmark } from 'modules/icons/components/LogoWordmark';
import { Button } from 'modules/ui/components/buttons/Button';
import { saveConsent, useHasChosen, type CookieChoice } from '../save-consent';
import styles from './CookieOverlay.module.css';

/** Few people look at them. */
const CookieSettingsList = lazy(() => importWithRetry(() => import('./CookieSettingsList')));

/**
 * The tracked text names what was allowed: advertisement without social gives `Default +
 * advertisement`, and neither gives `Default`.
 */
function save(choice: CookieChoice) {
  saveConsent(choice);
  const { advertisement, social } = choice;
  const allowed = ['Default', advertisement && 'advertisement', social && 'social'].filter(Boolean).join(' + ');
  Analytics.track('Cookie Consent', allowed);
}

/** Tells the style sheet how high the banner is: at the top of the window the page begins below it. */
function measure(banner: HTMLElement | null) {
  if (!banner) return;
  const { style } = document.documentElement;
  const write = () => style.setProperty('--banner', `${banner.offsetHeight}px`);
  write();
  // The height changes when the settings open or the text wraps anew, so writing it once would not
  // do.
  const sizes = new ResizeObserver(write);
  sizes.observe(banner);
  // React runs this when the banner leaves the document. Without it the variable would keep the
  // height of a banner that is gone.
  return () => {
    sizes.disconnect();
    style.removeProperty('--banner');
  };
}

/** Asks new visitors once which cookies they allow. */
export const CookieOverlay = ExcludeOnPlatforms(['app', 'server'])(function CookieOverlay() {
  const { t } = useTranslation();
  const titleId = useId();
  const hasChosen = useHasChosen();
  const [showSettings, setShowSettings] = useState(false);
  // Accepting without opening the settings allows both. `location` is left undefined, so the
  // settings list shows no row for it.
  const [choice, setChoice] = useState<CookieChoice>({ advertisement: true, social: true });
  // Has to stay below the hooks, because React needs the same hooks in each render.
  if (hasChosen) return null;

  return (
    <section
      ref={measure}
      className={clsx(styles.CookieOverlay, showSettings && styles.WithSettings)}
      data-test-id="CookieOverlay"
      aria-labelledby={titleId}
    >
      <div>
        <h2 id={titleId} className={styles.Title}>
          {t('Consent.Cookie.title')}
        </h2>
        <p>
          {t('Consent.Cookie.explain')}{' '}
          {!showSettings && (
            <button type="button" className={styles.ChangeSettings} onClick={() => setShowSettings(true)}>
              {t('Consent.Cookie.changeSettings')}
            </button>
          )}
        </p>
      </div>
      {showSettings && (
        <Suspense fallback={null}>
          <CookieSettingsList
            {...choice}
            onSettingChange={({ target }) => setChoice({ ...choice, [target.name]: target.checked })}
          />
        </Suspense>
      )}
      <footer className={styles.Footer}>
        <Button gradient data-test-id="CookieOverlayAcceptButton" onClick={() => save(choice)}>
          <CheckmarkIcon className={styles.Checkmark} />
          {t('Consent.Cookie.saveAndContinue')}
        </Button>
        <LogoWordmark className={styles.Wordmark} width={214} height={32} />
      </footer>
    </section>
  );
});
