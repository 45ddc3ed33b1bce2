import { ExperienceSectionTitle } from 'modules/experience/components/sections/ExperienceSectionTitle';
import styles from './OnlineSectionTitle.module.css';

/** A heading that ends more quietly than it begins. */
export const OnlineSectionTitle = ({ title, titleEnd }: { title: string; titleEnd?: string }) => (
  <ExperienceSectionTitle>
    {title}
    {titleEnd && <span className={styles.TitleEnd}> {titleEnd}</span>}
  </ExperienceSectionTitle>
);
