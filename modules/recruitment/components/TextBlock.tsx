/*
 * Lays out a titled section with a list of parts, each drawn from whichever of icon, title and
 * content it has.
 */
import type { ReactNode } from 'react';
import { Section } from 'modules/ui/components/layout/Section';
import styles from './TextBlock.module.css';

interface Props {
  title: string;
  /**
   * The title, or else the content, is the key of a part, so it has to be unique within the block.
   */
  parts: readonly { title?: string; content?: string; icon?: ReactNode }[];
}

/** A few reasons side by side. */
export const TextBlock = ({ title, parts }: Props) => (
  <Section title={title}>
    <ul className={styles.Parts}>
      {parts.map((part) => (
        <li key={part.title ?? part.content}>
          {part.icon && <i className={styles.Icon}>{part.icon}</i>}
          {part.title && <h3>{part.title}</h3>}
          {part.content && <p>{part.content}</p>}
        </li>
      ))}
    </ul>
  </Section>
);
