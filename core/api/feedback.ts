import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import { settings } from 'core/settings';

interface Feedback {
  reason: string;
  comment: string;
  /** What it is about, where the reason doesn't tell. */
  category?: string;
}

/** Tells the makers what somebody thinks of the program. */
export const sendFeedback = ({ reason, comment, category }: Feedback) =>
  apiClient(address`/api/v1/feedback`, { repeat: false }).post({ reason, comment, appVersion: settings.version, category });
