import { trackEvent } from 'core/analytics/track-event';
import { getShareMode, shareOnPhone, type Shared } from 'platform/sharing';

/** Apps as reports name them. Phones tell identifiers such as "com.whatsapp"; the first name in one counts. */
const APPS = [
  'Facebook Messenger',
  'Facebook',
  'WhatsApp',
  'Twitter',
  'Email',
  'SMS',
  'Clipboard',
  'Snapchat',
  'Instagram',
  'Hangouts',
  'Slack',
  'WeChat',
  'Skype',
  'Telegram',
  'Discord',
  'LinkedIn',
  'AirDrop',
  'Pinterest',
];

/** What the identifiers of other apps contain. The first that fits counts. */
const HINTS = [
  { app: 'Snapchat', parts: ['com.toyopagroup.picaboo.share', 'snapchat'] },
  { app: 'Clipboard', parts: ['com.apple.UIKit.activity.CopyToPasteboard', 'clip'] },
  { app: 'Slack', parts: ['com.tinyspeck.chatlyio.share', 'slack'] },
  { app: 'WeChat', parts: ['com.tencent.xin.sharetimeline', 'com.tencent.mm'] },
  { app: 'SMS', parts: ['mms', 'com.apple.UIKit.activity.Message'] },
  { app: 'AirDrop', parts: ['com.apple.UIKit.activity.AirDrop'] },
];

/** The app behind the identifier that a phone reports. */
export function getSharedTo(identifier?: string | null) {
  const reported = identifier?.toLowerCase() ?? '';
  const named = APPS.find((app) => reported.replaceAll('.', ' ').includes(app.toLowerCase()));
  const hinted = HINTS.find(({ parts }) => parts.some((part) => reported.includes(part.toLowerCase())));
  return named ?? hinted?.app ?? 'Unknown app';
}

/** Hands a link on through the phone's or the browser's share sheet. Without either nothing happens: see `getShareMode`. */
export function shareLink({ analyticsCategory, ...shared }: Shared & { analyticsCategory?: string }) {
  const mode = getShareMode();
  if (mode === 'social-share') {
    shareOnPhone(shared).then(
      ({ completed, app }) => {
        const sharedTo = getSharedTo(app);
        console.log(`Share completed? ${completed}`);
        trackEvent(
          { type: 'click', subject: 'Successful Share', value: sharedTo, valueString: sharedTo },
          { category: analyticsCategory, action: 'Share', label: sharedTo },
        );
        console.log(`Shared to app: ${sharedTo}`);
      },
      (failure) => console.error(`Sharing failed with message: ${failure}`),
    );
  } else if (mode === 'navigator') {
    const { chooserTitle: title, message: text, url } = shared;
    navigator.share({ title, text, url }).then(
      () => console.log('Successful share'),
      (failure) => console.error('Error sharing', failure),
    );
  }
}
