import { distinctUntilChanged, map, switchMap, takeUntil, tap, timer } from 'rxjs';
import { hub } from 'core/hub';
import { closestCity$ } from 'modules/search/closest-cities';

const LONG_ENOUGH = 6000;

/** Finds out where a device is that tells it, so that the search knows what is near. Gives back what ends it. */
export function followClosestCity() {
  const { permissions$, locationFunctions } = hub.appServices;
  const subscription = permissions$
    .pipe(
      map(({ location }) => location.gpsEnabled && location.inUse),
      distinctUntilChanged(),
      tap((isTold) => isTold && void locationFunctions.getLocation().catch(() => {})),
      switchMap(() => closestCity$),
      takeUntil(timer(LONG_ENOUGH)),
    )
    .subscribe({ error: () => {} });
  return () => subscription.unsubscribe();
}
