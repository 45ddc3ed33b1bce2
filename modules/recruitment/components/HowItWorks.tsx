/*
 * Lists the numbered steps towards hosting, with translated texts, and ends in a link to begin
 * that reports its position as `how-it-works`.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { buttonClass } from 'modules/ui/components/buttons/button-variants';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { BecomeHostCtaLink } from './BecomeHostCtaLink';
import styles from './HowItWorks.module.css';

/**
 * Each word is a part of two text keys, as in `stepOneTitle` and `stepOneText`, so a further step
 * needs both texts. The constant type lets the compiler check the composed keys. The number shown
 * comes from the position instead.
 */
const STEPS = ['One', 'Two', 'Three'] as const;

/** Three steps from an account to a host. */
export function HowItWorks() {
  const { t } = useTranslation();
  return (
    <section className={styles.HowItWorks}>
      <PageContainer>
        <h2 className={styles.Title}>{t('BecomeHostPage.HowItWorks.title')}</h2>
        <ol className={styles.Steps}>
          {STEPS.map((step, at) => (
            <li key={step}>
              <b aria-hidden>{at + 1}</b>
              <h3>{t(`BecomeHostPage.HowItWorks.step${step}Title`)}</h3>
              <p>{t(`BecomeHostPage.HowItWorks.step${step}Text`)}</p>
            </li>
          ))}
        </ol>
        <BecomeHostCtaLink position="how-it-works" className={buttonClass({ inverted: true })}>
          {t('BecomeHostPage.Common.letsGetStarted')}
        </BecomeHostCtaLink>
      </PageContainer>
    </section>
  );
}
