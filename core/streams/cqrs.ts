import {
  EMPTY,
  Observable,
  Subject,
  asapScheduler,
  catchError,
  concat,
  from,
  isObservable,
  merge,
  mergeScan,
  observeOn,
  of,
  scheduled,
  share,
  subscribeOn,
  throwError,
  type ObservableInput,
  type Subscription,
} from 'rxjs';

/**
 * The library on which the stream services stand. Commands go in through `actions`, handlers turn them into events, and
 * `queries` fold the events into states. Nothing is delivered during the call that started it, and an event reaches the
 * queries before the caller's own subscribers.
 *
 * Commands and events may carry passwords and tokens, so the log names their classes and never prints them.
 */
export type Handler<Command extends object, Event> = (command: Command) => ObservableInput<Event>;

const nameOf = (value: unknown) => (value as object | null)?.constructor?.name ?? String(value);

/** Runs commands through all handlers and publishes what they yield. */
export class CommandQueue<Command extends object, Event> {
  readonly handlers: Handler<Command, Event>[] = [];
  readonly privateBus = new Subject<Event>();

  getEventSource(): Observable<Event> {
    return this.privateBus.asObservable();
  }

  subscribe(handler: Handler<Command, Event>) {
    console.debug('subscribed handler', nameOf(handler));
    this.handlers.push(handler);
  }

  queue(command: Command): Observable<Event> {
    console.debug('queue command', nameOf(command));
    const results = this.handlers.map((handler) => this.pushToHandler(handler, command));
    const events = merge(...results.map((result) => result.pipe(subscribeOn(asapScheduler)))).pipe(
      share({ resetOnComplete: false, resetOnError: false }), // a late subscriber finds it over, and doesn't start it again
    );
    events.subscribe({
      next: (event) => {
        console.debug('publish to event bus', nameOf(event));
        this.privateBus.next(event);
      },
      error: (failure: unknown) => console.error('error in queue', failure, nameOf(command)),
      complete: () => console.debug('command completed', nameOf(command)),
    });
    return events;
  }

  pushToHandler(handler: Handler<Command, Event>, command: Command): Observable<Event> {
    try {
      return from(handler(command)).pipe(observeOn(asapScheduler));
    } catch (failure) {
      console.error(failure);
      return throwError(() => failure);
    }
  }
}

/** Base of an actions container: one operation per kind of command, each returning what `queue` returns. */
export class ProcessManagerContainer<Command extends object, Event> {
  /** Set by the service that the container belongs to. */
  commandQueue!: CommandQueue<Command, Event>;

  readonly queue = (command: Command) => this.commandQueue.queue(command);

  /** Queues the command that a promise brings; the stream's one value is the command's own result stream. */
  async(command: Promise<Command>): Observable<Observable<Event>> {
    const queued = from(command.then(this.queue)).pipe(observeOn(asapScheduler), share());
    queued.subscribe({ error: () => {} });
    return queued;
  }

  simple(create: () => Command) {
    return () => this.queue(create());
  }
}

/** Binds a container and the handlers to a queue. */
export class CommandLayer<Command extends object, Event> {
  constructor(
    readonly actions: ProcessManagerContainer<Command, Event>,
    readonly handlers: readonly Handler<Command, Event>[],
    readonly queue: CommandQueue<Command, Event>,
  ) {
    actions.commandQueue = queue;
    for (const handler of handlers) queue.subscribe(handler);
  }

  /** Handlers stay subscribed for the queue's whole life. */
  dispose() {}
}

/** Base of a query side: state streams made with `reduce`. */
export class QueryProcessor<Event> {
  readonly source = new Subject<Event>();
  readonly sharedSource = this.source.pipe(share());

  constructor() {
    this.source.subscribe({ next: (event) => console.debug('source got event', nameOf(event)), error: () => {} });
  }

  /**
   * A state that starts as `seed` and follows the events. The reducer returns the next state, a promise of it, or a stream
   * whose values become the state one after the other. A reducer that fails keeps the state that it was given.
   */
  reduce<State, Extra = never>(
    reducer: (event: Event | Extra, state: State) => State | Promise<State> | Observable<State>,
    seed: State,
    extra: Observable<Extra> | Extra,
  ): Observable<State> {
    const keep = (reason: unknown, state: State) => {
      console.error('error in reducer, keeping previous state', reason);
      return of(state);
    };
    const step = (state: State, event: Event | Extra): Observable<State> => {
      try {
        const next = reducer(event, state);
        if (isObservable(next)) return next;
        return scheduled(Promise.resolve(next), asapScheduler).pipe(catchError((reason: unknown) => keep(reason, state)));
      } catch (failure) {
        return keep(failure, state);
      }
    };
    const extraEvents = isObservable(extra) ? extra : of(extra);
    const events = merge(this.sharedSource, extraEvents).pipe(subscribeOn(asapScheduler));
    return concat(scheduled([seed], asapScheduler), events.pipe(mergeScan(step, seed)));
  }
}

/** Feeds streams of events into a query processor. */
export class QueryLayer<Event> {
  constructor(readonly queries: QueryProcessor<Event>) {}

  subcribeTo(events: Observable<Event>): Subscription {
    return events.subscribe(this.queries.source);
  }
}

/** Base of every stream service: `actions` on one side, `queries` on the other. */
export class CQRS<
  Command extends object,
  Event,
  Actions extends ProcessManagerContainer<Command, Event>,
  Queries extends QueryProcessor<Event>,
> {
  readonly subscriptions: Subscription[] = [];
  /** Events that come without a command. */
  readonly bus = new Subject<Event>();
  readonly queue = new CommandQueue<Command, Event>();
  readonly queryLayer: QueryLayer<Event>;
  readonly commandLayer: CommandLayer<Command, Event>;
  readonly handlers: readonly Handler<Command, Event>[];
  readonly source: Observable<Event>;

  constructor(
    readonly actions: Actions,
    readonly queries: Queries,
    ...handlers: Handler<Command, Event>[]
  ) {
    this.handlers = handlers;
    this.queryLayer = new QueryLayer(queries);
    this.commandLayer = new CommandLayer(actions, handlers, this.queue);
    this.source = merge(this.bus, this.queue.getEventSource()).pipe(subscribeOn(asapScheduler));
    this.subscriptions.push(this.queryLayer.subcribeTo(this.source));
  }

  /** Ends the flow of events into the queries; they keep their last states. */
  dispose() {
    for (const subscription of this.subscriptions) if (!subscription.closed) subscription.unsubscribe();
  }

  subscribeTo(events: Observable<Event>): Subscription {
    return this.queryLayer.subcribeTo(events);
  }
}

/** What a handler returns for a command that isn't its own. */
export const nothing = EMPTY;
