/*
 * Shows that the form was saved and passes the same text to `announce`, since the paragraph has no
 * live role of its own.
 */
import { useEffect } from 'react';
import { announce } from 'core/browser/announce';
import { useTranslation } from 'core/i18n/use-translation';
import { VerifiedBadgeIcon } from 'modules/icons/components/VerifiedBadgeIcon';
import styles from './Message.module.css';

/** Stands at a form from its saving until the next change. */
export function ProfileSavedMessage() {
  const { t } = useTranslation();
  const text = t('HostProfile.Frame.saved');
  // Runs on mounting and when the text changes, so other renders of the form don't announce it
  // again.
  useEffect(() => announce(text), [text]);
  return (
    <p className={styles.Message}>
      <VerifiedBadgeIcon width={16} height={16} className={styles.Saved} />
      <span>{text}</span>
    </p>
  );
}
