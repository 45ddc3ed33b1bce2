/*
 * Explains instant confirmation with a titled picture and two ticks. Title and ticks are looked up
 * by text key on each render, so the component holds no wording of its own.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Explanation } from '../components/explanations/Explanation';
import styles from '../components/explanations/Explanation.module.css';
import { Tick } from 'modules/ui/components/text/Tick';

export default function InstantlyConfirmedPage() {
  const { t } = useTranslation();
  return (
    <Explanation title={t('SearchPage.SearchResult.instantlyConfirmed')} picture="local-walk">
      <ul className={styles.Points}>
        <Tick>{t('InstantlyConfirmed.checkmarks.item_1')}</Tick>
        <Tick>{t('InstantlyConfirmed.checkmarks.item_2')}</Tick>
      </ul>
    </Explanation>
  );
}
