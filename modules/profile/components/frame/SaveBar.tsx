/*
 * Closes a form with its submit button and the messages about saving. It reads the state from
 * `form` and never calls a save itself: the button is of type "submit", so the bar must stand
 * inside the `<form>` whose submit handler does the work.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { Button } from 'modules/ui/components/buttons/Button';
import { ProfileSavedMessage } from './ProfileSavedMessage';
import styles from './SaveBar.module.css';
import { WarningMessage } from './WarningMessage';

interface Props {
  /**
   * `error` serves only as a sign that saving failed. The host reads a fixed translated sentence,
   * not its content.
   */
  form: { isChanged: boolean; isEmpty?: boolean; isSending: boolean; isSent: boolean; error?: string };
  /** On the button. */
  text: string;
  /** Once saved, offers the way back. */
  canExit?: boolean;
  /** Stands above the button. */
  children?: ReactNode;
}

/** Ends a form. It stays in sight while the form scrolls, and says how saving went. */
export function SaveBar({ form, text, canExit, children }: Props) {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  const size = isMobile ? 'M' : 'S';
  // The submit button works only with changes to save and a form that isn't empty, so clearing a
  // required choice disables it even though something changed. The exit button needs both
  // `canExit` and a finished save.
  return (
    <footer className={styles.SaveBar}>
      {children}
      {form.isSent && <ProfileSavedMessage />}
      {form.error && <WarningMessage text={t('HostProfile.Frame.notSaved')} />}
      <div className={styles.Buttons}>
        <Button
          gradient
          type="submit"
          size={size}
          fullWidth={isMobile}
          disabled={!form.isChanged || form.isEmpty}
          isLoading={form.isSending}
        >
          {text}
        </Button>
        {canExit && form.isSent && (
          <Button
            invertedBorder
            type="button"
            size={size}
            fullWidth={isMobile}
            onClick={() => browserHistory.goBack('/host/profile/')}
          >
            {t('HostProfile.Frame.exit')}
          </Button>
        )}
      </div>
    </footer>
  );
}
