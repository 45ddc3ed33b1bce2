import { Subject } from 'rxjs';
import { serviceSettings } from 'core/settings/services';
import { askPhone } from './ask-phone';

const plugin = () => window.phone?.push;

/** The service that brings notifications to the phone. */
export const push = {
  isThere: () => !!plugin(),
  /** Once. Gives what our backend has put into each notification: into those that come, and into those that somebody opens. */
  start() {
    const opened$ = new Subject<object>();
    const received$ = new Subject<object>();
    const handOn =
      (data$: Subject<object>) =>
      ({ notification }: PhoneNotification) => {
        const data = notification?.payload?.additionalData;
        if (data) data$.next(data);
      };
    const options = {
      appId: serviceSettings.push.appId,
      senderId: serviceSettings.push.senderId,
      showsWhileOpen: true,
      iosSettings: { kOSSettingsKeyAutoPrompt: false, kOSSettingsKeyInAppLaunchURL: true },
    };
    plugin()?.start(options, handOn(opened$), handOn(received$));
    return { opened$, received$ };
  },
  /** From now on the phone gets the messages of this account. */
  identify(accountId: string) {
    plugin()?.sendTag('accountId', accountId);
    plugin()?.setExternalUserId(accountId);
  },
  hasPrompted: async () => (await askPhone(plugin()!.getState)).hasPrompted,
  prompt: () => new Promise<boolean>((resolve) => plugin()!.prompt(resolve)),
};
