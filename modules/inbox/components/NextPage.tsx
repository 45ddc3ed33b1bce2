import clsx from 'clsx';
import { useEffect, useEffectEvent } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { LoadFailed } from 'modules/page/components/Loaded';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './NextPage.module.css';

interface Props {
  isLoading: boolean;
  /** Why the last page didn't come. Nobody but the reader asks for it again. */
  error?: unknown;
  hasNextPage: boolean;
  fetchNextPage: () => void;
  /** The next page will stand above what is there. */
  above?: boolean;
}

/** The end of a list that goes on: it asks for more when it comes near. */
export function NextPage({ isLoading, error, hasNextPage, fetchNextPage, above }: Props) {
  if (isLoading) return <LoadingDots />;
  if (error) return <LoadFailed retry={fetchNextPage} />;
  return hasNextPage ? <Sensor above={above} onNear={fetchNextPage} /> : null;
}

/** Tells once that it has come near. A list that has grown gets a new one. */
function Sensor({ above, onNear }: { above?: boolean; onNear: () => void }) {
  const [watch, isNear] = useInView();
  const tell = useEffectEvent(onNear);
  useEffect(() => {
    if (isNear) tell();
  }, [isNear]);
  return <div ref={watch} className={clsx(styles.Sensor, above && styles.Above)} />;
}
