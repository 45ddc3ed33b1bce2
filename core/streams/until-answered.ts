import { EMPTY, concat, defaultIfEmpty, defer, of, switchMap, timer, type Observable } from 'rxjs';

const FIRST_PAUSE = 2000;
const LONGEST_PAUSE = 15_000;

/**
 * Asks again, after growing pauses, until there is an answer. Null or nothing is none; `meanwhile` is what to say as long
 * as it is missing.
 */
export const untilAnswered = <Answer>(
  ask: () => Observable<Answer | null>,
  meanwhile: Observable<Answer> = EMPTY,
  pause = FIRST_PAUSE,
): Observable<Answer> =>
  defer(ask).pipe(
    defaultIfEmpty(null),
    switchMap((answer) => {
      if (answer !== null) return of(answer);
      const again = timer(pause).pipe(switchMap(() => untilAnswered(ask, meanwhile, Math.min(pause * 2, LONGEST_PAUSE))));
      return concat(meanwhile, again);
    }),
  );
