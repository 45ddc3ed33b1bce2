/** What our backend wants to know of somebody who signed in with Google. */
export interface GoogleInfo {
  accessToken: string;
  /** Seconds; told by browsers. */
  expiresIn?: number;
  /** Told by phones. */
  refreshToken?: string;
  email: string;
  /** The ID token, which proves who somebody is. */
  userID: string;
}

/** … and with Apple. */
export interface AppleInfo {
  authorization: { code: string; id_token: string; state?: string };
  /** Apple's phones tell it at the first sign-in only; browsers never do. */
  user?: { email: string; name: { firstName: string; middleName: string; lastName: string } } | null;
}
