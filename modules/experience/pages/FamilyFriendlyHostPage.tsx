/*
 * Explains the family-friendly label with a titled picture and five translated ticks. The numbers
 * are literal types, so each text key is a known string such as
 * `FamilyFriendly.checkmarks.item_3`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Explanation } from '../components/explanations/Explanation';
import styles from '../components/explanations/Explanation.module.css';
import { Tick } from 'modules/ui/components/text/Tick';

export default function FamilyFriendlyHostPage() {
  const { t } = useTranslation();
  return (
    <Explanation title={t('FamilyFriendly.host.label')} picture="family">
      <ul className={styles.Points}>
        {([1, 2, 3, 4, 5] as const).map((number) => (
          <Tick key={number}>{t(`FamilyFriendly.checkmarks.item_${number}`)}</Tick>
        ))}
      </ul>
    </Explanation>
  );
}
