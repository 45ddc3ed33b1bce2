/*
 * Names what a person can ask of the session, each wish as a class that the handler recognises
 * with instanceof. Ordinary data are readonly constructor parameters; secrets go through
 * defineHidden instead, after super().
 */
import type { LoginReply } from 'core/records/session';
import { defineHidden } from './define-hidden';

/** What somebody asked for. Passwords and tokens stay out of whatever prints a command. */
export abstract class AuthCommand {}

export class LoginViaEmailCommand extends AuthCommand {
  /**
   * Only the type is declared here, and no field is emitted; the value arrives through
   * defineHidden in the constructor. The same holds for the other declared properties below.
   */
  declare readonly password: string;

  constructor(
    readonly email: string,
    password: string,
    readonly companyName?: string,
  ) {
    super();
    defineHidden(this, { password });
  }
}

export interface SignupFields {
  firstName: string;
  lastName: string;
  email: string;
  gender?: string | null;
  phoneNumber?: string;
  country?: string;
  companyName?: string;
}

/**
 * The password stands apart from fields, which is an ordinary property and shows up when the
 * command is printed.
 */
export class SignupCommand extends AuthCommand {
  declare readonly password: string;

  constructor(
    readonly fields: SignupFields,
    password: string,
  ) {
    super();
    defineHidden(this, { password });
  }
}

/** Somebody wants to sign in with an account elsewhere. */
abstract class ServiceLoginCommand extends AuthCommand {
  constructor(readonly companyName?: string) {
    super();
  }
}

/**
 * These three have the same shape, so only their class tells the handler which service to ask.
 */
export class FacebookLoginCommand extends ServiceLoginCommand {}
export class GoogleLoginCommand extends ServiceLoginCommand {}
export class AppleLoginCommand extends ServiceLoginCommand {}

export class LogoutCommand extends AuthCommand {}

export class BecomePuppetCommand extends AuthCommand {
  constructor(readonly id: string) {
    super();
  }
}

export class BecomeYourselfAgainCommand extends AuthCommand {}
export class RefreshSessionCommand extends AuthCommand {}

export class ResetPasswordCommand extends AuthCommand {
  constructor(readonly email: string) {
    super();
  }
}

export class LoginWithTokenCommand extends AuthCommand {
  declare readonly token: string;

  constructor(token: string) {
    super();
    defineHidden(this, { token });
  }
}

/** A login that was carried out elsewhere. */
export class LoginWithAuthInfoCommand extends AuthCommand {
  declare readonly authInfo: LoginReply;

  constructor(authInfo: LoginReply) {
    super();
    defineHidden(this, { authInfo });
  }
}
