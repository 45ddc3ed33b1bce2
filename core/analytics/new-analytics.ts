/*
 * Keeps the current account, experience and trip, and adds them, with the page on screen, to each
 * envelope given to push() or taken from the page's buffer. The setters therefore have to run
 * before the events that they should show up in. Events named 'event' also get a category, action
 * and label in the older form, after which the same envelope goes to the tag manager and the
 * tracker.
 */
import type { AnalyticsEnvelope } from 'core/records/events';
import { settings } from 'core/settings';
import { withoutSecrets } from 'core/navigation/secrets';
import { platformTests } from 'platform/device';
import { convertPathToGACategory } from './ga-category';
import { allowOwnEmail } from './reportable';
import { Tracker } from './tracker';

/** One thing that somebody did, such as a click on "apply filter". */
export interface AnalyticsEvent {
  type: 'click' | 'view' | 'submit' | 'error';
  /** What it was done to: a short phrase in lower case. */
  subject: string;
  /** Tells subjects of the same name apart. */
  id?: string;
  value?: object | string;
  /** The value as a reader would put it. */
  valueString?: string;
}

/**
 * Shared by all three fields, so it must not be written to. It reports an empty record where
 * nothing is set.
 */
const NOTHING = {};

/** Reports what people do as structured events, each with the page, experience, account and trip that it belongs to. */
class NewAnalyticsService extends Tracker {
  private account: object = NOTHING;
  private experience: object = NOTHING;
  private trip: object = NOTHING;

  constructor() {
    super('[VOSTREL - New] ');
  }

  setAccount(account: { id: string; email?: string }) {
    allowOwnEmail(account.email);
    this.account = account;
  }

  resetAccount() {
    // Without an argument no address is allowed any more. Texts are cleaned when the queue is
    // flushed, so this also holds for reports that still wait.
    allowOwnEmail();
    this.account = NOTHING;
  }

  setExperience(experience: object) {
    this.experience = experience;
  }

  resetExperience() {
    this.experience = NOTHING;
  }

  setTrip(trip: object) {
    this.trip = trip;
  }

  resetTrip() {
    this.trip = NOTHING;
  }

  event({ type, subject, id, value, valueString }: AnalyticsEvent) {
    this.push({ event: 'event', payload: { type, subject, id, value, valueString } });
  }

  track({ event, ...payload }: { event: string; [name: string]: unknown }) {
    this.push({ event, payload });
  }

  page() {
    this.push({ event: 'page', payload: {} });
  }

  milestone() {
    this.push({ event: 'milestone', payload: {} });
  }

  push(envelope: AnalyticsEnvelope) {
    // The context is read now, not at the flush: a later reset or change of page doesn't alter an
    // event that waits.
    const enriched = this.enrichEventForGA(this.addDefaultParamsToPayload(envelope));
    this.pushGtm(enriched);
    this.pushVostrel(enriched);
  }

  protected globalPush(envelope: AnalyticsEnvelope) {
    // Events from the buffer get the context but no category of their own making; the paint
    // reports, for one, bring theirs along.
    this.pushVostrel(this.addDefaultParamsToPayload(envelope));
  }

  private addDefaultParamsToPayload({ event, payload }: AnalyticsEnvelope): AnalyticsEnvelope {
    const { account, experience, trip } = this;
    const page = {
      url: withoutSecrets(window.location.pathname + window.location.search),
      platform: settings.platformName,
      env: settings.environment,
      version: settings.version,
      ...(platformTests.isWebBuild() && { referrer: document.referrer }),
    };
    // The context comes last, so a payload field named page, experience, account or trip is
    // overwritten.
    return { event, payload: { ...payload, page, experience, account, trip } };
  }

  private enrichEventForGA({ event, payload }: AnalyticsEnvelope): AnalyticsEnvelope {
    // Others, such as 'page' or 'cookieConsent', have no type and subject to make an action from.
    if (event !== 'event') return { event, payload };
    const { type, subject, id, valueString } = payload as AnalyticsEvent;
    // Type 'click', subject 'see all' and id 'reviews' become 'click see all reviews'; without an
    // id the action is 'click see all'.
    const category = {
      eventCategory: convertPathToGACategory(window.location.pathname),
      eventAction: [type, subject, id].filter(Boolean).join(' '),
      eventLabel: valueString,
    };
    return { event, payload: { ...payload, ...category } };
  }
}

export const NewAnalytics = new NewAnalyticsService();
