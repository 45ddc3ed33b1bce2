import { settings } from 'core/settings';
import { loadScript } from '../load-script';
import type { AppleInfo } from './sign-in-info';
import { SignInError } from './sign-in-error';

interface Library {
  auth: { init(options: object): void; signIn(): Promise<Pick<AppleInfo, 'authorization'>> };
}

const isDevelopmentHost = () => window.location.host.includes(settings.developmentHost);

export const offersApple = () => true;

/** Browsers block a window that opens long after its press: what opens it has to be there by then. */
export const prepareApple = () => loadScript(settings.appleScript);

/** Lets somebody sign in with Apple, in a window of Apple's own. */
export async function signInWithApple(): Promise<AppleInfo> {
  await prepareApple();
  const { auth } = (window as { AppleID?: Library }).AppleID!;
  auth.init({
    clientId: settings.appleServiceId,
    scope: 'name email',
    redirectURI: `${isDevelopmentHost() ? window.location.origin : settings.productOrigin}/api/v1/authentication/apple`,
    state: 'production',
    usePopup: true,
  });
  try {
    const { authorization } = await auth.signIn();
    return { authorization };
  } catch (failure) {
    throw new SignInError('No Apple account was chosen', (failure as { error?: string } | null)?.error);
  }
}
