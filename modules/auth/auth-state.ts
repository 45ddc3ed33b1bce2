import type { LoginReply, TokenReply } from 'core/records/session';

/** Who is logged in. */
export interface AuthInfo {
  /** The account in use: a host's while an organizer acts as that host. */
  accountId: string;
  /** The person who logged in. */
  realAccountId: string;
  token: string;
}

export interface AuthState {
  /** True only before the first answer. */
  loading: boolean;
  /** True while the backend has not confirmed the state, or could not be reached. */
  offline: boolean;
  authInfo: AuthInfo | null;
  /** The state was read from the device. */
  fromCache?: true;
}

export const InitialAuthState: AuthState = { loading: true, offline: true, authInfo: null };
export const UnloggedAuthState: AuthState = { loading: false, offline: false, authInfo: null };
export const OfflineAuthState: AuthState = { loading: false, offline: true, authInfo: null };

export const cachedState = (authInfo: AuthInfo | null): AuthState => ({
  authInfo,
  fromCache: true,
  loading: false,
  offline: true,
});

/** The state that the token endpoint's answer stands for. */
export function stateOfReply({ current, loggedInAs, authenticator }: TokenReply): AuthState {
  if (!authenticator || !current || !loggedInAs) return UnloggedAuthState;
  return { loading: false, offline: false, authInfo: { accountId: current, realAccountId: loggedInAs, token: authenticator.id } };
}

/** A login that the token endpoint could not confirm yet. */
export const unconfirmedState = ({ account, authenticator }: LoginReply, accountId = account.id): AuthState => ({
  loading: false,
  offline: true,
  authInfo: { accountId, realAccountId: account.id, token: authenticator.id },
});

/** What may be printed of a session. */
export const withoutToken = (authInfo: AuthInfo | null) =>
  authInfo && { accountId: authInfo.accountId, realAccountId: authInfo.realAccountId };
