import { addMonths, endOfMonth, isSameMonth, max, min, startOfMonth } from 'date-fns';
import {
  BehaviorSubject,
  EMPTY,
  Subject,
  auditTime,
  catchError,
  concatMap,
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
import { hub } from 'core/hub';
import type { AgendaItemMap, EventChange, SeriesChange } from 'core/records/agenda';
import { AgendaApi, type Period } from './agenda-api';
import type { Event } from './event';
import { toEventTime } from './event-time';
import { NOTHING, byId, learn, learnPeriod, loadCalendar, mark, toState, type AgendaState, type Change } from './known-events';

/** Changes within this many milliseconds make one calendar. */
const FOLD = 100;
/** Months around the current one that are read first. */
const AROUND = 2;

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

const monthsOf = (...days: Date[]): Period => ({ begin: startOfMonth(min(days)), end: endOfMonth(max(days)) });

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
    return merge(
      this.wanted$.pipe(
        mergeMap(({ period, experienceId }) =>
          api.getAgenda(period, experienceId).pipe(
            map(byId),
            concatMap((items) => (experienceId ? of(learn(accountId, items)) : learnPeriod(accountId, period, items))),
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
            map((item) => learn(accountId, byId([item]))),
            catchError(() => EMPTY),
          ),
        ),
      ),
      this.changed$.pipe(
        filter((change) => change.accountId === accountId),
        map(({ items }) => learn(accountId, items)),
      ),
    );
  }

  /** What is known already comes first, and the calendar with the period's events follows. Part of a month asks for all of it. */
  getCalendar(period: Period, experienceId?: string) {
    this.triggerUpdateForPeriod(isSameMonth(period.begin, period.end) ? monthsOf(period.begin) : period, experienceId);
    return this.state$;
  }

  private triggerUpdateForPeriod(period: Period, experienceId?: string) {
    this.wanted$.next({ period, experienceId });
  }

  private triggerUpdateForMonth(...days: Date[]) {
    this.triggerUpdateForPeriod(monthsOf(...days));
  }

  async createNew({ id, ical, start, end, experienceId }: Event) {
    const api = await firstValueFrom(this.api$);
    const answer = await firstValueFrom(api.createNew(ical, experienceId));
    const entry = { ical, experienceId: experienceId ?? null, created_at: null, last_modified_at: null, deleted_at: null };
    this.changed$.next({ accountId: api.accountId, items: { [id]: entry } });
    this.itemIds$.next(id);
    this.triggerUpdateForMonth(start, end);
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
