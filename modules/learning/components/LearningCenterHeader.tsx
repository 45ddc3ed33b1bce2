import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { HeartTrailPatternTop } from 'modules/learning/components/cards/HeartTrailPattern';
import { platformTests } from 'platform/device';
import styles from './LearningCenterHeader.module.css';

/** The top of the learning center's pages; the app has no navbar there and needs a way back. */
export function LearningCenterHeader({ to }: { to: string }) {
  const { t } = useTranslation();
  return (
    <>
      {platformTests.isAppBuild() && (
        <header className={styles.Header}>
          <button type="button" onClick={() => browserHistory.replace(to)}>
            <ChevronIcon direction="left" width={8} height={14} /> {t('UserEnvironment.Common.back')}
          </button>
        </header>
      )}
      <HeartTrailPatternTop />
    </>
  );
}
