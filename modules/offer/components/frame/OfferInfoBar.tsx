import type { ReactNode } from 'react';
import { useTranslation } from 'core/i18n/use-translation';
import { WarningIcon } from 'modules/icons/components/WarningIcon';
import { Button } from 'modules/ui/components/buttons/Button';
import styles from './OfferInfoBar.module.css';

interface Props {
  /** Nothing closes the bar. */
  children?: ReactNode;
  /** Adds a button to close it. */
  onClose?: () => void;
}

/** Something to keep in mind. It opens slowly enough that nothing jumps away from the pointer. */
export function OfferInfoBar({ children, onClose }: Props) {
  const { t } = useTranslation();
  return (
    <div role="status" className={styles.OfferInfoBar} data-shown={!!children}>
      {children && (
        <div className={styles.Room}>
          <div className={styles.Bar}>
            <WarningIcon width={21} height={20} className={styles.Icon} />
            <span className={styles.Text}>{children}</span>
            {onClose && (
              <Button plain type="button" className={styles.Close} onClick={onClose}>
                {t('PersonalizedOfferForm.InfoBar.neverMind')} ×
              </Button>
            )}
          </div>
        </div>
      )}
    </div>
  );
}
