import {
  EMPTY,
  concat,
  defer,
  map,
  merge,
  of,
  scan,
  share,
  switchMap,
  takeUntil,
  takeWhile,
  tap,
  timer,
  type Observable,
} from 'rxjs';
import { sessionAddress } from 'core/api/start-requests';
import { address } from 'core/http/address';
import { AjaxErrorResult, SafeAjaxClient } from 'core/http/ajax-client';
import type { LoginReply, TokenReply } from 'core/records/session';
import { untilAnswered } from 'core/streams/until-answered';
import { platformTests } from 'platform/device';
import { AuthNativeCache, AuthWebCache, type AuthCache } from './auth-cache';
import {
  InitialAuthState,
  OfflineAuthState,
  cachedState,
  stateOfReply,
  unconfirmedState,
  withoutToken,
  type AuthInfo,
  type AuthState,
} from './auth-state';
import { pendingLogout, sendLogout } from './pending-logout';

/** How many milliseconds the backend may take to tell who is logged in, before the page goes on with what is known. */
const PATIENCE = 3000;

/** An answer, and what to go on with should it be late. */
const withPatience = (answer: Observable<AuthState>, known: AuthState) => {
  const answer$ = answer.pipe(share());
  const late$ = timer(PATIENCE).pipe(
    map(() => known),
    takeUntil(answer$),
  );
  return merge(late$, answer$);
};

/** An unreachable backend changes nothing about a session that the device holds; it only marks it. */
const combine = (shown: AuthState, next: AuthState) =>
  shown.fromCache && next.offline && !next.fromCache ? { ...shown, offline: true } : next;

/** Reads the session from the device and from the backend, and keeps the device's copy and the page's globals in step. */
export class AuthProxy$ {
  readonly InitialAuthState = InitialAuthState;
  private readonly device: AuthCache = platformTests.isAppBuild() ? new AuthNativeCache() : new AuthWebCache();
  /** Grows with every login, logout and change of account: answers to questions from before are dropped. */
  private epoch = 0;
  /** Who was last logged in on this page, unless they have logged out. */
  private last: AuthInfo | null = null;

  /** The device's copy first, then what the backend says. */
  getAuthInfoFromCacheOrApi(token: string | null): Observable<AuthState> {
    return this.whileCurrent(platformTests.isAppBuild() ? this.cacheApiSecond(token) : this.raceCacheAndApi(token)).pipe(
      tap((state) => this.store(state)),
    );
  }

  /** Another account or another session has begun. */
  renew() {
    this.epoch += 1;
  }

  /**
   * After a login the device's old copy is still shown but no longer stored, so that it can't undo the login. Until the
   * backend confirms the new session, the login's own reply stands for it.
   */
  confirmLogin(reply: LoginReply): Observable<AuthState> {
    this.renew();
    pendingLogout.forget();
    const ask = () => this.fromApi$(reply.authenticator.id).pipe(map((state) => (state.offline ? null : state)));
    const confirmed$ = this.resumeActing(reply).pipe(
      map((accountId) => unconfirmedState(reply, accountId)),
      switchMap((known) => withPatience(untilAnswered(ask, of(known)), known)),
    );
    const states = concat(this.cache$(), confirmed$);
    return this.whileCurrent(states).pipe(tap((state) => state.fromCache || this.store(state)));
  }

  cache$(): Observable<AuthState> {
    return this.device.fetchAuthInfo().pipe(map(cachedState));
  }

  /** What the backend says; nothing when there is no network. */
  fromApi$(token: string | null): Observable<AuthState> {
    const ask = () =>
      new SafeAjaxClient({ token })
        .get<TokenReply>(sessionAddress())
        .pipe(map((answer) => (answer instanceof AjaxErrorResult ? OfflineAuthState : stateOfReply(answer.response ?? {}))));
    return defer(() => (pendingLogout.isRemembered ? sendLogout().pipe(switchMap((done) => (done ? ask() : EMPTY))) : ask()));
  }

  store({ authInfo }: AuthState) {
    console.debug('AuthProxy$.store', withoutToken(authInfo));
    this.last = authInfo ?? this.last;
    this.setGlobals(authInfo);
    if (authInfo) this.device.cacheAuthInfo(authInfo).subscribe();
    else this.device.resetAuthInfo().subscribe();
  }

  /** At once, so that no other window goes on in the name of the account from before. */
  storeSwitch({ authInfo, ...state }: AuthState, accountId: string | null) {
    if (authInfo) this.store({ ...state, authInfo: { ...authInfo, accountId: accountId ?? authInfo.realAccountId } });
  }

  reset() {
    this.renew();
    this.last = null;
    this.setGlobals(null);
    this.device.resetAuthInfo().subscribe();
  }

  /** Browsers may drop the copy and keep the session's cookie: without one the backend is heard first, unless it is slow. */
  private raceCacheAndApi(token: string | null) {
    return this.cache$().pipe(
      switchMap((copy) => {
        // Somebody may have logged in anew in another window.
        const answer$ = this.fromApi$(copy.authInfo?.token ?? token);
        return copy.authInfo ? concat(of(copy), answer$) : withPatience(answer$, copy);
      }),
      scan(combine),
    );
  }

  /** Without any token there is nothing to ask for: the app knows no session but its own. */
  private cacheApiSecond(token: string | null) {
    return this.cache$().pipe(
      switchMap((cached) => {
        const known = token ?? cached.authInfo?.token;
        return concat(of(cached), known ? this.fromApi$(known) : EMPTY);
      }),
      scan(combine),
    );
  }

  /**
   * The account to go on with: an organizer whose session ended while they acted as a host does so as that host, whose page is
   * still open.
   */
  private resumeActing({ account, authenticator }: LoginReply): Observable<string> {
    const { accountId: id = account.id, realAccountId } = this.last ?? {};
    if (realAccountId !== account.id || id === realAccountId) return of(account.id);
    const client = new SafeAjaxClient({ token: authenticator.id });
    return client
      .post(address`/api/v1/account/current`, { id })
      .pipe(map((answer) => (answer instanceof AjaxErrorResult ? account.id : id)));
  }

  private whileCurrent(states: Observable<AuthState>) {
    const { epoch } = this;
    return states.pipe(takeWhile(() => this.epoch === epoch));
  }

  private setGlobals(authInfo: AuthInfo | null) {
    window.tdAuthToken = authInfo?.token ?? null;
    window.tdAccountId = authInfo?.accountId ?? null;
  }
}
