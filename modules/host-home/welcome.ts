import { deviceStorage } from 'core/browser/device-storage';

const KEY = 'hasVisitedHostHomepage';
/** A device that keeps nothing welcomes its host once per start of the program. */
let isWelcomed = false;

export const isWelcomeDue = () => !isWelcomed && !deviceStorage.read(KEY);

export function rememberWelcome() {
  isWelcomed = true;
  deviceStorage.write(KEY, 'true');
}
