/*
 * Lays out titled texts as articles and leaves out entries that have neither title nor content. An
 * entry with one of the two is still drawn, with the other element empty.
 */
import type { ReactNode } from 'react';
import styles from './ArticleList.module.css';

interface Article {
  title?: string;
  content?: ReactNode;
}

/** Short texts, each under its own title. */
export const ArticleList = ({ articles, articleClassName }: { articles: readonly Article[]; articleClassName?: string }) => (
  <div className={styles.Articles}>
    {articles.map(
      ({ title, content }, index) =>
        (title || content) && (
          <article key={`article-${index}`} className={articleClassName}>
            <h2 className={styles.Title}>{title}</h2>
            <div>{content}</div>
          </article>
        ),
    )}
  </div>
);
