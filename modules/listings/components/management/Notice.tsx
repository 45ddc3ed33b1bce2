/*
 * Renders a highlighted remark that opens with "Please note:".
 */
import type { ReactNode } from 'react';
import { Strong } from 'modules/ui/components/text/Strong';
import styles from './Management.module.css';

interface Props {
  heading?: string;
  /**
   * Ends up inside a paragraph, so it should be text or inline elements.
   */
  children: ReactNode;
}

/** Something that hosts shouldn't overlook. */
export const Notice = ({ heading, children }: Props) => (
  <div className={styles.Notice}>
    {heading && <h3>{heading}</h3>}
    <p>
      <Strong weight="semi-bold">Please note:</Strong> {children}
    </p>
  </div>
);
