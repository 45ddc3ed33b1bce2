type Listener = () => void;
type DispatchListener = (type: string, payload: unknown) => void;

/** Shared state that changes only through action types. Views listen to "change" and read the getters again. */
export abstract class Store {
  private readonly handlers = new Map<string, (payload: never) => void>();
  private readonly listeners = new Set<Listener>();

  /** Names the handler of an action type. It changes the state and calls `changed`; it never dispatches. */
  protected bind<Payload = undefined>(type: string, handler: (payload: Payload) => void) {
    this.handlers.set(type, handler.bind(this) as (payload: never) => void);
  }

  protected changed() {
    for (const listener of this.listeners) listener();
  }

  handle(type: string, payload: unknown) {
    this.handlers.get(type)?.(payload as never);
  }

  on(_event: 'change', listener: Listener) {
    this.listeners.add(listener);
  }

  off(_event: 'change', listener: Listener) {
    this.listeners.delete(listener);
  }
}

export interface Dispatcher {
  dispatch(type: string, payload?: unknown): void;
}

/** The one dispatcher over all stores, with the action groups that feed it. */
export class StoreSet<Stores extends object, Actions extends object> implements Dispatcher {
  readonly actions = {} as Actions;
  private readonly listeners = new Set<DispatchListener>();
  private dispatching: string | null = null;

  constructor(readonly stores: Stores) {}

  store<Name extends keyof Stores>(name: Name): Stores[Name] {
    return this.stores[name];
  }

  addActions(groups: Partial<Actions>) {
    Object.assign(this.actions, groups);
  }

  on(_event: 'dispatch', listener: DispatchListener) {
    this.listeners.add(listener);
  }

  /** Handles one action completely, listeners included, before the next may begin. */
  readonly dispatch = (type: string, payload?: unknown) => {
    if (this.dispatching) throw new Error(`"${type}" was dispatched while "${this.dispatching}" is being handled`);
    this.dispatching = type;
    try {
      for (const listener of this.listeners) listener(type, payload);
      for (const store of Object.values(this.stores) as Store[]) store.handle(type, payload);
    } finally {
      this.dispatching = null;
    }
  };
}
