import styles from './ExperienceDescription.module.css';
import { OnlineSectionTitle } from './OnlineSectionTitle';

/** What the host tells of the hour, a paragraph on each line. */
export const ExperienceDescription = ({ description }: { description: string }) => (
  <section>
    <OnlineSectionTitle title="What we are going" titleEnd="to do" />
    {description
      .split('\n')
      .filter(Boolean)
      .map((line, index) => (
        <p key={index} className={styles.Paragraph}>
          {line}
        </p>
      ))}
  </section>
);
