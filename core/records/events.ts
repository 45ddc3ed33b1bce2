/** One event, as the tag manager's queue and the event tracker take it. */
export interface AnalyticsEnvelope {
  event: string;
  payload: object;
}

/** An error that the page didn't expect. */
export interface ErrorReport {
  error: { message: string };
}

/** The body of every post to the event tracker. */
export interface VostrelMessage {
  event: AnalyticsEnvelope | ErrorReport;
  /** The browser's or the installation's own id. Absent when there was no storage to read it from. */
  userId?: string;
  /** What holds for this visit. */
  session: Record<string, unknown>;
  /** What holds for this browser. */
  persisted: Record<string, unknown>;
  /** Milliseconds since the page started to measure. */
  time: number;
}
