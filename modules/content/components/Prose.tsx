import type { ComponentProps } from 'react';
import styles from './Prose.module.css';
import { RichTextView } from 'modules/page/components/RichTextView';

/** An editor's text that stands by itself: with room between its paragraphs, and with its lists and tables. */
export const Prose = (text: ComponentProps<typeof RichTextView>) => (
  <div className={styles.Prose}>
    <RichTextView {...text} />
  </div>
);
