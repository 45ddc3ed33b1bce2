import { EMPTY, catchError, distinctUntilChanged, map, switchMap, type Observable } from 'rxjs';
import { Logger } from 'core/http/logger';

/**
 * Goes on with something for as long as anybody is logged in. Another account changes nothing; what fails ends it until
 * the next login.
 */
export const whileLoggedIn = (accountId$: Observable<string | null>, name: string, work$: Observable<unknown>) =>
  accountId$
    .pipe(
      map(Boolean),
      distinctUntilChanged(),
      switchMap((isLoggedIn) =>
        isLoggedIn
          ? work$.pipe(
              catchError((failure: unknown) => {
                Logger.error(`${name} has ended`, String(failure));
                return EMPTY;
              }),
            )
          : EMPTY,
      ),
    )
    .subscribe();
