import { catchError, ignoreElements, of, retry, tap, throwError, timer, type Observable } from 'rxjs';
import { ajax, type AjaxError, type AjaxResponse } from 'rxjs/ajax';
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
const hasStatus = (failure: AjaxError) => failure.status > 0;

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
          if (hasStatus(failure)) return throwError(() => failure);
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
    return ajax<Answer>({
      method,
      url,
      body,
      headers: this.headers,
      withCredentials: true,
      crossDomain: true,
      responseType: 'json',
    }).pipe(tap(({ status }) => console.debug(label, url.split('?')[0], status)));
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
