import type { ReactNode } from 'react';
import { Avatar } from 'modules/ui/components/pictures/Avatar';
import styles from './Review.module.css';

/** The host speaks to the guest. */
export const ReviewHeader = ({ photo, title, children }: { photo?: string; title: ReactNode; children?: ReactNode }) => (
  <header className={styles.Header}>
    <Avatar size={96} url={photo} />
    <div>
      <h1>{title}</h1>
      {children}
    </div>
  </header>
);
