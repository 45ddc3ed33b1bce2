import { settings } from 'core/settings';
import type { GoogleInfo } from './sign-in-info';
import { SignInError } from './sign-in-error';

/** The window of Google ends on this page of ours, which hands the answer over. It is known to Google beside our id. */
const END = '/sign-in/google.html';

const random = () => crypto.getRandomValues(new Uint32Array(4)).join('');

/** Opens a window and waits for what its last page says. */
function askInWindow(address: string) {
  const asked = window.open(address, '_blank', 'width=500,height=640');
  return new Promise<URLSearchParams>((resolve, reject) => {
    if (!asked) return reject(new SignInError('The window of Google was blocked', 'popup_failed_to_open'));
    const end = () => {
      clearInterval(watch);
      window.removeEventListener('message', hear);
    };
    const hear = ({ source, origin, data }: MessageEvent<string>) => {
      if (source !== asked || origin !== window.location.origin) return;
      end();
      resolve(new URLSearchParams(data));
    };
    const watch = setInterval(() => {
      if (!asked.closed) return;
      clearInterval(watch);
      // What it said last may still be on its way.
      setTimeout(() => {
        end();
        reject(new SignInError('No Google account was chosen', 'popup_closed'));
      }, 1000);
    }, 500);
    window.addEventListener('message', hear);
  });
}

/**
 * Lets somebody sign in with Google, in a window of Google's own. It is asked for by OpenID's plain addresses, as Google's
 * script hands a button of ours no ID token, by which our backend knows who it is.
 */
export async function signInWithGoogle(): Promise<GoogleInfo> {
  const state = random();
  const question = new URLSearchParams({
    client_id: settings.googleClientId,
    redirect_uri: window.location.origin + END,
    response_type: 'token id_token',
    scope: 'openid email profile',
    prompt: 'select_account',
    nonce: random(),
    state,
  });
  const answer = await askInWindow(`${settings.googleSignIn}?${question}`);
  const [accessToken, userID] = [answer.get('access_token'), answer.get('id_token')];
  if (!accessToken || !userID || answer.get('state') !== state) {
    throw new SignInError('Google kept the account to itself', answer.get('error') ?? undefined);
  }
  const told = await fetch(settings.googleUserInfo, { headers: { Authorization: `Bearer ${accessToken}` } });
  if (!told.ok) throw new SignInError('Google told nothing of the account');
  const { email } = (await told.json()) as { email: string };
  return { accessToken, expiresIn: Number(answer.get('expires_in')), email, userID };
}
