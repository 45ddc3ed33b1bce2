import { ChevronIcon } from 'modules/icons/components/ChevronIcon';
import { Link } from 'modules/ui/components/buttons/Link';
import type { HostQuiz } from 'modules/learning/host-quizzes';
import styles from './EducationalContent.module.css';

/** What to read before a quiz, or before trying again. */
export const EducationalContent = ({ links }: { links: HostQuiz['educationalContent'] }) => (
  <ul className={styles.EducationalContent}>
    {links.map(({ name, url }) => (
      <li key={url}>
        <Link to={url}>
          {name} <ChevronIcon width={6} height={10} />
        </Link>
      </li>
    ))}
  </ul>
);
