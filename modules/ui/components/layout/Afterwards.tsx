import { startTransition, useEffect, useState, type ReactNode } from 'react';
import styles from './Afterwards.module.css';

let hasBegun = false;

/**
 * What lies below the first screen. The first page that has such a part draws it right after that screen, for which a slow
 * phone would otherwise keep people waiting. Later pages are drawn whole, so that going back finds the place that was left.
 */
export function Afterwards({ children }: { children: ReactNode }) {
  const [isDue, setIsDue] = useState(hasBegun);
  useEffect(() => {
    hasBegun = true;
    startTransition(() => setIsDue(true));
  }, []);
  return isDue ? children : <div className={styles.Room} />;
}
