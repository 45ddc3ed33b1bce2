/** Links of the product's web site that the phone opens in the app. */
export const universalLinks = {
  subscribe: (listener: (link: UniversalLink) => void) => window.phone?.universalLinks?.subscribe('openUniversalLink', listener),
};
