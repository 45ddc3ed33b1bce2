import deepEqual from 'fast-deep-equal';
import { addMonths, endOfMonth, isSameMonth, max, min, startOfMonth } from 'date-fns';
import {
  BehaviorSubject,
  EMPTY,
  Subject,
  auditTime,
  catchError,
  filter,
  firstValueFrom,
  map,
  merge,
  mergeMap,
  of,
  scan,
  shareReplay,
  startWith,
  switchMap,
  type Observable,
} from 'rxjs';
import { untilThere } from 'core/browser/until-there';
import { hub } from 'core/hub';
import type { AgendaEntry, AgendaItem, AgendaItemMap, EventChange, EventRecurrence, SeriesChange } from 'core/records/agenda';
import { AgendaApi, type Period } from './agenda-api';
import type { Calendar } from './calendar';
import { toEventTime } from './event-time';

/** Changes within this many milliseconds make one calendar. */
const FOLD = 100;
/** Months around the current one that are read first. */
const AROUND = 2;

interface NewEvent {
  summary: string;
  begin: Date;
  end: Date;
  recurrence: EventRecurrence;
  experienceId?: string;
}

interface Occurrence {
  /** The event's. */
  id: string;
  /** Its start in milliseconds. */
  instanceTime: number;
}

interface Wanted {
  period: Period;
  experienceId?: string;
}

/** What is known of the agenda: nothing before the first answer. */
interface Known {
  accountId?: string;
  items?: AgendaItemMap;
  hasFailed: boolean;
}
type Change = (before: Known) => Known;

export interface AgendaState {
  calendar?: Calendar;
  /** The last period that was asked for couldn't be read. */
  hasFailed: boolean;
}

const NOTHING: Known = { hasFailed: false };
const byId = (items: readonly AgendaItem[]): AgendaItemMap => Object.fromEntries(items.map(({ id, ...entry }) => [id, entry]));
/** What hasn't changed stays the same record, so that it isn't read anew. */
const laidOver = (before: AgendaItemMap, items: AgendaItemMap): AgendaItemMap => ({
  ...before,
  ...Object.fromEntries(Object.entries(items).map(([id, entry]) => [id, deepEqual(entry, before[id]) ? before[id]! : entry])),
});
const monthsOf = (...days: Date[]): Period => ({ begin: startOfMonth(min(days)), end: endOfMonth(max(days)) });

/** What reads calendars is large. It comes while the first answer is on its way. */
const loadCalendar = () => untilThere(() => import('./calendar'));
const calendars = new WeakMap<AgendaItemMap, Calendar>();

async function toState({ accountId, items, hasFailed }: Known): Promise<AgendaState> {
  if (!accountId || !items) return { hasFailed };
  const { Calendar } = await loadCalendar();
  const entries = Object.values(items).filter((entry: AgendaEntry) => entry.ical);
  const calendar = calendars.get(items) ?? Calendar.fromIcalStrings(accountId, entries);
  calendars.set(items, calendar);
  return { calendar, hasFailed };
}

/**
 * The host's events, read by period and changed in one place for all screens of the agenda. Nothing is asked before
 * somebody listens.
 */
export class AgendaStore {
  private readonly wanted$ = new BehaviorSubject<Wanted>({
    period: monthsOf(addMonths(new Date(), -AROUND), addMonths(new Date(), AROUND)),
  });
  private readonly itemIds$ = new Subject<string>();
  private readonly changed$ = new Subject<{ accountId: string; items: AgendaItemMap }>();

  private readonly api$ = hub.authInfo$.pipe(
    filter((authInfo) => !!authInfo?.accountId),
    map((authInfo) => new AgendaApi(authInfo!)),
  );

  readonly state$: Observable<AgendaState> = merge(
    this.api$.pipe(switchMap((api) => this.follow(api))),
    hub.accountLeft$.pipe(map((): Change => () => NOTHING)),
  ).pipe(
    scan((known, change) => change(known), NOTHING),
    auditTime(FOLD),
    switchMap(toState),
    shareReplay(1),
  );

  constructor() {
    void loadCalendar();
  }

  /** What a session's answers change. Those of an earlier session come too late. */
  private follow(api: AgendaApi): Observable<Change> {
    const { accountId } = api;
    const learn =
      (items: AgendaItemMap): Change =>
      (known) => ({ ...known, accountId, items: laidOver(known.items ?? {}, items) });
    const mark =
      (hasFailed: boolean): Change =>
      (known) => ({ ...known, hasFailed });
    return merge(
      this.wanted$.pipe(
        mergeMap(({ period, experienceId }) =>
          api.getAgenda(period, experienceId).pipe(
            map((items) => learn(byId(items))),
            catchError((failure: unknown) => {
              console.error('AgendaApi.getAgenda', failure);
              return of(mark(true));
            }),
            startWith(mark(false)),
          ),
        ),
      ),
      this.itemIds$.pipe(
        mergeMap((id) =>
          api.getItem(id).pipe(
            map((item) => learn(byId([item]))),
            catchError(() => EMPTY),
          ),
        ),
      ),
      this.changed$.pipe(
        filter((change) => change.accountId === accountId),
        map(({ items }) => learn(items)),
      ),
    );
  }

  /** What is known already comes first, and the calendar with the period's events follows. Part of a month asks for all of it. */
  getCalendar(period: Period, experienceId?: string) {
    this.triggerUpdateForPeriod(isSameMonth(period.begin, period.end) ? monthsOf(period.begin) : period, experienceId);
    return this.state$;
  }

  triggerUpdateForPeriod(period: Period, experienceId?: string) {
    this.wanted$.next({ period, experienceId });
  }

  triggerUpdateForMonth(...days: Date[]) {
    this.triggerUpdateForPeriod(monthsOf(...days));
  }

  async createNew({ summary, begin, end, recurrence, experienceId }: NewEvent) {
    const { Event } = await untilThere(() => import('./event'));
    const { id, ical } = Event.create({ title: summary, begin, end, recurrence, experienceId });
    const api = await firstValueFrom(this.api$);
    const answer = await firstValueFrom(api.createNew(ical, experienceId));
    const entry = { ical, experienceId: experienceId ?? null, created_at: null, last_modified_at: null, deleted_at: null };
    this.changed$.next({ accountId: api.accountId, items: { [id]: entry } });
    this.itemIds$.next(id);
    this.triggerUpdateForMonth(begin, end);
    return answer.response;
  }

  update({ id, ...change }: EventChange & { id: string }) {
    return this.write((api) => api.change(id, { type: 'update', ...change }));
  }

  updateRecurring({ id, ...change }: SeriesChange & { id: string }) {
    return this.writeSeries((api) => api.change(id, { type: 'update_recurring', ...change }));
  }

  delete({ id }: { id: string }) {
    return this.write((api) => api.delete(id));
  }

  /** Takes one occurrence out of a series. */
  markAsException({ id, instanceTime }: Occurrence) {
    return this.writeSeries((api) => api.change(id, { type: 'add_exception', exception: toEventTime(instanceTime) }));
  }

  /** Ends a series before an occurrence: this one and all later ones go. */
  endRecurrence({ id, instanceTime }: Occurrence) {
    return this.writeSeries((api) => api.change(id, { type: 'stop_recurrence', from: toEventTime(instanceTime) }));
  }

  /** A write is sent once, by the session that it was begun in. */
  private async write(send: (api: AgendaApi) => Observable<AgendaItemMap>) {
    const api = await firstValueFrom(this.api$);
    const items = await firstValueFrom(send(api));
    this.changed$.next({ accountId: api.accountId, items });
    return items;
  }

  private async writeSeries(send: (api: AgendaApi) => Observable<AgendaItemMap>) {
    const items = await this.write(send);
    for (const [id, { ical }] of Object.entries(items)) if (ical) this.itemIds$.next(id);
    return items;
  }
}

let store: AgendaStore | undefined;
/** The one store of the agenda, made when a screen first asks for it. */
export const agendaStore = () => (store ??= new AgendaStore());
