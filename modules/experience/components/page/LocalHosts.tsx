import { lazy, Suspense } from 'react';
import { importWithRetry } from 'core/browser/import-with-retry';
import type { Experience } from 'core/records/experience';
import styles from './LocalHosts.module.css';

const MeetTheLocal = lazy(() => importWithRetry(() => import('../hosts/MeetTheLocal')));

/** The hosts of an experience that several lead. Few pages have them, and nobody begins with them. */
export const LocalHosts = ({ experience }: { experience: Experience }) => (
  <Suspense fallback={<div className={styles.Room} />}>
    <MeetTheLocal experience={experience} />
  </Suspense>
);
