import { filter, firstValueFrom, lastValueFrom, timeout, type Observable } from 'rxjs';
import { authenticationApi } from 'core/api/authentication';
import { wasRefused } from 'core/http/api-client';
import { hub } from 'core/hub';
import { ReadableError } from 'core/i18n/failure-text';
import { AuthErrorEvent, type AuthEvent } from './auth-events';
import { onLoginSuccess } from './login-bookkeeping';

const PATIENCE = 15_000;

/** Waits until a login has led to a session. Rejects with what forms show; the failure itself is the cause. */
export async function untilLoggedIn(events: Observable<AuthEvent>) {
  const event = await lastValueFrom(events).catch((failure: unknown) => new AuthErrorEvent(failure));
  if (event instanceof AuthErrorEvent) throw new ReadableError(event.pretty(), { cause: event.errorInput });
  await firstValueFrom(hub.accountId$.pipe(filter(Boolean), timeout(PATIENCE)));
}

/**
 * Logs somebody in who hasn't asked for it, unless their address and password don't belong together. Such a refusal is no failed
 * log-in for anybody who counts them.
 */
export async function hasLoggedIn(...account: Parameters<typeof authenticationApi.logIn>) {
  try {
    const reply = await authenticationApi.logIn(...account);
    void onLoginSuccess(reply, 'Email');
    await untilLoggedIn(hub.authService.actions.loginWithAuthInfo(reply));
    return true;
  } catch (failure) {
    if (wasRefused(failure)) return false;
    throw failure;
  }
}

/**
 * Waits until a sign-up has led to a session. Who hears that there is such an account may have opened it a moment ago, by a
 * request whose answer got lost: then it lets them in.
 */
export async function untilSignedUp(events: Observable<AuthEvent>, ...account: Parameters<typeof hasLoggedIn>) {
  try {
    await untilLoggedIn(events);
  } catch (failure) {
    const { error } = new AuthErrorEvent((failure as Error).cause);
    if (!error?.includes('EmailAddressAlreadyRegistered') || !(await hasLoggedIn(...account))) throw failure;
  }
}

/** For a form that is about to be replaced: it keeps its working look until then. */
export const untilReplaced = () => new Promise<never>(() => {});
