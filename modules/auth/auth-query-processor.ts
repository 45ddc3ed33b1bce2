/*
 * Keeps the current session as a stream of states, folded from auth events and refresh ticks. For
 * most of them the reducer asks AuthProxy$ for a stream of next states. The proxy counts epochs to
 * drop answers to questions from before a login, logout or switch, so the order of the calls to it
 * matters.
 */
import deepEqual from 'fast-deep-equal';
import {
  concat,
  distinctUntilChanged,
  filter,
  map,
  merge,
  of,
  shareReplay,
  switchMap,
  throttleTime,
  type Observable,
} from 'rxjs';
import { QueryProcessor } from 'core/streams/cqrs';
import { foregroundPoller } from 'core/streams/foreground-poller';
import { watchActivity } from 'platform/activity';
import {
  AuthErrorEvent,
  AuthSuccessEvent,
  LogoutEvent,
  PasswordResetEvent,
  RefreshEvent,
  SwitchEvent,
  type AuthEvent,
} from './auth-events';
import { AuthProxy$ } from './auth-proxy';
import { InitialAuthState, UnloggedAuthState, type AuthState } from './auth-state';

/**
 * Unlike a RefreshEvent, a tick doesn't renew the epoch, so it doesn't make earlier answers stale.
 */
class RefreshTick {}

/** The polls of the foreground, and every return of the user to the page. */
const refreshTicks = () =>
  merge(
    foregroundPoller(),
    watchActivity().pipe(
      throttleTime(500),
      filter((activity) => activity === 'focus' || activity === 'wakeup'),
    ),
  ).pipe(map(() => new RefreshTick()));

/** Folds the events of the auth commands into the session. */
export class AuthQueryProcessor$ extends QueryProcessor<AuthEvent> {
  private readonly proxy = new AuthProxy$();
  readonly authInfo$: Observable<AuthState>;

  constructor() {
    super();
    // A poll that brings an equal state emits nothing. Late subscribers get the latest state, and
    // the source is left when the last one goes.
    this.authInfo$ = this.reduce<AuthState, RefreshTick>(
      (event, state) => this.reducer(event, state),
      InitialAuthState,
      refreshTicks(),
    ).pipe(distinctUntilChanged(deepEqual), shareReplay({ bufferSize: 1, refCount: true }));
  }

  private reducer(event: AuthEvent | RefreshTick, state: AuthState): AuthState | Observable<AuthState> {
    console.debug('AuthQueryProcessor$ returning', event.constructor.name);
    const token = state.authInfo?.token ?? null;
    if (event instanceof RefreshTick) return this.proxy.getAuthInfoFromCacheOrApi(token);
    if (event instanceof RefreshEvent) {
      // Must come before the read below, which remembers the epoch it starts in: renewed
      // afterwards, it would drop its own states.
      this.proxy.renew();
      // Stored first, as the read below starts from the device's copy.
      if (event instanceof SwitchEvent) this.proxy.storeSwitch(state, event.accountId);
      return this.proxy.getAuthInfoFromCacheOrApi(token);
    }
    if (event instanceof AuthSuccessEvent) return this.proxy.confirmLogin(event.result);
    if (event instanceof PasswordResetEvent || event instanceof AuthErrorEvent) return this.afterFailure();
    if (event instanceof LogoutEvent) {
      this.proxy.reset();
      return UnloggedAuthState;
    }
    return state;
  }

  /** Nobody is logged in by a failed login; but who was logged in before it still is. */
  private afterFailure() {
    const before = this.proxy.cache$().pipe(
      filter(({ authInfo }) => !!authInfo),
      switchMap(({ authInfo }) => this.proxy.getAuthInfoFromCacheOrApi(authInfo!.token)),
    );
    // With no session on the device this ends at the unlogged state; otherwise the earlier session
    // follows it.
    return concat(of(UnloggedAuthState), before);
  }
}
