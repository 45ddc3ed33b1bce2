import { address } from 'core/http/address';
import { apiClient, isLostNetwork } from 'core/http/api-client';
import { ReadableError } from 'core/i18n/failure-text';
import { Translator } from 'core/i18n/translator';
import { settings } from 'core/settings';

interface Feedback {
  reason: string;
  comment: string;
  /** What it is about, where the reason doesn't tell. */
  category?: string;
}

/** Tells the makers what somebody thinks of the program. When the answer gets lost, nobody can look whether it has arrived. */
export const sendFeedback = ({ reason, comment, category }: Feedback) =>
  apiClient(address`/api/v1/feedback`, { repeat: false })
    .post({ reason, comment, appVersion: settings.version, category })
    .catch((failure: unknown) => {
      if (!isLostNetwork(failure) || !navigator.onLine) throw failure;
      throw new ReadableError(Translator.i18n('Errors.feedbackInDoubt'), { cause: failure });
    });
