import { useEffect, useEffectEvent } from 'react';
import { useInView } from 'core/browser/use-in-view';

/** Stands after the list and asks for more before the guest gets there. */
export function LoadMoreTrigger({ onLoadMore }: { onLoadMore: () => void }) {
  const [watch, isNear] = useInView({ rootMargin: '1000px 0px' });
  const load = useEffectEvent(onLoadMore);
  useEffect(() => {
    // A page rendered for search engines holds what its address names.
    if (isNear && !window.isPreRender) load();
  }, [isNear]);
  return <div ref={watch} />;
}
