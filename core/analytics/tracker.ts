import { CONSENT_COOKIES } from 'core/constants/device-keys';
import type { AnalyticsEnvelope } from 'core/records/events';
import { errorTracker } from 'platform/error-tracker';
import { readCookie, writeCookie } from 'core/browser/cookies';
import { reportSoon } from './report-soon';
import { reportable } from './reportable';
import { VostrelClient } from './vostrel-client';

declare global {
  interface Window {
    /** Events from before the program was there to take them. */
    analBuffer?: AnalyticsEnvelope[];
  }
}

interface Identified {
  id: string;
}

/**
 * What the two analytics services have in common. Each event goes to the tag manager's queue, with whole records, and to the
 * product's own tracker, mostly with their ids. Both wait until the page is idle or left, and get nothing from a pre-render.
 */
export abstract class Tracker {
  protected cookieConsentGiven = readCookie(CONSENT_COOKIES.CONSENT_SAVED) === 'true';
  private client?: VostrelClient;

  constructor(private readonly label: string) {}

  /** Reports an event to both. */
  abstract push(envelope: AnalyticsEnvelope): void;

  /** Takes an event that the page reported by way of the buffer. */
  protected abstract globalPush(envelope: AnalyticsEnvelope): void;

  shouldPush() {
    return !window.isPreRender;
  }

  pushGtm(...envelopes: AnalyticsEnvelope[]) {
    reportSoon(() => {
      if (!window.dataLayer) console.warn('No dataLayer object');
      else if (this.shouldPush()) window.dataLayer.push(...envelopes.map((envelope) => reportable(envelope)));
    });
  }

  pushVostrel(envelope: AnalyticsEnvelope) {
    this.withVostrel((vostrel) => vostrel.push(envelope));
  }

  protected withVostrel(work: (vostrel: VostrelClient) => void) {
    reportSoon(() => {
      if (this.shouldPush()) work((this.client ??= new VostrelClient(this.label)));
    });
  }

  /** Announces the page, and reports its errors from now on: also those of a pre-render. */
  start() {
    this.client ??= new VostrelClient(this.label);
  }

  setApplicationVersion(version: string, platform: string, environment: string, cobranded?: string) {
    errorTracker.addMetadata('platform', platform);
    errorTracker.addMetadata('environment', environment);
    this.withVostrel((vostrel) => vostrel.addToSession({ version, platform, environment }));
    this.push({ event: 'setApplicationVersion', payload: { version, platform, environment, cobranded } });
  }

  /** What follows is somebody else's. At once, as a page may be loaded anew after a logout. */
  forgetAccount() {
    this.client?.addToPersisted({ account: undefined });
  }

  setCookieConsent(cookieConsentGiven: boolean) {
    this.cookieConsentGiven = cookieConsentGiven;
    this.keepConsent('cookieConsent', { cookieConsentGiven });
  }

  setAdvertisementConsent(advertisementConsentGiven: boolean) {
    this.keepConsent('advertisementConsent', { advertisementConsentGiven });
  }

  setSocialConsent(socialConsentGiven: boolean) {
    this.keepConsent('socialConsent', { socialConsentGiven });
  }

  private keepConsent(event: string, payload: Record<string, boolean>) {
    this.withVostrel((vostrel) => vostrel.addToPersisted(payload));
    this.push({ event, payload });
  }

  performanceMilestone(name: string, endTimeFunc: unknown, avgTimeFunc: unknown, loadTimeTargetInSeconds: number) {
    this.pushGtm({ event: 'performanceMilestone', payload: { name, endTimeFunc, avgTimeFunc, loadTimeTargetInSeconds } });
  }

  viewedList(experienceList: readonly Identified[], list: string) {
    this.pushGtm({ event: 'viewedList', payload: { experienceList, list } });
    this.pushVostrel({ event: 'viewedList', payload: { experienceListWithIds: experienceList.map(({ id }) => id), list } });
  }

  clickedExperience(experience: Identified, list?: string | object, position?: number) {
    this.pushExperience('clickedExperience', experience, list, position);
  }

  viewedExperience(experience: Identified, list?: string, position?: number) {
    this.pushExperience('viewedExperience', experience, list, position);
  }

  private pushExperience(event: string, experience: Identified, list?: string | object, position?: number) {
    this.pushGtm({ event, payload: { experience, list, position } });
    this.pushVostrel({ event, payload: { experience: { id: experience.id }, list, position } });
  }

  addToCartTrip(trip: Identified) {
    this.pushTrip('addToCartTrip', trip);
  }

  checkoutTrip(trip: Identified) {
    this.pushTrip('checkoutTrip', trip);
  }

  tripPaid(trip: Identified) {
    this.pushTrip('tripPaid', trip);
  }

  private pushTrip(event: string, trip: Identified) {
    this.once(`${event}.${trip.id}`, () => {
      this.pushGtm({ event, payload: { trip } });
      this.pushVostrel({ event, payload: { trip: { id: trip.id } } });
    });
  }

  /** Does something at most once a day. */
  once(key: string, action: () => void) {
    const name = `tdanalytics.${key}`;
    if (readCookie(name)) return;
    action();
    writeCookie(name, true, { expires: 1 });
  }

  /** Takes over what the page has reported so far, and whatever it reports from now on. */
  registerGlobal() {
    const buffer = window.analBuffer;
    if (!buffer) return;
    buffer.push = (...envelopes) => {
      for (const envelope of envelopes) this.globalPush(envelope);
      return buffer.length;
    };
    for (const envelope of buffer) this.globalPush(envelope);
  }
}
