/*
 * Turns loose details into envelopes and hands them to the tag manager and the tracker through the
 * queues of Tracker. Most calls go by push(), which sends the same envelope to both; identify()
 * and logError() address the two separately, because the tracker gets less than the tag manager.
 * The single instance is kept on the window.
 */
import type { AnalyticsEnvelope } from 'core/records/events';
import { allowOwnEmail, reportable } from './reportable';
import { Tracker } from './tracker';

declare global {
  interface Window {
    /** For code that can't import the service. */
    Analytics?: AnalyticsService;
  }
}

/** A text, a number, or a record whose fields are reported as they are. */
type Detail = string | number | object | null | undefined;

/**
 * An empty text is kept here, and left out later by the filter on the standard fields.
 */
const text = (detail: Detail) => (typeof detail === 'string' ? detail : '-');

/** Category, action, label and value by their places, then the fields of all records. What is empty is left out. */
export function getPayloadWithStandardCategories(...details: Detail[]): object {
  const [category, action, label, value] = details;
  const standard = {
    eventCategory: text(category),
    eventAction: text(action),
    eventLabel: text(label),
    eventValue: typeof value === 'number' ? value : 1,
  };
  // A null passes too, as its type is 'object', but Object.assign skips it.
  const records = details.filter((detail) => typeof detail === 'object');
  // Records come last, so their fields win over the standard ones, and a later record wins over an
  // earlier one. The filter doesn't touch them: an empty field of a record stays, while a standard
  // value of 0 goes.
  return Object.assign(Object.fromEntries(Object.entries(standard).filter(([, detail]) => detail)), ...records);
}

/** Reports what people do by category, action and label. */
class AnalyticsService extends Tracker {
  constructor() {
    super('[VOSTREL] ');
  }

  push(envelope: AnalyticsEnvelope) {
    this.pushGtm(envelope);
    this.pushVostrel(envelope);
  }

  /**
   * Just the tracker: the paint reports, for one, are put into dataLayer as well as the buffer,
   * and would reach the tag manager twice.
   */
  protected globalPush(envelope: AnalyticsEnvelope) {
    this.pushVostrel(envelope);
  }

  /**
   * Has to stand above the fields that call it, as class fields are set in the order in which they
   * are written.
   */
  private readonly reporterOf =
    (event: string) =>
    (...details: Detail[]) =>
      this.push({ event, payload: getPayloadWithStandardCategories(...details) });

  readonly track = this.reporterOf('event');
  readonly milestone = this.reporterOf('event');
  readonly logDebug = this.reporterOf('debug');
  readonly onHomePage = this.reporterOf('homepage');
  readonly appOpen = this.reporterOf('appOpen');
  readonly becomePromoter = this.reporterOf('becomePromoter');
  readonly becomeInvitee = this.reporterOf('becomeInvitee');
  readonly inviteOthers = this.reporterOf('inviteOthers');
  readonly onTag = this.reporterOf('onTag');

  page(path: string, args: object) {
    this.push({ event: 'page', payload: getPayloadWithStandardCategories({ path, args }) });
  }

  languageChanged(lang: string) {
    this.push({ event: 'languageChanged', payload: { lang } });
  }

  identify(account?: { id: string; email?: string } | null, ...more: Detail[]) {
    if (account) allowOwnEmail(account.email);
    this.pushGtm({ event: 'identify', payload: getPayloadWithStandardCategories(account, ...more) });
    // Without an account the tag manager still gets the event, but the tracker has no id to keep.
    if (!account) return;
    const { id } = account;
    // Queued ahead of the event, so that the 'identify' message already carries the account among
    // its persisted variables.
    this.withVostrel((vostrel) => vostrel.addToPersisted({ account: { id } }));
    this.pushVostrel({ event: 'identify', payload: { id } });
  }

  logError(...details: Detail[]) {
    const [error] = details;
    console.error('error logged by application', ...details.map((detail) => reportable(detail)));
    this.pushGtm({ event: 'error', payload: getPayloadWithStandardCategories(...details) });
    // The tracker hears of real errors only, and gets just their message.
    if (error instanceof Error) this.withVostrel((vostrel) => vostrel.handleError({ error }));
  }

  getCookieConsent() {
    return this.cookieConsentGiven;
  }

  addTool() {
    console.warn('addTool - deprecated');
  }

  reset() {
    console.warn('reset - deprecated');
  }
}

export const Analytics = (window.Analytics ??= new AnalyticsService());
