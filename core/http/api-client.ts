import { settings } from 'core/settings';
import { wait } from 'core/time/wait';
import { appUserAgent, platformTests } from 'platform/device';
import { watchAccountChange } from './watch-account-change';
import { fetchInTime } from './fetch-in-time';

/** What a request rejects with when the backend answered with anything but 2xx. */
export interface ApiErrorResponse {
  error: Error;
  parsedResponse: unknown;
  responseText: string;
  /** Absent when the body is no JSON. */
  responseJson?: unknown;
  status: number;
  statusText: string;
  url: string;
}

type ResponseHook = (response: Response) => Response | Promise<Response>;
type Headers = Record<string, string | undefined> | null;

interface Options {
  /** False for work that must not be done twice: a lost answer then fails the request instead of sending it again. */
  repeat?: boolean;
  /** For what the program sends by itself, and for logging in: nobody is asked to log in when it is refused. */
  isUnasked?: boolean;
  /** Goes on when the page is left or loaded anew meanwhile. Browsers allow that to small requests only. */
  keepalive?: boolean;
}

const RETRIES = 3;
const unchanged: ResponseHook = (response) => response;

const isOwnOrigin = (url: string) => new URL(url, window.location.href).origin === new URL(settings.productOrigin).origin;
const tellConnection = (state: 'Good Connection' | 'Bad Connection') => window.dispatchEvent(new CustomEvent(state));

/** Whoever is refused for want of a session may have lost it unnoticed: `LogInOverPage` sees to that. */
const tellRefusedSession = (wasPressed: boolean) =>
  window.dispatchEvent(new CustomEvent('Session Refused', { detail: wasPressed }));

export const isApiError = (failure: unknown): failure is ApiErrorResponse =>
  typeof failure === 'object' && failure !== null && 'status' in failure && 'responseText' in failure;

/** Each browser has words of its own for a request that got no answer. */
export const isLostNetwork = (failure: unknown) =>
  failure instanceof TypeError && /fetch|network|load failed/i.test(failure.message);

/** There is no such record. */
export const isMissing = (failure: unknown) => isApiError(failure) && failure.status === 404;

/** The backend has heard the request and said no: nothing came of it. After any other failure, it may have done the work. */
export const isRefusal = (failure: unknown): failure is ApiErrorResponse => isApiError(failure) && failure.status < 500;

/** Of any failure, whichever client it comes from: one that is told in words has it as its cause. */
function statusOf(failure: unknown) {
  const { status } = ((failure as Error | null)?.cause ?? failure ?? {}) as { status?: unknown };
  return typeof status === 'number' ? status : 0;
}

/** The same as `isRefusal`, of any failure. */
export const wasRefused = (failure: unknown) => statusOf(failure) > 0 && statusOf(failure) < 500;

export const isLoginNeeded = (failure: unknown) => statusOf(failure) === 401;

function parse(text: string): { json?: unknown } {
  try {
    return { json: JSON.parse(text) };
  } catch {
    return {};
  }
}

async function refusal(response: Response): Promise<ApiErrorResponse> {
  const responseText = await response.text();
  const parsed = parse(responseText);
  return {
    error: new Error(response.statusText),
    parsedResponse: 'json' in parsed ? parsed.json : responseText,
    responseText,
    ...('json' in parsed && { responseJson: parsed.json }),
    status: response.status,
    statusText: response.statusText,
    url: response.url,
  };
}

async function read(response: Response): Promise<unknown> {
  const text = await response.text();
  if (text === '') return {};
  const parsed = parse(text);
  return 'json' in parsed ? parsed.json : { responseText: text };
}

async function attempt(url: string, request: () => RequestInit, hook: ResponseHook, isPressed: boolean) {
  let answer: Response;
  let result: { value: unknown } | { refused: ApiErrorResponse };
  try {
    const options = request();
    answer = await hook(await (options.method === 'GET' ? fetchInTime : fetch)(url, options));
    tellConnection('Good Connection');
    result = answer.ok ? { value: await read(answer) } : { refused: await refusal(answer) };
  } catch (failure) {
    tellConnection('Bad Connection');
    throw failure;
  }
  if ('refused' in result) {
    if (result.refused.status === 401 && isOwnOrigin(url)) tellRefusedSession(isPressed);
    throw result.refused;
  }
  return result.value;
}

/** The page of one account changes nothing of another. Asking for the session has the page follow. */
function refuseForOther(): Promise<never> {
  tellRefusedSession(false);
  return Promise.reject(Object.assign(new Error('Another account is in use'), { status: 401 }));
}

async function send(url: string, request: () => RequestInit, hook: ResponseHook, retries = RETRIES, isPressed = false) {
  const account = watchAccountChange();
  for (let retry = 0; ; retry++) {
    try {
      return await attempt(url, request, hook, isPressed);
    } catch (failure) {
      if (!isLostNetwork(failure) || retry === retries) throw failure;
      await wait((retry + 1) * 1000);
      if (!account.isInUse()) throw failure;
    }
  }
}

/**
 * The promise client for one address of the backend. It sends the session with the request, gives the parsed body back,
 * and repeats what failed for lack of a network.
 */
export function apiClient(url: string, { repeat = true, isUnasked = false, keepalive }: Options = {}) {
  const agent: Headers = platformTests.isNativePlatform() ? { 'User-Agent': appUserAgent() } : null;
  const own = isOwnOrigin(url);

  const headers = (sendsJson: boolean, extra?: Headers) => {
    const all = {
      ...(sendsJson && { 'Content-Type': 'application/json' }),
      ...extra,
      // Not for other origins. The session is read anew for each attempt: it may have been renewed in between.
      ...(own && { ...agent, TavendiAuthenticator: window.tdAuthToken }),
    };
    return Object.fromEntries(Object.entries(all).filter((entry): entry is [string, string] => !!entry[1]));
  };
  const withBody =
    (method: string) =>
    <Answer = unknown>(body?: unknown, extra?: Headers, hook: ResponseHook = unchanged) => {
      if (own && !watchAccountChange().isInUse()) return refuseForOther();
      const request = () => ({
        method,
        mode: 'cors' as const,
        credentials: own ? ('include' as const) : ('omit' as const),
        headers: headers(!!body, extra),
        body: body ? JSON.stringify(body) : undefined,
        keepalive,
      });
      return send(url, request, hook, repeat ? RETRIES : 0, !isUnasked) as Promise<Answer>;
    };

  return {
    /** A request mode is for a read from another service: it goes without cookies and without any header. */
    get: <Answer = unknown>(json = false, extra?: Headers, hook: ResponseHook = unchanged, mode?: RequestMode) =>
      send(
        url,
        () =>
          mode
            ? { method: 'GET', mode, credentials: 'omit' }
            : { method: 'GET', credentials: own ? 'include' : 'omit', headers: headers(json, extra) },
        hook,
      ) as Promise<Answer>,
    post: withBody('POST'),
    put: withBody('PUT'),
    delete: withBody('DELETE'),
    patch: withBody('PATCH'),
  };
}
