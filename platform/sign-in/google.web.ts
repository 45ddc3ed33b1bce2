import { settings } from 'core/settings';
import { loadScript } from '../load-script';
import type { GoogleInfo } from './sign-in-info';
import { SignInError } from './sign-in-error';

interface TokenAnswer {
  access_token?: string;
  expires_in?: number;
  error?: string;
}

interface Library {
  accounts: {
    oauth2: {
      initTokenClient(options: {
        client_id: string;
        scope: string;
        callback: (answer: TokenAnswer) => void;
        error_callback: (failure: { type: string }) => void;
      }): { requestAccessToken(): void };
    };
  };
}

const askForToken = ({ accounts }: Library) =>
  new Promise<TokenAnswer>((resolve, reject) => {
    const client = accounts.oauth2.initTokenClient({
      client_id: settings.googleClientId,
      scope: 'openid email profile',
      callback: resolve,
      error_callback: ({ type }) => reject(new SignInError('No Google account was chosen', type)),
    });
    client.requestAccessToken();
  });

/** Lets somebody sign in with Google, in a window of Google's own. */
export async function signInWithGoogle(): Promise<GoogleInfo> {
  await loadScript(settings.googleScript);
  const { access_token: accessToken, expires_in: expiresIn, error } = await askForToken((window as { google?: Library }).google!);
  if (!accessToken) throw new SignInError('Google kept the account to itself', error);
  const answer = await fetch(settings.googleUserInfo, { headers: { Authorization: `Bearer ${accessToken}` } });
  if (!answer.ok) throw new SignInError('Google told nothing of the account');
  const { email, sub } = (await answer.json()) as { email: string; sub: string };
  return { accessToken, expiresIn, email, userID: sub };
}
