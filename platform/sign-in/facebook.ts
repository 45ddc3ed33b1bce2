import { facebookClient } from './facebook-client';
import { SignInError } from './sign-in-error';

export interface FacebookStatus {
  /** "connected", "not_authorized", "no_permission", or another word for "nobody". */
  status?: string;
  authResponse?: { accessToken: string; expiresIn: number | string; userID: string } | null;
}

export interface FacebookClient {
  /** Fetches what has to be there at the press, so that its window isn't blocked. */
  prepare(): Promise<unknown>;
  getLoginStatus(): Promise<FacebookStatus>;
  login(): Promise<FacebookStatus>;
  getEmail(): Promise<string | undefined>;
}

const isKnown = ({ status, authResponse }: FacebookStatus) =>
  !!authResponse && (status === 'connected' || status === 'not_authorized');

export const prepareFacebook = () => facebookClient.prepare();

/** Lets somebody sign in with Facebook, and tells what our backend wants to know of it. */
export async function signInWithFacebook() {
  const before = await facebookClient.getLoginStatus();
  const { status, authResponse } = isKnown(before) ? before : await facebookClient.login();
  if (status === 'not_authorized') throw new SignInError('Please authenticate this app in Facebook', status);
  if (status === 'no_permission') throw new SignInError('No email address', status);
  if (status !== 'connected' || !authResponse) throw new SignInError('Please login into Facebook first', status);
  const email = await facebookClient.getEmail();
  if (!email) throw new SignInError('No email address', 'no_permission'); // it was kept back
  return { email, ...authResponse, expiresIn: Number.parseInt(String(authResponse.expiresIn), 10) };
}
