/*
 * Turns calls about agenda events into requests under one base address, through a client built
 * from the session that the constructor gets. Reads unwrap the `data` field of the response body,
 * while a change or a deletion passes on the body itself as a map of items. Creation hands back
 * what the client emits, without unwrapping it.
 */
import { map, throwIfEmpty } from 'rxjs';
import { address, withQueryValues } from 'core/http/address';
import { AjaxClient } from 'core/http/ajax-client';
import type { AgendaChange, AgendaItem, AgendaItemMap } from 'core/records/agenda';
import { toDateString } from 'core/time/days';

export interface Period {
  begin: Date;
  end: Date;
}

interface Session {
  accountId: string;
  token: string;
}

const base = address`/api/v3/agenda`;
const addressOf = (id: string) => address`/api/v3/agenda/${id}`;

/** Reads and changes the events of one session. */
export class AgendaApi {
  private readonly client: AjaxClient;
  readonly accountId: string;

  constructor(session: Session) {
    this.client = new AjaxClient(session);
    this.accountId = session.accountId;
  }

  /** The events of a period; with an experience, only its own. */
  getAgenda({ begin, end }: Period, experienceId?: string) {
    const url = withQueryValues(base, { from: toDateString(begin), to: toDateString(end), experienceId });
    // An answer that completes without a response becomes an error here, so a subscriber can tell
    // it from an agenda without events, which arrives as an empty array.
    return this.client.get<{ data: AgendaItem[] }>(url).pipe(
      throwIfEmpty(), // there is no network
      map(({ response }) => response.data),
    );
  }

  getItem(id: string) {
    return this.client.get<{ data: AgendaItem }>(addressOf(id)).pipe(map(({ response }) => response.data));
  }

  createNew(ical: string, experienceId?: string) {
    return this.client.post<unknown>(base, { ical, experienceId });
  }

  change(id: string, change: AgendaChange) {
    return this.client.put<AgendaItemMap>(addressOf(id), { ...change }).pipe(map(({ response }) => response));
  }

  delete(id: string) {
    return this.client.del<AgendaItemMap>(addressOf(id)).pipe(map(({ response }) => response));
  }
}
