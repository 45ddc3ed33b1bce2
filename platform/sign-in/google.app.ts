import type { GoogleInfo } from './sign-in-info';

/** Lets somebody sign in with a Google account of the phone. */
export const signInWithGoogle = () =>
  new Promise<GoogleInfo>((resolve, reject) =>
    window.phone!.google.login(
      {},
      ({ accessToken, refreshToken, email, idToken }) => resolve({ accessToken, refreshToken, email, userID: idToken }),
      reject,
    ),
  );
