/*
 * Lists the articles as buttons that scroll to them, numbered by their own step or else by their
 * place in the list, so a third article without a step shows 3.
 */
import { smoothly } from 'core/browser/prefers-reduced-motion';
import type { LearningArticle } from 'modules/learning/learning-content';
import styles from './ArticleIndex.module.css';

/**
 * Relies on the article view putting the same id on its element; without such an element nothing
 * happens.
 */
const scrollTo = (id: string) => document.getElementById(id)?.scrollIntoView({ behavior: smoothly() });

/** What a collection holds, each leading there. */
export const ArticleIndex = ({ articles }: { articles: readonly LearningArticle[] }) => (
  <ol className={styles.ArticleIndex}>
    {articles.map(({ id, step, title }, at) => (
      <li key={id}>
        <button type="button" onClick={() => scrollTo(id)}>
          <i aria-hidden>{step ?? at + 1}</i>
          <span>
            {step !== undefined && <span className={styles.Step}>STEP {step}: </span>}
            {title}
          </span>
        </button>
      </li>
    ))}
  </ol>
);
