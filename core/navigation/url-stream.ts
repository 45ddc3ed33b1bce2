import { Observable, debounceTime, distinctUntilChanged, filter, map, tap } from 'rxjs';
import { browserHistory } from './history';
import { withoutSecrets } from './secrets';

/** The path on screen, now and after every change that lasts for a moment. */
export const url$ = new Observable<void>((subscriber) => {
  subscriber.next();
  return browserHistory.listen(() => subscriber.next());
}).pipe(
  map(() => window.location.pathname),
  filter((path) => !!path && path !== 'undefined' && path !== 'null'),
  debounceTime(50),
  distinctUntilChanged(),
  tap((path) => console.log(`url$ ${withoutSecrets(path)}`)),
);
