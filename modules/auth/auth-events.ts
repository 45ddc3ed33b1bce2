import type { AjaxError } from 'rxjs/ajax';
import type { LoginReply } from 'core/records/session';
import { hide } from './hide';

/** What came of a command. */
export abstract class AuthEvent {}

export class AuthSuccessEvent extends AuthEvent {
  declare readonly result: LoginReply;

  constructor(result: LoginReply) {
    super();
    hide(this, { result });
  }
}

const PRETTY_TEXTS = [
  ['HasFacebookLogin', 'This email was registered through Facebook. Please log in through Facebook again'],
  ['IncorrectPassword', 'Your password does not match with your email'],
  ['EmailUnknown', 'Email does not exist. Please use an existing email or sign up below'],
  ['EmailAddressAlreadyRegistered', 'Email address already in use. Please log in below'],
  ['EmailAddressInvalid', 'Please fill in a valid email address'],
  [
    'IsOtherGuestThatNeedsActivation',
    'Follow the activation link you received in your inbox at the time of the booking in order to login/signup',
  ],
  ['User cancelled', 'Facebook login was rejected by you. Please login with Facebook or with email to proceed.'],
] as const;

/** The text of a failure: the backend's own when it sent one. */
function textOf(failure: unknown) {
  const body = (failure as AjaxError | undefined)?.response as { error?: unknown } | null | undefined;
  if (typeof body?.error === 'string') return body.error;
  return failure === undefined || failure === null ? undefined : failure instanceof Error ? failure.message : String(failure);
}

export class AuthErrorEvent extends AuthEvent {
  declare readonly errorInput: unknown;
  readonly error: string | undefined;

  constructor(errorInput?: unknown) {
    super();
    hide(this, { errorInput });
    this.error = textOf(errorInput);
  }

  /** What forms show. */
  pretty() {
    return PRETTY_TEXTS.find(([code]) => this.error?.includes(code))?.[1] ?? this.error;
  }
}

export class LogoutEvent extends AuthEvent {}
/** Another account is in use: the session must be read again. */
export class RefreshEvent extends AuthEvent {}
export class PasswordResetEvent extends AuthEvent {}
