import { useEffect, useEffectEvent } from 'react';
import { useInView } from 'core/browser/use-in-view';
import { LoadFailed } from 'modules/page/components/Loaded';
import { LoadingDots } from 'modules/ui/components/layout/LoadingDots';
import styles from './NextPage.module.css';

interface Props {
  isLoading: boolean;
  /** The last page didn't come. Nobody but the reader asks for it again. */
  hasFailed: boolean;
  hasNextPage: boolean;
  fetchNextPage: () => void;
  /** The next page will stand above what is there. */
  above?: boolean;
}

/** The end of a list that goes on: it asks for more when it comes near. */
export function NextPage({ above, ...paging }: Props) {
  const end = <End {...paging} />;
  const isHeld = above && !paging.hasFailed && (paging.isLoading || paging.hasNextPage);
  return isHeld ? <div className={styles.Above}>{end}</div> : end;
}

function End({ isLoading, hasFailed, hasNextPage, fetchNextPage }: Omit<Props, 'above'>) {
  if (isLoading) return <LoadingDots />;
  if (hasFailed) return <LoadFailed retry={fetchNextPage} />;
  return hasNextPage ? <Sensor onNear={fetchNextPage} /> : null;
}

/** Tells once that it has come near. A list that has grown gets a new one. */
function Sensor({ onNear }: { onNear: () => void }) {
  const [watch, isNear] = useInView();
  const tell = useEffectEvent(onNear);
  useEffect(() => {
    if (isNear) tell();
  }, [isNear]);
  return <div ref={watch} className={styles.Sensor} />;
}
