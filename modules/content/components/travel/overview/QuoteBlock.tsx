/*
 * Shows a portrait beside a quotation and the name of its author, with the portrait at size 108 on
 * mobile and 184 elsewhere.
 */
import type { ReactNode } from 'react';
import { useIsMobile } from 'core/browser/use-is-mobile';
import { PageContainer } from 'modules/ui/components/layout/PageContainer';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './QuoteBlock.module.css';

interface Props {
  image: string;
  /**
   * Passed without quotation marks, as the component adds them. It may be markup as well as plain
   * text.
   */
  quote: ReactNode;
  author: string;
}

/** What somebody stands for, with their face. */
export const QuoteBlock = ({ image, quote, author }: Props) => (
  <div className={styles.Band}>
    <PageContainer className={styles.Container}>
      <Avatar url={image} size={useIsMobile() ? 108 : 184} className={styles.Portrait} />
      <blockquote>
        <p className={styles.Quote}>"{quote}"</p>
        <footer className={styles.Author}>{author}</footer>
      </blockquote>
    </PageContainer>
  </div>
);
