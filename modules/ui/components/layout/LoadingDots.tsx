/*
 * Draws a small status element whose look comes from the style classes its props switch on.
 */
import clsx from 'clsx';
import { useTranslation } from 'core/i18n/use-translation';
import styles from './LoadingDots.module.css';

interface Props {
  isWhite?: boolean;
  /**
   * Left out, the dots keep their usual size.
   */
  size?: 's';
  className?: string;
}

/** Three dots that blink in turn while something is on its way. */
export function LoadingDots({ isWhite, size, className }: Props) {
  const { t } = useTranslation();
  // The dots hold no text, so the label alone names the status.
  return (
    <div
      role="status"
      aria-label={t('Common.Loading.loading', undefined, 'Loading...')}
      className={clsx(styles.LoadingDots, size === 's' && styles.Small, isWhite && styles.White, className)}
    >
      <i className={styles.Dot} />
      <i className={styles.Dot} />
      <i className={styles.Dot} />
    </div>
  );
}
