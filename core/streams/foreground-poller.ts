import { EMPTY, fromEvent, map, merge, of, startWith, switchMap, timer } from 'rxjs';

/**
 * Ticks when subscribed and once more after the interval. The phone's "resume" starts that over; its "pause" cancels the
 * pending tick. It never repeats by itself.
 */
export const foregroundPoller = (interval = 120_000) =>
  merge(
    fromEvent(document, 'resume').pipe(
      startWith(null),
      map(() => true),
    ),
    fromEvent(document, 'pause').pipe(map(() => false)),
  ).pipe(
    switchMap((inForeground) => (inForeground ? merge(of(0), timer(interval)) : EMPTY)),
    map(() => undefined),
  );
