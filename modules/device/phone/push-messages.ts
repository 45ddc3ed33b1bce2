import { concat, filter, map, merge, mergeMap, of, share, startWith, timer, withLatestFrom, type Observable } from 'rxjs';
import { Analytics } from 'core/analytics/analytics';
import { reportable } from 'core/analytics/reportable';
import { hub } from 'core/hub';
import { phonePermissions } from 'platform/native/permissions';
import { push } from 'platform/native/push';
import type { PushMessageData } from '../app-services';

/** A link that opens the app comes with the notification that it stood in: the page is the link's. */
const MUTED_BY_LINK = 5000;

interface PushMessages {
  opened$: Observable<PushMessageData>;
  received$: Observable<PushMessageData>;
}

/** Lets the phone have the messages of whoever is logged in. */
export function receivePushMessages(accountId$: Observable<string | null>): PushMessages {
  const messages = push.start();
  accountId$.subscribe((accountId) => accountId && push.identify(accountId));
  return messages;
}

/** Asks for messages on the phone. Who has been asked before can only be shown the settings. */
export async function askForPush(answered: () => void) {
  if (!push.isThere()) return;
  if (await push.hasPrompted()) {
    Analytics.track('App', 'Open Notification settings');
    return phonePermissions.openSettings();
  }
  Analytics.track('App', 'Prompt Notification permission');
  Analytics.track('App', 'OneSignal Push permissions', String(await push.prompt()));
  answered();
}

function openPage({ type, id, city, country, url }: PushMessageData) {
  const { menu } = hub.flux.actions;
  if (type === 'booking' && id) menu.toSelectedSchedule(id);
  if (type === 'message' && id) menu.toSelectedMessage(id);
  if (type === 'search' && city && country) menu.findThingsToDoIn(country, city);
  if (type === 'url' && url) menu.goTo(url);
}

const report = (action: 'PushMessageOpen' | 'PushMessageReceive', { templateName, language }: PushMessageData) =>
  templateName && Analytics.track('App', action, `${templateName}_${language}`);

/** Leads from a notification that somebody opens to its page. Gives all messages that reach the program. */
export function followPushMessages({ opened$, received$ }: PushMessages, deepLinks$: Observable<unknown>) {
  const isListening$ = deepLinks$.pipe(
    mergeMap(() => concat(of(false), timer(MUTED_BY_LINK).pipe(map(() => true)))),
    startWith(true),
  );
  const followed$ = opened$.pipe(
    withLatestFrom(isListening$),
    filter(([, isListening]) => isListening),
    map(([message]) => message),
    share(),
  );
  followed$.subscribe((message) => {
    console.log('PushMessageHandler', JSON.stringify(reportable(message)));
    report('PushMessageOpen', message);
    openPage(message);
  });
  received$.subscribe((message) => report('PushMessageReceive', message));
  return merge(received$, followed$);
}
