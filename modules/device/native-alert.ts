import { Translator } from 'core/i18n/translator';
import { platformTests } from 'platform/device';
import { phoneDialogs } from 'platform/native/dialogs';

/** Tells something that the visitor has to see before going on. */
export const showNativeAlert = (title: string, message: string) =>
  platformTests.isAppBuild()
    ? void phoneDialogs.alert(title, message, Translator.translateText('UserEnvironment.ModalActions.close'))
    : window.alert(`${title}\n\n${message}`);
