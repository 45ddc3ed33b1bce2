import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import styles from './BackButton.module.css';

/** One step back; to the host's experiences when the page was opened by its address. */
export function BackButton() {
  const { t } = useTranslation();
  return (
    <button
      type="button"
      className={styles.BackButton}
      aria-label={t('UserEnvironment.Common.back')}
      onClick={() => browserHistory.goBack('/host/experiences/')}
    >
      <ChevronIcon direction="left" width={8} height={14} />
    </button>
  );
}
