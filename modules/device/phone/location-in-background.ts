import deepEqual from 'fast-deep-equal';
import {
  EMPTY,
  catchError,
  distinctUntilChanged,
  filter,
  firstValueFrom,
  map,
  shareReplay,
  switchMap,
  type Observable,
} from 'rxjs';
import { backgroundLocation } from 'platform/native/background-location';
import type { PermissionState } from '../app-services';
import { toPoint, type LocationInBackground } from '../location';

/** Follows the phone while the app isn't on screen, once that is allowed. Undefined for phones that can't. */
export function locationInBackground(permissions$: Observable<PermissionState>): LocationInBackground | undefined {
  if (!backgroundLocation.isThere()) return undefined;
  const configured$ = permissions$.pipe(
    filter(({ location }) => location.background),
    switchMap(backgroundLocation.configure),
    shareReplay(1),
  );
  return {
    points$: configured$.pipe(
      switchMap(() => backgroundLocation.positions$),
      map(toPoint),
      distinctUntilChanged(deepEqual),
      catchError((failure: unknown) => {
        console.log('BackgroundLocation - configure', failure);
        return EMPTY;
      }),
    ),
    async locate() {
      await firstValueFrom(configured$);
      return toPoint(await backgroundLocation.locate());
    },
  };
}
