import clsx from 'clsx';
import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './TopBar.module.css';

interface Props {
  title?: ReactNode;
  /** Adds the button that leads back. */
  onBack?: () => void;
  /** Stands at the right end. */
  actions?: ReactNode;
  /** Keeps the bar at the top of the screen while the page scrolls. */
  fixed?: boolean;
  noBorder?: boolean;
  className?: string;
}

/** The bar over a full-screen page or dialog. */
export function TopBar({ title, onBack, actions, fixed, noBorder, className }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {fixed && <div className={styles.PushDown} />}
      <div className={clsx(styles.TopBar, fixed && styles.Fixed, noBorder && styles.NoBorder, className)}>
        <div className={styles.Left}>
          {onBack && (
            <button type="button" className={styles.Back} aria-label={t('UserEnvironment.Common.back')} onClick={onBack}>
              <ChevronIcon direction="left" width={8} height={14} />
            </button>
          )}
        </div>
        <div className={styles.Center}>{title}</div>
        <div className={styles.Right}>{actions}</div>
      </div>
    </>
  );
}
