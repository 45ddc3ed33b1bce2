import { filter, merge } from 'rxjs';
import type { LoginReply } from 'core/records/session';
import { CQRS, ProcessManagerContainer } from 'core/streams/cqrs';
import { authCommandHandlers } from './auth-command-handlers';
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
import { LogoutEvent, type AuthEvent } from './auth-events';
import { AuthQueryProcessor$ } from './auth-query-processor';
import { returnsToKeptPage } from './account-left';
import { logoutsElsewhere, sessionsElsewhere } from './other-windows';

/** Each action runs at once and gives the stream of its events, which reach the session before the caller. */
export class AuthActions extends ProcessManagerContainer<AuthCommand, AuthEvent> {
  loginViaEmail = (email: string, password: string, companyName?: string) =>
    this.queue(new LoginViaEmailCommand(email, password, companyName));

  signup = (
    firstName: string,
    lastName: string,
    email: string,
    password: string,
    gender?: string | null,
    phoneNumber?: string,
    country?: string,
    companyName?: string,
  ) => this.queue(new SignupCommand({ firstName, lastName, email, gender, phoneNumber, country, companyName }, password));

  /** `companyName` is the partner under whose name somebody comes. */
  facebookLogin = (companyName?: string) => this.queue(new FacebookLoginCommand(companyName));
  googleLogin = (companyName?: string) => this.queue(new GoogleLoginCommand(companyName));
  /** The one action whose stream can fail. */
  appleLogin = (companyName?: string) => this.queue(new AppleLoginCommand(companyName));

  logout = () => this.queue(new LogoutCommand());
  /** An organizer acts as one of its hosts, … */
  becomePuppet = (id: string) => this.queue(new BecomePuppetCommand(id));
  /** … and as itself again. */
  becomeYourselfAgain = () => this.queue(new BecomeYourselfAgainCommand());
  /** Asks the backend whether the session still holds. */
  refreshSession = () => this.queue(new RefreshSessionCommand());
  resetPassword = (email: string) => this.queue(new ResetPasswordCommand(email));
  loginWithToken = (token: string) => this.queue(new LoginWithTokenCommand(token));
  loginWithAuthInfo = (authInfo: LoginReply) => this.queue(new LoginWithAuthInfoCommand(authInfo));
}

/** Logs people in and out. The session it leads to is `queries.authInfo$`. */
export class AuthService extends CQRS<AuthCommand, AuthEvent, AuthActions, AuthQueryProcessor$> {
  readonly logouts$ = this.source.pipe(filter((event) => event instanceof LogoutEvent));

  constructor() {
    super(new AuthActions(), new AuthQueryProcessor$(), ...authCommandHandlers());
    const news = merge(logoutsElsewhere(), sessionsElsewhere(), returnsToKeptPage());
    this.subscriptions.push(news.subscribe(this.bus));
  }
}
