import type { AppleInfo } from './sign-in-info';

/** Apple's phones alone have the plug-in. */
export const offersApple = () => !!window.phone?.apple;

export const prepareApple = () => Promise.resolve();

/** Lets somebody sign in with the Apple account of the phone. */
export const signInWithApple = () =>
  new Promise<AppleInfo>((resolve, reject) =>
    window.phone!.apple!.login(
      ['fullName', 'email'],
      ({ authorizationCode: code, identityToken, email, fullName }) => {
        const { givenName = '', middleName = '', familyName = '' } = fullName ?? {};
        const name = { firstName: givenName, middleName, lastName: familyName };
        resolve({ authorization: { code, id_token: identityToken }, user: email ? { email, name } : null });
      },
      reject,
    ),
  );
