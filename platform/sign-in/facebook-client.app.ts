import type { FacebookClient } from './facebook';

/** Facebook's plug-in of the phone, which knows who has signed in before. */
export const facebookClient: FacebookClient = {
  prepare: () => Promise.resolve(),
  getLoginStatus: () => new Promise((resolve, reject) => window.phone!.facebook.getLoginStatus(resolve, reject)),
  login: () => new Promise((resolve, reject) => window.phone!.facebook.login(['email'], resolve, reject)),
  getEmail: () =>
    new Promise((resolve, reject) =>
      window.phone!.facebook.api('/me?fields=email', ['email'], ({ email }) => resolve(email), reject),
    ),
};
