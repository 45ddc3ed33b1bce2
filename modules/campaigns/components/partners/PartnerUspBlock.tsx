import type { ReactNode } from 'react';
import { Tick } from 'modules/experience/components/sections/Tick';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from './PartnerUspBlock.module.css';

/** What speaks for the partner's choice. */
export const PartnerUspBlock = ({ list, text }: { list: readonly string[]; text: ReactNode }) => (
  <PageContainer component="section" className={styles.PartnerUspBlock}>
    <div>
      <h2 className={styles.Title}>These experiences are:</h2>
      <ul className={styles.List}>
        {list.map((point) => (
          <Tick key={point}>{point}</Tick>
        ))}
      </ul>
    </div>
    <Paragraph className={styles.Paragraph}>{text}</Paragraph>
  </PageContainer>
);
