/** The answer of the token endpoint. Without `authenticator` nobody is logged in. */
export interface TokenReply {
  /** The account in use. */
  current?: string;
  /** The person who logged in. */
  loggedInAs?: string;
  authenticator?: { id: string };
}

/** The answer of every way to log in. */
export interface LoginReply {
  authenticator: { id: string };
  account: { id: string };
}

/** Why a login was refused. Any other text is shown as it is. */
export interface LoginRefusal {
  error: string;
}
