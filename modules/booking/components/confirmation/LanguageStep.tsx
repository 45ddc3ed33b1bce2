/*
 * Offers the languages of the host as radio buttons and hands the choice to the parent through
 * `onChoose`. The parent does the saving and the step doesn't wait for it: the guest moves on at
 * once. Until then the choice lives in local state, so going back leaves it unreported.
 */
import { useState } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { LANGUAGES } from 'core/constants/spoken-languages';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import type { Trip } from 'core/records/trip';
import { confirmationEvents } from 'modules/booking/confirmation-events';
import { stepPath } from 'modules/booking/confirmation-steps';
import { RadioButton } from 'modules/ui/components/inputs/RadioButton';
import styles from './LanguageStep.module.css';
import { StepLayout } from './StepLayout';

/**
 * A code that isn't in the list is shown as it is rather than left blank.
 */
const nameOf = (code: string) => LANGUAGES.find(({ short }) => short === code)?.name ?? code;

interface Props {
  trip: Trip;
  /** What the guest has chosen so far. */
  preferred?: string;
  /** The choice from before, of somebody who has come back to change it, is on its way. */
  isSaving: boolean;
  onChoose: (language: string) => void;
}

/** In which of the host's languages the guest wants to be guided. */
export function LanguageStep({ trip, preferred, isSaving, onChoose }: Props) {
  const { t, language } = useTranslation();
  const isMobile = useIsMobile();
  const codes = trip.host.languages.map(({ language_code }) => language_code);
  // The first match wins: the earlier choice, the language of the site, English, the host's first
  // language, and 'en' for a host without any. A German site and a host with 'fr' and 'en' give
  // 'en'; with 'fr' and 'it' they give 'fr'. It is worked out on the first render only, so a later
  // change of `preferred` doesn't move the selection.
  const [chosen, setChosen] = useState(preferred ?? [language, 'en'].find((code) => codes.includes(code)) ?? codes[0] ?? 'en');

  function next() {
    confirmationEvents.chooseLanguage(chosen);
    onChoose(chosen);
    browserHistory.push(stepPath(trip.id, 'add-guests'));
  }
  function back() {
    confirmationEvents.backFromLanguage();
    browserHistory.replace(stepPath(trip.id, 'details'));
  }
  // While an earlier choice is still being saved the button shows that it is busy. The way back
  // exists on phones only.
  return (
    <StepLayout
      trip={trip}
      question={t('ConfirmationPage.LanguageForm.title')}
      onBack={isMobile ? back : undefined}
      onNext={next}
      isBusy={isSaving}
    >
      <p className={styles.Explanation}>
        {t('ConfirmationPage.LanguageForm.explanationText', { hostName: trip.host.firstName })}
      </p>
      <div role="radiogroup" aria-label={t('ConfirmationPage.LanguageForm.title')} className={styles.Languages}>
        {codes.map((code) => (
          <label key={code}>
            <RadioButton size="S" name="language" value={code} checked={code === chosen} onChange={() => setChosen(code)} />
            {nameOf(code)}
          </label>
        ))}
      </div>
    </StepLayout>
  );
}
