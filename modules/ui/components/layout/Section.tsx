import clsx from 'clsx';
import type { ReactNode } from 'react';
import { SectionHeader } from '../text/SectionHeader';
import { PageContainer } from './PageContainer';
import styles from './Section.module.css';

interface Props {
  title: ReactNode;
  /** One soft line under the title. */
  subtitle?: ReactNode;
  /** A link to all of them: beside the title, on a phone below the cards. */
  seeAll?: ReactNode;
  className?: string;
  children: ReactNode;
}

/** One subject of a page that has many, with its heading. */
export const Section = ({ title, subtitle, seeAll, className, children }: Props) => (
  <PageContainer component="section" className={clsx(styles.Section, className)}>
    <header className={styles.Head}>
      <SectionHeader>{title}</SectionHeader>
      {subtitle && <p className={styles.Subtitle}>{subtitle}</p>}
    </header>
    {children}
    {seeAll && <p className={styles.SeeAll}>{seeAll}</p>}
  </PageContainer>
);
