/*
 * Merges the resize signals of the window and one element with page-ready and orientation events
 * into a stream that is kept per target. All streams share one orientation listener, made with the
 * first of them. Entries are never removed, and with `refCount: false` a stream goes on listening
 * after its last subscriber has left.
 */
import {
  asapScheduler,
  auditTime,
  delay,
  fromEvent,
  merge,
  of,
  share,
  shareReplay,
  subscribeOn,
  tap,
  type Observable,
} from 'rxjs';

type Target = Window | Element;

const orientation$ = () => fromEvent(window, 'orientationchange').pipe(share());
let turned: Observable<Event> | undefined;
const streams = new Map<Target | undefined, Observable<unknown>>();

/** Signals that a target may have another size: at most one in 200 ms, the latest replayed. One stream per target. */
export function resize$(target?: Target): Observable<unknown> {
  const known = streams.get(target);
  if (known) return known;
  turned ??= orientation$();
  const signals: Observable<unknown>[] = [
    of('init'),
    fromEvent(document, 'ready'),
    fromEvent(document, 'deviceready'),
    fromEvent(target ?? window, 'resize'),
    fromEvent(window, 'resize'),
    turned,
    turned.pipe(delay(200)),
    turned.pipe(delay(500)),
  ];
  // "init" counts as a signal too, so the first value comes about 200 ms after the first
  // subscription, even if nothing was resized.
  const stream = merge(...signals.map((signal) => signal.pipe(subscribeOn(asapScheduler)))).pipe(
    auditTime(200),
    tap((signal) => console.debug('onResize', signal)),
    shareReplay({ bufferSize: 1, refCount: false }),
  );
  streams.set(target, stream);
  return stream;
}
