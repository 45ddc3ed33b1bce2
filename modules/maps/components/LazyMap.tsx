import clsx from 'clsx';
import { useEffect, useEffectEvent, useRef } from 'react';
import { fetchPart } from 'core/browser/import-with-retry';
import { useInView } from 'core/browser/use-in-view';
import { question } from 'core/queries/question';
import { useLoad } from 'core/queries/use-load';
import { Loaded } from 'modules/page/components/Loaded';
import type { drawMap, MapOptions, Place } from 'platform/map';
import styles from './LazyMap.module.css';

interface Props extends MapOptions {
  /** What a reader hears of the map. */
  label: string;
  className?: string;
}

const mapDoor = question(() => fetchPart(() => import('platform/map')));

/** A map that is fetched when it comes near the visible part of the page. It takes its room from the start. */
export function LazyMap({ label, className, ...options }: Props) {
  const [watch, isNear] = useInView({ rootMargin: '500px 500px 1500px', triggerOnce: true });
  const door = useLoad(mapDoor(), { staleTime: Infinity, enabled: isNear });
  return (
    <section ref={watch} aria-label={label} className={clsx(styles.LazyMap, className)}>
      <Loaded from={door}>{({ drawMap }) => <DrawnMap drawMap={drawMap} {...options} />}</Loaded>
    </section>
  );
}

interface DrawnProps extends MapOptions {
  drawMap: typeof drawMap;
}

/** Once drawn, a map only moves to another place. */
function DrawnMap({ drawMap, ...options }: DrawnProps) {
  const { place, mark, onDrop } = options;
  const box = useRef<HTMLDivElement>(null);
  const map = useRef<ReturnType<typeof drawMap>>(null);
  const shown = useRef<Place>(place);
  const drop = useEffectEvent((dropped: Place) => onDrop?.(dropped));
  const draw = useEffectEvent(() => drawMap(box.current!, { ...options, onDrop: onDrop && drop }));

  useEffect(() => {
    try {
      map.current = draw();
    } catch (failure) {
      console.warn('Map error: ', failure); // its box stays empty
    }
    return () => {
      map.current?.remove();
      map.current = null;
    };
  }, [mark]);

  useEffect(() => {
    if (place !== shown.current) map.current?.moveTo(place);
    shown.current = place;
  }, [place]);

  return <div ref={box} className={styles.Drawing} />;
}
