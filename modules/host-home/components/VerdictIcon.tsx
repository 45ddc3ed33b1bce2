import { VerifiedBadgeIcon } from 'modules/icons/components/VerifiedBadgeIcon';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import type { Verdict } from '../performance';
import styles from './VerdictIcon.module.css';

/** A seal for what is on target, a warning for what isn't, and nothing before that is known. */
export function VerdictIcon({ verdict, size = 22 }: { verdict: Verdict; size?: number }) {
  if (!verdict) return null;
  return verdict === 'good' ? (
    <VerifiedBadgeIcon className={styles.Good} width={size} height={size} aria-label="On target" />
  ) : (
    <WarningIcon className={styles.Warning} width={size} height={size - 1} aria-label="Needs attention" />
  );
}
