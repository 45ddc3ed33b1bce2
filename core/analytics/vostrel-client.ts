import type { AnalyticsEnvelope, ErrorReport, VostrelMessage } from 'core/records/events';
import { settings } from 'core/settings';
import { readCookie, writeCookie } from 'core/browser/cookies';
import { reportable } from './reportable';

type Variables = Record<string, unknown>;

const VISITOR = 'vostrelid';
const VARIABLES = 'vostrel';
const JSON_BODY = { 'Content-Type': 'application/json' };
const MEASURED_FROM = performance.now();

/** Three random fractions in base 36. */
const newId = () => Array.from({ length: 3 }, () => Math.random().toString(36).slice(2, 14)).join('');

const isDebugHost = () => /localhost|test/.test(window.location.hostname);

/** On the product's own hosts the id belongs to all of them. */
function visitorCookieOptions() {
  const { hostname } = window.location;
  const isOurs = hostname === settings.webDomain || hostname.endsWith(`.${settings.webDomain}`);
  return { expires: 999_999, ...(isOurs && { domain: `.${settings.webDomain}`, secure: true }) };
}

function readVisitor() {
  const known = localStorage.getItem(VISITOR) || readCookie(VISITOR);
  if (known) return known;
  const id = newId();
  try {
    localStorage.setItem(VISITOR, id);
  } catch {
    // The cookie keeps it.
  }
  writeCookie(VISITOR, id, visitorCookieOptions());
  return id;
}

/** Past the door to the device's storage: closed storage counts otherwise than an empty one. */
const readVariables = (storage: Storage) => JSON.parse(storage.getItem(VARIABLES) ?? 'null') as Variables | null;

/** Adds to what is stored by now: another client on the page may have written since this one was made. */
function mergeInto(storage: () => Storage, known: Variables, added: Variables) {
  try {
    const merged = { ...known, ...readVariables(storage()), ...added };
    storage().setItem(VARIABLES, JSON.stringify(merged));
    return merged;
  } catch {
    return { ...known, ...added };
  }
}

/** Posts events to the product's own tracker, one message each, with what is known of the visitor and the visit. */
export class VostrelClient {
  private userId?: string;
  private sessionVars: Variables = {};
  private persistedVars: Variables = {};

  constructor(private readonly label: string) {
    try {
      this.userId = readVisitor();
      console.log(VISITOR, this.userId);
      const persisted = readVariables(localStorage) ?? {};
      this.sessionVars = readVariables(sessionStorage) ?? { sessionId: newId() };
      this.persistedVars = persisted;
    } catch {
      // Storage is closed or holds something else: the messages go without what it would have told.
    }
    window.addEventListener('error', this.handleError);
    const screen = { width: window.innerWidth, height: window.innerHeight };
    this.push({ event: 'loaded', payload: { screen, performance: performance.toJSON?.() } });
  }

  push(event: AnalyticsEnvelope | ErrorReport) {
    this.postVostrel({ event: reportable(event), ...this.vostrelExtraParams() });
  }

  vostrelExtraParams() {
    return {
      userId: this.userId,
      session: this.sessionVars,
      persisted: this.persistedVars,
      time: performance.now() - MEASURED_FROM,
    };
  }

  addToSession(variables: Variables) {
    this.sessionVars = mergeInto(() => sessionStorage, this.sessionVars, variables);
  }

  addToPersisted(variables: Variables) {
    this.persistedVars = mergeInto(() => localStorage, this.persistedVars, variables);
  }

  /** Pictures and scripts that fail to load carry no error, and aren't reported. */
  handleError = ({ error }: { error?: unknown }) => {
    if (error instanceof Error) this.push({ error: { message: error.message } });
  };

  private postVostrel(message: VostrelMessage) {
    if (!settings.eventTracker) return;
    const body = JSON.stringify(message);
    if (isDebugHost()) console.debug(this.label + body);
    // What is sent while the page is left has to outlast it.
    const keepalive = document.visibilityState === 'hidden';
    const request = { method: 'POST', mode: 'cors', priority: 'low', headers: JSON_BODY, keepalive, body } as const;
    try {
      // Whether it arrives is never asked.
      fetch(settings.eventTracker, request).catch(() => {});
    } catch (failure) {
      console.error('error posting to vostrel', failure, body);
    }
  }
}
