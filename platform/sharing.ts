import { settings } from 'core/settings';

export interface Shared {
  message: string;
  /** For what has a subject line. */
  subject: string;
  url: string;
  /** Above the choice of apps. */
  chooserTitle: string;
}

/** Through what a link can be handed on: the phone's own share sheet, the browser's, or nothing of the kind. */
export type ShareMode = 'social-share' | 'navigator' | 'none';

export function getShareMode(): ShareMode {
  if (window.phone?.share) return 'social-share';
  return 'share' in navigator ? 'navigator' : 'none';
}

/** Opens the phone's share sheet, and tells which app was chosen. */
export const shareOnPhone = (shared: Shared) =>
  new Promise<{ completed: boolean; app?: string | null }>((resolve, reject) => window.phone!.share!(shared, resolve, reject));

function openPopup(name: string, address: string, query: Record<string, string>, width: number, status: 'yes' | 'no') {
  const values = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  window.open(`${address}?${values.join('&')}`, name, `width=${width},height=400,status=${status}`);
}

export const shareOnFacebook = (url: string, redirectUri: string) =>
  openPopup(
    'fb',
    'https://www.facebook.com/dialog/share',
    { app_id: settings.facebookAppId, href: url, redirect_uri: redirectUri },
    620,
    'no',
  );

export const sendOnMessenger = (url: string, redirectUri: string) =>
  openPopup(
    'fb-messenger',
    'https://www.facebook.com/dialog/send',
    { app_id: settings.facebookAppId, link: url, redirect_uri: redirectUri },
    620,
    'no',
  );

export const shareOnTwitter = (text: string) => openPopup('twitter', 'https://twitter.com/intent/tweet', { text }, 575, 'yes');

/** Starts an e-mail. The window that some browsers open for it is closed again, unless a mail page came up in it. */
export function openMailComposer(subject: string, body: string) {
  const address = `mailto:?subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(body)}`;
  const warn = (failure: unknown) => console.warn('There was an error opening a mail composer.', failure);
  let mailer: Window | null = null;
  try {
    mailer = window.open(address, 'Mailer');
  } catch (failure) {
    warn(failure);
  }
  setTimeout(() => {
    try {
      const { href } = mailer!.location;
      if (href === address || href.startsWith('about:')) mailer!.close();
    } catch (failure) {
      warn(failure);
    }
  }, 500);
}
