/*
 * Sets the running text of articles: a subheading, a paragraph and a quotation. The quotation is
 * built on the paragraph, so a change to the paragraph's classes reaches quotations too.
 */
import clsx from 'clsx';
import type { ReactNode } from 'react';
import { Paragraph } from 'modules/ui/components/text/Paragraph';
import styles from './ArticleText.module.css';

export const ArticleSubTitle = ({ children }: { children: ReactNode }) => <h3 className={styles.ArticleSubTitle}>{children}</h3>;

interface Props {
  weight?: 'semi-bold';
  className?: string;
  children: ReactNode;
}

/**
 * The caller's className joins the module's own classes and doesn't replace them.
 */
export const ArticleParagraph = ({ weight, className, children }: Props) => (
  <Paragraph className={clsx(styles.Paragraph, weight === 'semi-bold' && styles.SemiBold, className)}>{children}</Paragraph>
);

export const ArticleQuote = ({ text, quotedBy }: { text?: string; quotedBy?: string }) => (
  <ArticleParagraph className={styles.QuoteParagraph}>
    <span className={styles.Quote}>“{text}”</span>
    {quotedBy && <span className={styles.QuotedBy}>- {quotedBy}</span>}
  </ArticleParagraph>
);
