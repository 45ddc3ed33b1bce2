import { Observable, catchError, ignoreElements, of, retry, tap, throwError, timer } from 'rxjs';
import { appUserAgent, platformTests } from 'platform/device';

type Body = Record<string, unknown>;
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';
interface Session {
  token?: string | null;
}

const ATTEMPTS = 5;
const PAUSE = 1000;
const SECRETS = /password|token|authenticator|^info$|^authorization$/i;

/** What may be printed of a request's body. */
const withoutSecrets = (body: Body) => Object.fromEntries(Object.entries(body).filter(([name]) => !SECRETS.test(name)));

export interface AjaxResponse<Answer> {
  status: number;
  /** The parsed body; null when it is no JSON. */
  response: Answer;
}
/** An answer that refuses, or status 0 when none arrived. */
export type AjaxError = AjaxResponse<unknown>;

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
};

/** An answer that breaks off is none. */
async function ask<Answer>(url: string, options: RequestInit): Promise<AjaxResponse<Answer>> {
  const nothing = { ok: false, status: 0, text: '' };
  const { ok, status, text } = await fetch(url, options)
    .then(async (answer) => ({ ok: answer.ok, status: answer.status, text: await answer.text() }))
    .catch(() => nothing);
  const response = parse(text);
  if (!ok) throw { status, response } satisfies AjaxError;
  return { status, response: response as Answer };
}

/** Sends a request for each subscriber, and takes it back when nobody waits for it any longer. */
const request = <Answer>(url: string, options: RequestInit) =>
  new Observable<AjaxResponse<Answer>>((subscriber) => {
    const leaving = new AbortController();
    ask<Answer>(url, { ...options, signal: leaving.signal }).then(
      (answer) => {
        subscriber.next(answer);
        subscriber.complete();
      },
      (failure: AjaxError) => subscriber.error(failure),
    );
    return () => leaving.abort();
  });

/** JSON requests as streams, for the services that are made of streams. One instance speaks for one session. */
export class AjaxClient {
  private readonly headers: Record<string, string>;

  constructor(session?: Session | null) {
    this.headers = {
      ...(session?.token && { TavendiAuthenticator: session.token }),
      ...(platformTests.isNativePlatform() && { 'User-Agent': appUserAgent() }),
      'Content-Type': 'application/json',
    };
  }

  /** Asks again while there is no network; after the last attempt it ends without a value. */
  get<Answer>(url: string, _body: Body = {}) {
    return this.send<Answer>('GET', url).pipe(
      retry({
        delay: (failure: AjaxError, lost) => {
          if (failure.status > 0) return throwError(() => failure);
          return lost < ATTEMPTS ? timer(PAUSE) : timer(PAUSE).pipe(ignoreElements());
        },
      }),
    );
  }

  post<Answer>(url: string, body: Body = {}) {
    return this.send<Answer>('POST', url, body);
  }

  put<Answer>(url: string, body: Body = {}) {
    return this.send<Answer>('PUT', url, body);
  }

  del<Answer>(url: string, body: Body = {}) {
    return this.send<Answer>('DELETE', url, body);
  }

  private send<Answer>(method: Method, url: string, body?: Body): Observable<AjaxResponse<Answer>> {
    const label = `AjaxClient.${method === 'DELETE' ? 'del' : method.toLowerCase()}`;
    const options: RequestInit = { method, headers: this.headers, credentials: 'include', body: body && JSON.stringify(body) };
    return request<Answer>(url, options).pipe(tap(({ status }) => console.debug(label, url.split('?')[0], status)));
  }
}

/** Stands in place of an answer when a request failed. */
export class AjaxErrorResult {
  readonly response = {};
  readonly isOffline: boolean;

  constructor(readonly error: AjaxError) {
    this.isOffline = error?.status === 0;
  }
}

/** The client whose streams never fail: a failure is logged and arrives as a value. */
export class SafeAjaxClient {
  private readonly client: AjaxClient;

  constructor(session?: Session | null) {
    this.client = new AjaxClient(session);
  }

  get<Answer>(url: string, body: Body = {}) {
    return this.safe('GET', url, body, this.client.get<Answer>(url, body));
  }

  post<Answer>(url: string, body: Body = {}) {
    return this.safe('POST', url, body, this.client.post<Answer>(url, body));
  }

  put<Answer>(url: string, body: Body = {}) {
    return this.safe('PUT', url, body, this.client.put<Answer>(url, body));
  }

  del<Answer>(url: string, body: Body = {}) {
    return this.safe('DELETE', url, body, this.client.del<Answer>(url, body));
  }

  private safe<Answer>(method: Method, url: string, body: Body, answers: Observable<AjaxResponse<Answer>>) {
    return answers.pipe(
      catchError((error: AjaxError) => {
        console.error(`Error when ${method}: `, { url: url.split('?')[0], body: withoutSecrets(body), response: error.response });
        return of(new AjaxErrorResult(error));
      }),
    );
  }
}
