/*
 * Asks a yes-or-no question before the licences are shown. A choice just changes the state;
 * submitting keeps the answer and then either confirms it in place or, after a short pause, calls
 * onYes. The save bar is driven by hand from the three states here, as no form hook is involved.
 */
import { useState } from 'react';
import { Analytics } from 'core/analytics/analytics';
import { useTranslation } from 'core/i18n/use-translation';
import { getLicenseAnswer, keepLicenseAnswer, type LicenseAnswer } from 'modules/profile/license-answer';
import { LICENSE_CATEGORY } from 'modules/profile/use-licenses';
import { useOwnAccount } from 'modules/profile/use-own-account';
import { RadioBox } from 'modules/ui/components/inputs/RadioBox';
import { SaveBar } from '../frame/SaveBar';
import styles from './HasLicenseQuestion.module.css';
import { LicenseIntro } from './LicenseIntro';

/** In milliseconds: the press is seen before the licences take the place of the question. */
const PAUSE = 200;
/**
 * The order in which the answers are shown; each value also ends the key of its translation.
 */
const ANSWERS: readonly LicenseAnswer[] = ['yes', 'no'];

/** Whether the host holds a licence at all. Only a "no" has to be kept: a "yes" leads on to the licences. */
export function HasLicenseQuestion({ onYes }: { onYes: () => void }) {
  const { t } = useTranslation();
  const { id: hostId } = useOwnAccount();
  // An answer kept earlier for this host is ticked from the start and can be saved again right
  // away. There may be none, in which case no box is ticked.
  const [answer, setAnswer] = useState(() => getLicenseAnswer(hostId));
  const [isSaved, setIsSaved] = useState(false);
  // Handed to the save bar as isSending while the pause after a "yes" runs.
  const [isLeaving, setIsLeaving] = useState(false);
  const isNo = answer === 'no';

  function choose(value: LicenseAnswer) {
    Analytics.track(LICENSE_CATEGORY, 'Select license question', value);
    setAnswer(value);
    // A new choice counts as unsaved, even when it is the answer that was saved before.
    setIsSaved(false);
  }
  function save() {
    // Without an answer there is nothing to keep, and neither the report nor the storage is
    // reached.
    if (!answer) return;
    Analytics.track(LICENSE_CATEGORY, 'Save license question', answer);
    // Called for both answers, before the ways part.
    keepLicenseAnswer(hostId, answer);
    if (isNo) {
      setIsSaved(true);
    } else {
      setIsLeaving(true);
      // The caller takes over from here: onYes is expected to put something else in place of the
      // question, as isLeaving isn't set back.
      setTimeout(onYes, PAUSE);
    }
  }
  const title = t('HostProfile.Licenses.question');
  return (
    <form
      onSubmit={(event) => {
        // Everything happens in the page, so the browser mustn't submit the form.
        event.preventDefault();
        save();
      }}
    >
      <LicenseIntro title={title} />
      <div role="radiogroup" aria-label={title} className={styles.Answers}>
        {ANSWERS.map((value) => (
          <RadioBox
            key={value}
            size="S"
            required
            aria-invalid={false} // not before somebody has answered
            name="hasLicense"
            value={value}
            checked={answer === value}
            onChange={() => choose(value)}
          >
            {t(`HostProfile.Licenses.${value}`)}
          </RadioBox>
        ))}
      </div>
      <SaveBar
        form={{ isChanged: !!answer && !isSaved, isSending: isLeaving, isSent: isSaved }}
        text={t(isNo ? 'HostProfile.Frame.save' : 'HostProfile.Hours.next')}
        canExit
      />
    </form>
  );
}
