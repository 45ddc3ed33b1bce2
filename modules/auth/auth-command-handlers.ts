/*
 * Turns the auth commands into the events that the session is folded from. A branch of the handler
 * sends a request, or none, and maps the answer to an event. Email, signup, token, Facebook and
 * Google logins share logIn, which reports the outcome to analytics and starts the bookkeeping of
 * a success; Apple's reply is handled in its own branch. A logout runs in a fixed order, telling
 * the other windows before its event is made.
 */
import { catchError, defer, from, map, of, switchMap, tap, type Observable } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { authEventCategory } from 'core/analytics/auth-event-category';
import { address, withQueryValues } from 'core/http/address';
import { AjaxErrorResult, SafeAjaxClient, type AjaxResponse } from 'core/http/ajax-client';
import { browserHistory } from 'core/navigation/history';
import type { LoginReply } from 'core/records/session';
import { nothing, type Handler } from 'core/streams/cqrs';
import { platformTests } from 'platform/device';
import { signInWithFacebook } from 'platform/sign-in/facebook';
import { signInWithGoogle } from 'platform/sign-in/google';
import { logInWithApple } from './apple-login';
import {
  AppleLoginCommand,
  BecomePuppetCommand,
  BecomeYourselfAgainCommand,
  FacebookLoginCommand,
  GoogleLoginCommand,
  LoginViaEmailCommand,
  LoginWithAuthInfoCommand,
  LoginWithTokenCommand,
  LogoutCommand,
  RefreshSessionCommand,
  ResetPasswordCommand,
  SignupCommand,
  type AuthCommand,
} from './auth-commands';
import {
  AuthErrorEvent,
  AuthSuccessEvent,
  LogoutEvent,
  PasswordResetEvent,
  RefreshEvent,
  SwitchEvent,
  type AuthEvent,
} from './auth-events';
import { onLoginSuccess, type LoginMethod } from './login-bookkeeping';
import { tellOtherWindows } from './other-windows';
import { sendLogout } from './pending-logout';

/**
 * The client hands a failed request over as an AjaxErrorResult value, so the code has to test the
 * answer's class as well as catch what is thrown.
 */
type Reply = AjaxResponse<LoginReply> | AjaxErrorResult;

const track = (action: string, label?: string) => Analytics.track(authEventCategory(), action, label);

/** The event of a login's answer, with its reports. */
const logIn = (replies: Observable<Reply>, action: 'Log in' | 'Sign up', method: LoginMethod): Observable<AuthEvent> =>
  replies.pipe(
    map((reply) => (reply instanceof AjaxErrorResult ? new AuthErrorEvent(reply.error) : new AuthSuccessEvent(reply.response))),
    catchError((failure: unknown) => of(new AuthErrorEvent(failure))),
    tap((event) => {
      track(action, event instanceof AuthSuccessEvent ? method : 'Error');
      // Not awaited: the event goes on to the session while the bookkeeping may still run.
      if (event instanceof AuthSuccessEvent) void onLoginSuccess(event.result, method);
    }),
  );

/**
 * A key is also the last part of the backend's address and the method in the login's reports, so a
 * new service needs a key that suits both.
 */
const SERVICES = { facebook: signInWithFacebook, google: signInWithGoogle };

/** Asks the service who somebody is, and our backend to log that person in. */
function logInThrough(service: keyof typeof SERVICES, client: SafeAjaxClient, companyName?: string): Observable<AuthEvent> {
  // Deferred, so the service is asked on subscription, and a sign-in that throws or rejects
  // reaches the catchError below.
  return defer<Promise<{ email: string }>>(SERVICES[service]).pipe(
    switchMap((answer) => {
      // The answer is spread last, so a companyName of its own would win inside info, though not
      // in the outer body.
      const body = { email: answer.email.trim(), companyName, info: { companyName, ...answer } };
      return logIn(client.post(address`/api/v1/authentication/${service}`, body), 'Log in', service);
    }),
    catchError((failure: unknown) => {
      // Reached when the sign-in itself fails or its answer can't be used; logIn has already
      // turned a failed backend request into an event.
      const event = new AuthErrorEvent(failure);
      if (service === 'google' && platformTests.isAppBuild()) track('Google login error', event.error);
      return of(event);
    }),
  );
}

function resetPassword(client: SafeAjaxClient, email: string): Observable<AuthEvent> {
  return client.post<{ error?: string } | null>(address`/reset/`, { email }).pipe(
    map((reply) => {
      if (reply instanceof AjaxErrorResult) return new AuthErrorEvent(reply.error);
      // A request that succeeded can still carry a refusal: { error: 'EmailUnknown' } becomes an
      // AuthErrorEvent, while null or a body without an error means success.
      return reply.response?.error ? new AuthErrorEvent(reply.response.error) : new PasswordResetEvent();
    }),
    tap((event) => (event instanceof AuthErrorEvent ? track('Error', event.pretty()) : track('Reset password'))),
  );
}

function logOut(): Observable<AuthEvent> {
  // The steps run when sendLogout emits: other windows first, then the app's way to the start
  // page, then the event that ends the session here.
  return sendLogout().pipe(
    tap(tellOtherWindows),
    tap(() => platformTests.isAppBuild() && browserHistory.push('/')),
    map(() => new LogoutEvent()),
  );
}

/**
 * After a refused switch the session is only read again; after a successful one the SwitchEvent
 * carries the new account's id, or null for one's own.
 */
const switched = (reply: object, accountId: string | null) =>
  reply instanceof AjaxErrorResult ? new RefreshEvent() : new SwitchEvent(accountId);

/** Carries the commands out. The requests go without a token of their own: the cookie tells who acts. */
export function authCommandHandlers(): Handler<AuthCommand, AuthEvent>[] {
  const client = new SafeAjaxClient();
  const handle = (command: AuthCommand): Observable<AuthEvent> => {
    if (command instanceof LoginViaEmailCommand) {
      const { email, password, companyName } = command;
      const body = { username: email.trim(), password, companyName };
      return logIn(client.post(address`/api/v1/authentication/userpass`, body), 'Log in', 'Email');
    }
    if (command instanceof SignupCommand) {
      const body = { ...command.fields, password: command.password };
      return logIn(client.post(address`/api/v1/authentication/signup`, body), 'Sign up', 'Email');
    }
    if (command instanceof LoginWithTokenCommand) {
      const url = withQueryValues(address`/api/v1/authentication/tokenlogin`, { logintoken: command.token });
      return logIn(client.post(url), 'Log in', 'PasswordToken');
    }
    if (command instanceof FacebookLoginCommand) return logInThrough('facebook', client, command.companyName);
    if (command instanceof GoogleLoginCommand) return logInThrough('google', client, command.companyName);
    if (command instanceof AppleLoginCommand) {
      return from(logInWithApple(command.companyName)).pipe(
        tap((reply) => void onLoginSuccess(reply, 'Apple')),
        map((reply) => new AuthSuccessEvent(reply)),
      );
    }
    if (command instanceof LoginWithAuthInfoCommand) return of(new AuthSuccessEvent(command.authInfo));
    if (command instanceof LogoutCommand) return logOut();
    if (command instanceof BecomePuppetCommand) {
      const { id } = command;
      return client.post(address`/api/v1/account/current`, { id }).pipe(map((reply) => switched(reply, id)));
    }
    if (command instanceof BecomeYourselfAgainCommand) {
      return client.post(address`/api/v1/account/reset`).pipe(map((reply) => switched(reply, null)));
    }
    if (command instanceof RefreshSessionCommand) return of(new RefreshEvent());
    if (command instanceof ResetPasswordCommand) return resetPassword(client, command.email);
    // Reached by a command that none of the branches knows.
    return nothing;
  };
  return [handle];
}
