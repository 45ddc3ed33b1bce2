/*
 * Sets out a partner's selling points as a ticked list, with a paragraph of text beside them. The
 * points are translated here, while the paragraph is left to PartnerText, which gets the whole
 * usps object along with the text.
 */
import { useTranslation } from 'core/i18n/use-translation';
import { PartnerText } from 'modules/experience/components/suggestions/PartnerText';
import type { B2BPartner } from 'modules/experience/partners';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import { Tick } from 'modules/ui/components/text/Tick';
import styles from './PartnerUspBlock.module.css';

/** What speaks for the partner's choice. */
export function PartnerUspBlock({ usps }: Pick<B2BPartner, 'usps'>) {
  // Each point is a translation key and also the React key, so a partner's list mustn't repeat
  // one.
  const { t } = useTranslation();
  return (
    <PageContainer component="section" className={styles.PartnerUspBlock}>
      <div>
        <h2 className={styles.Title}>{t('Partners.Landing.points')}</h2>
        <ul className={styles.List}>
          {usps.list.map((point) => (
            <Tick key={point}>{t(point)}</Tick>
          ))}
        </ul>
      </div>
      <Paragraph className={styles.Paragraph}>
        <PartnerText text={usps.text} usps={usps} />
      </Paragraph>
    </PageContainer>
  );
}
