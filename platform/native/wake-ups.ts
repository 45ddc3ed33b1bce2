import { Observable, share } from 'rxjs';
import { isAndroidPhone } from './device';

const INTERVAL = 14_400;
const ANY_NETWORK = 1;

/** One time that the phone has woken the app. It wants to know when the work is done. */
export interface WakeUp {
  finish(): void;
}

/** Apple's phones let an app fetch what is new. */
const fetches$ = new Observable<WakeUp>((subscriber) => {
  const plugin = window.phone!.backgroundFetch!;
  const woken = () => subscriber.next(plugin);
  const failed = (failure: unknown) => {
    plugin.finish();
    subscriber.error(failure);
  };
  plugin.configure(woken, failed, { stopOnTerminate: false, minimumFetchInterval: INTERVAL });
  return () => plugin.stop(woken, failed);
});

/** Androids run jobs, and ask for no word at their end. */
const jobs$ = new Observable<WakeUp>((subscriber) => {
  window.phone!.jobScheduler!.schedule(
    { interval: INTERVAL, requiredNetworkType: ANY_NETWORK, callback: () => subscriber.next({ finish: () => {} }) },
    () => console.log('JobScheduler started'),
    (failure) => console.error('JobScheduler', failure),
  );
});

/** The moments at which the phone wakes the app that isn't on screen. */
export const wakeUps$ = new Observable<WakeUp>((subscriber) => (isAndroidPhone() ? jobs$ : fetches$).subscribe(subscriber)).pipe(
  share(),
);
