import { reportable } from 'core/analytics/reportable';
import { isProductionHost } from 'core/settings';
import { errorTracker } from 'platform/error-tracker';

/** The one place where the program reports an error of its own. */
export class Logger {
  static error(message: string, ...details: unknown[]) {
    const text = `${message} ${details.length ? `[${JSON.stringify(reportable(details))}]` : ''}`;
    errorTracker.track(reportable(text));
    if (!isProductionHost()) console.error(text);
  }

  /** Reports where something broke that nobody had foreseen. */
  static crash(failure: unknown) {
    if (failure instanceof Error) errorTracker.track(reportable(failure.stack ?? failure.message));
  }
}
