import { settings } from 'core/settings';

interface Installation {
  token: string;
  version: string;
  application: string;
  /** False where the program is tried out: its errors stay there. */
  enabled: boolean;
}

let installed: Installation | undefined;
const metadata: Record<string, string> = {};

/** The error-tracking agent: each error is posted to the address in the settings. Without one nothing leaves the page. */
export const errorTracker = {
  install(installation: Installation) {
    installed = installation;
  },
  addMetadata(name: string, value: string) {
    metadata[name] = value;
  },
  track(message: string) {
    if (!settings.errorTracker || !installed?.enabled) return;
    const { token, application, version } = installed;
    const body = JSON.stringify({ token, application, version, message, metadata });
    // A page that is being left still tells; whether it arrives is never asked.
    fetch(settings.errorTracker, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      credentials: 'omit',
      keepalive: true,
      body,
    }).catch(() => {});
  },
};
