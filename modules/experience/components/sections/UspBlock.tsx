import { memo } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { useTranslation } from 'core/i18n/use-translation';
import { settings } from 'core/settings';
import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Tick } from './Tick';
import styles from './UspBlock.module.css';

const COVID_ARTICLE = `${settings.helpCenter}/hc/en-us/articles/coronavirus-information-for-guests`;

const CovidLink = () => (
  <a className={styles.CovidLink} href={COVID_ARTICLE} target="_blank" rel="noopener noreferrer">
    {useTranslation().t('USP.USPBlock.covidLink')} <ChevronIcon width={7} height={12} />
  </a>
);

/** What every experience promises. */
export const UspBlock = memo(function UspBlock() {
  const { t } = useTranslation();
  const isMobile = useIsMobile();
  return (
    <section className={styles.UspBlock}>
      <PageContainer className={styles.Columns}>
        <div>
          <p className={styles.SubTitle}>{t('USP.USPBlock.SubTitle')}</p>
          <h2 className={styles.Title}>
            {t('USP.USPBlock.TitleStart')} <span>{t('USP.USPBlock.TitleEnd')}</span>
          </h2>
          {!isMobile && <CovidLink />}
        </div>
        <ul className={styles.Points}>
          {([1, 2, 3] as const).map((number) => (
            <Tick key={number} className={styles.Point} title={t(`USP.USPBlock.USP${number}Title`)}>
              {t(`USP.USPBlock.USP${number}Text`)}
            </Tick>
          ))}
        </ul>
        {isMobile && <CovidLink />}
      </PageContainer>
    </section>
  );
});
