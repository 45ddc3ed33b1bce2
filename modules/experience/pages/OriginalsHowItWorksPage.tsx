/*
 * Explains in three ordered steps how a guest comes to a tour: choose a theme, pick a local,
 * personalize. The order of the list items is the order of the steps, so it carries meaning.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { Explanation } from '../components/explanations/Explanation';
import styles from '../components/explanations/Explanation.module.css';

export default function OriginalsHowItWorksPage() {
  const { t } = useTranslation();
  return (
    <Explanation title="Tavendi Originals" picture="city">
      <p className={styles.Subtitle}>{t('OriginalsHowitWorks.Content.enjoyHeartCity')}</p>
      <ol className={styles.Steps}>
        <li>{t('ExperiencePage.HowItWorks.chooseTourTheme')}</li>
        <li>{t('ExperiencePage.HowItWorks.pickFavoriteLocal')}</li>
        <li>{t('ExperiencePage.HowItWorks.personalizeTour')}</li>
      </ol>
    </Explanation>
  );
}
