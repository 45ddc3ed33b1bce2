import { Translator } from 'core/i18n/translator';
import type { LoginReply } from 'core/records/session';
import { defineHidden } from './define-hidden';

/** What came of a command. */
export abstract class AuthEvent {}

export class AuthSuccessEvent extends AuthEvent {
  declare readonly result: LoginReply;

  constructor(result: LoginReply) {
    super();
    defineHidden(this, { result });
  }
}

/** The first code that a refusal contains tells what forms show. */
const REFUSALS = [
  ['HasFacebookLogin', 'Forms.Refusals.HasFacebookLogin'],
  ['IncorrectPassword', 'Forms.Refusals.IncorrectPassword'],
  ['EmailUnknown', 'Forms.Refusals.EmailUnknown'],
  ['EmailAddressAlreadyRegistered', 'Forms.Refusals.EmailAddressAlreadyRegistered'],
  ['EmailAddressInvalid', 'Forms.Refusals.EmailAddressInvalid'],
  ['IsOtherGuestThatNeedsActivation', 'Forms.Refusals.IsOtherGuestThatNeedsActivation'],
  ['User cancelled', 'Forms.Refusals.UserCancelled'],
] as const;

interface RefusedRequest {
  /** The body, by the name that either of our two request clients has for it. */
  response?: { error?: unknown } | null;
  responseJson?: { error?: unknown } | null;
  /** 0 when the request found no network. */
  status?: number | string;
}

/** The backend's own word for a refusal. */
function codeOf(failure: unknown) {
  const { response, responseJson } = (failure ?? {}) as RefusedRequest;
  const code = (response ?? responseJson)?.error;
  return typeof code === 'string' ? code : undefined;
}

function textOf(failure: unknown) {
  if (failure === undefined || failure === null) return undefined;
  return failure instanceof Error ? failure.message : String(failure);
}

export class AuthErrorEvent extends AuthEvent {
  declare readonly errorInput: unknown;
  readonly error: string | undefined;

  constructor(errorInput?: unknown) {
    super();
    defineHidden(this, { errorInput });
    this.error = codeOf(errorInput) ?? textOf(errorInput);
  }

  /** What forms show. */
  pretty() {
    const refusal = REFUSALS.find(([code]) => this.error?.includes(code));
    if (refusal) return Translator.i18n(refusal[1]);
    const { status } = (this.errorInput ?? {}) as RefusedRequest;
    if (status === 0) return Translator.i18n('UserEnvironment.Common.noInternetConnection');
    if (typeof status !== 'number') return this.error;
    // What a broken server says is for nobody, and without a word of the backend there is nothing to say.
    return (status < 500 && codeOf(this.errorInput)) || Translator.i18n('Errors.general');
  }
}

export class LogoutEvent extends AuthEvent {}
/** The session must be read again. */
export class RefreshEvent extends AuthEvent {}
/** An organizer acts as a host, or as themselves again: null. */
export class SwitchEvent extends RefreshEvent {
  constructor(readonly accountId: string | null) {
    super();
  }
}
export class PasswordResetEvent extends AuthEvent {}
