import { addMonths, addYears, endOfDay, endOfMonth, isSameMonth, max, min, parseISO, startOfDay, startOfMonth } from 'date-fns';
import {
  BehaviorSubject,
  EMPTY,
  Subject,
  auditTime,
  catchError,
  concatMap,
  defer,
  filter,
  firstValueFrom,
  from,
  ignoreElements,
  interval,
  map,
  merge,
  mergeMap,
  of,
  scan,
  shareReplay,
  startWith,
  switchMap,
  tap,
  throttleTime,
  Observable,
} from 'rxjs';
import { watchReturns } from 'core/browser/watch-returns';
import { changeAgendaItem, createAgendaItem, deleteAgendaItem, getAgenda, getAgendaItem } from 'core/api/agenda';
import { isMissing } from 'core/http/api-client';
import { recoverLostAnswer } from 'core/http/recover-lost-answer';
import { hub } from 'core/hub';
import type { AgendaEntry, AgendaItemMap, EventChange, EventTime, SeriesChange } from 'core/records/agenda';
import { toDateString } from 'core/time/days';
import type { Event } from './event';
import type { EventInstance } from './event-instance';
import {
  NOTHING,
  byId,
  learn,
  learnPeriod,
  loadCalendar,
  mark,
  toState,
  type AgendaState,
  type Change,
  type Period,
} from './known-events';

/** Changes within this many milliseconds make one calendar. */
const FOLD = 100;
/** Months around the current one that are read first. */
const AROUND = 2;
const MINUTE = 60_000;

interface Wanted {
  period: Period;
  experienceId?: string;
  /** Nobody waits for it: what is on show stays so until the answer is there. */
  isAgain?: boolean;
}

interface Occurrence {
  /** The event's. */
  id: string;
  /** Its start, as the series counts it. */
  from: EventTime;
}

/** An event that is gone, or of which no more than its text is known. */
const BLANK: AgendaEntry = { ical: null, experienceId: null, created_at: null, last_modified_at: null, deleted_at: null };

export function blankIfMissing(failure: unknown) {
  if (isMissing(failure)) return BLANK;
  throw failure;
}

const monthsOf = (...days: Date[]): Period => ({ begin: startOfMonth(min(days)), end: endOfMonth(max(days)) });

/** When something may have changed elsewhere: with the return of the window or the line, and now and then while the window shows. */
const sightings = () =>
  merge(new Observable<void>((subscriber) => watchReturns(() => subscriber.next())), interval(MINUTE)).pipe(
    filter(() => !document.hidden),
    throttleTime(1000),
  );

/**
 * The host's events, read by period and changed in one place for all screens of the agenda. Nothing is asked before
 * somebody listens.
 */
export class AgendaStore {
  private readonly wanted$ = new BehaviorSubject<Wanted>({
    period: monthsOf(addMonths(new Date(), -AROUND), addMonths(new Date(), AROUND)),
  });
  private readonly itemIds$ = new Subject<string>();
  private readonly changed$ = new Subject<{ accountId?: string; items: AgendaItemMap }>();

  readonly state$: Observable<AgendaState> = merge(
    hub.authInfo$.pipe(switchMap((session) => (session?.accountId ? this.follow(session.accountId) : EMPTY))),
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

  /**
   * What a session's answers change. Those of an earlier session come too late, and so do those that were on their way when
   * this window changed something: they may not know of it yet.
   */
  private follow(accountId: string): Observable<Change> {
    const changes$ = this.changed$.pipe(filter((change) => change.accountId === accountId));
    const answered = new WeakSet<Period>();
    return merge(
      changes$.pipe(map(({ items }) => learn(accountId, items))),
      changes$.pipe(
        startWith(undefined),
        switchMap(() => merge(this.readPeriods(accountId, answered), this.readItems(accountId))),
      ),
    );
  }

  /** Nobody is told that a period couldn't be read again: what `answered` it before is still on show. */
  private readPeriods = (accountId: string, answered: WeakSet<Period>): Observable<Change> =>
    this.wanted$.pipe(
      mergeMap(({ period, experienceId, isAgain }) => {
        const answer = from(getAgenda(toDateString(period.begin), toDateString(period.end), experienceId)).pipe(
          tap(() => answered.add(period)),
          map(byId),
          concatMap((items) => (experienceId ? of(learn(accountId, items)) : learnPeriod(accountId, period, items))),
          catchError((failure: unknown) => {
            console.error('AgendaStore.readPeriods', failure);
            return answered.has(period) ? EMPTY : of(mark(true));
          }),
        );
        return isAgain ? answer : answer.pipe(startWith(mark(false)));
      }),
    );

  private readItems = (accountId: string): Observable<Change> =>
    this.itemIds$.pipe(
      mergeMap((id) =>
        from(getAgendaItem(id)).pipe(
          map((item) => learn(accountId, byId([item]))),
          catchError(() => EMPTY),
        ),
      ),
    );

  /**
   * What is known already comes first, and the calendar with the period's events follows. Part of a month asks for all of it,
   * and whoever goes on listening also hears of what changes elsewhere.
   */
  getCalendar(period: Period, experienceId?: string): Observable<AgendaState> {
    const wanted = { period: isSameMonth(period.begin, period.end) ? monthsOf(period.begin) : period, experienceId };
    this.wanted$.next(wanted);
    const again = sightings().pipe(
      tap(() => this.wanted$.next({ ...wanted, isAgain: true })),
      ignoreElements(),
    );
    return merge(this.state$, again);
  }

  /** An event, read anew, and again with each change of the agenda for as long as it is there. */
  getEvent(id: string): Observable<{ event?: Event; loading: boolean }> {
    const asking = defer(() => {
      this.itemIds$.next(id);
      return EMPTY;
    });
    return merge(this.state$, asking).pipe(
      map(({ calendar }) => ({ event: calendar?.events.find((event) => event.id === id), loading: false })),
      filter(({ event }) => !!event),
      startWith({ event: undefined, loading: true }),
    );
  }

  /** The first occurrence of an event on the day of a moment, in milliseconds. */
  getEventInstance({
    id,
    instanceTime,
  }: {
    id: string;
    instanceTime: number;
  }): Observable<{ instance?: EventInstance; loading: boolean }> {
    return this.getEvent(id).pipe(
      map(({ event, loading }) => ({
        instance: event?.instancesList(startOfDay(instanceTime), endOfDay(instanceTime))[0],
        loading,
      })),
      shareReplay({ bufferSize: 1, refCount: true }),
    );
  }

  /** One that is there already came with an earlier try whose answer got lost. What has been changed since then follows it. */
  createNew(event: Event) {
    const { id, ical, experienceId = null } = event;
    return this.write(async () => {
      try {
        await createAgendaItem(ical, experienceId);
      } catch (failure) {
        const stored = await getAgendaItem(id).catch(() => undefined);
        if (!stored) throw failure;
        if (!event.isLike(stored)) await changeAgendaItem(id, { type: 'update', ...event.change });
      }
      return { [id]: { ...BLANK, ical, experienceId } };
    });
  }

  update({ id, ...change }: EventChange & { id: string }) {
    return this.write(() => changeAgendaItem(id, { type: 'update', ...change }));
  }

  updateRecurring({ id, ...change }: SeriesChange & { id: string }) {
    return this.write(() => changeAgendaItem(id, { type: 'update_recurring', ...change }));
  }

  delete({ id }: { id: string }) {
    return this.remove(id, () => deleteAgendaItem(id));
  }

  /** Takes one occurrence out of a series. */
  markAsException({ id, from: exception }: Occurrence) {
    const day = parseISO(exception);
    const send = () => changeAgendaItem(id, { type: 'add_exception', exception });
    return this.remove(id, send, { begin: startOfDay(day), end: endOfDay(day) });
  }

  /** Ends a series before an occurrence: this one and all later ones go. */
  endRecurrence({ id, from: first }: Occurrence) {
    const day = startOfDay(parseISO(first));
    const send = () => changeAgendaItem(id, { type: 'stop_recurrence', from: first });
    return this.remove(id, send, { begin: day, end: addYears(day, 1) });
  }

  /**
   * Nobody has to remove what is gone, whoever did it: it may have been this very try, whose answer got lost. Of a series, the
   * occurrences of a period go, at whatever hour it has them by now.
   */
  private remove(id: string, send: () => Promise<AgendaItemMap>, period?: Period) {
    return this.write(() =>
      recoverLostAnswer(send(), async () => {
        const stored = await getAgendaItem(id).catch(blankIfMissing);
        const isLeft = stored !== BLANK && (!period || (await loadCalendar()).isWithin(stored, period.begin, period.end));
        return !isLeft && { [id]: stored };
      }),
    );
  }

  /** What comes of a change is shown to the account that made it. */
  private async write(send: () => Promise<AgendaItemMap>) {
    const session = await firstValueFrom(hub.authInfo$);
    const items = await send();
    this.changed$.next({ accountId: session?.accountId, items });
    return items;
  }
}

let store: AgendaStore | undefined;
/** The one store of the agenda, made when a screen first asks for it. */
export const agendaStore = () => (store ??= new AgendaStore());
