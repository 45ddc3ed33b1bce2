/**
 * Every action type with what it carries: `void` for nothing. An area adds its own beside the store that binds them, with
 * `declare module 'core/store/store-set' { interface ActionPayloads { … } }`.
 */
export interface ActionPayloads {
  /** Somebody logged out or went on as another account: what belonged to the last one goes. */
  ACCOUNT_LEFT: void;
}

export type ActionType = keyof ActionPayloads;
type PayloadOf<Type extends ActionType> = ActionPayloads[Type] extends void ? [] : [payload: ActionPayloads[Type]];

type Listener = () => void;
type DispatchListener = (type: ActionType, payload: unknown) => void;

/** Shared state that changes only through action types. Views listen to "change" and read the getters again. */
export abstract class Store {
  private readonly handlers = new Map<ActionType, (payload: never) => void>();
  private readonly listeners = new Set<Listener>();

  /** Names the handler of an action type. It changes the state and calls `changed`; it never dispatches. */
  protected bind<Type extends ActionType>(type: Type, handler: (payload: ActionPayloads[Type]) => void) {
    this.handlers.set(type, handler.bind(this));
  }

  protected changed() {
    for (const listener of this.listeners) listener();
  }

  handle(type: ActionType, payload: unknown) {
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
  dispatch<Type extends ActionType>(type: Type, ...payload: PayloadOf<Type>): void;
}

/** Stores and actions of an area that few visitors need: the pages that do bring them along. */
export interface LateArea<Stores extends object, Actions extends object> {
  createStores: () => Stores;
  createActions: (stores: Dispatcher) => Actions;
}

/** The one dispatcher over all stores, with the action groups that feed it. */
export class StoreSet<Stores extends object, Actions extends object> implements Dispatcher {
  readonly actions = {} as Actions;
  private readonly listeners = new Set<DispatchListener>();
  private readonly joined = new Set<object>();
  private dispatching: ActionType | null = null;

  constructor(readonly stores: Stores) {}

  store<Name extends keyof Stores>(name: Name): Stores[Name] {
    return this.stores[name];
  }

  addActions(groups: Partial<Actions>) {
    Object.assign(this.actions, groups);
  }

  /** The same set with the stores and actions of a late area, which join it when they are first asked for. */
  with<More extends object, Groups extends object>(area: LateArea<More, Groups>) {
    if (!this.joined.has(area)) {
      this.joined.add(area);
      Object.assign(this.stores, area.createStores());
      Object.assign(this.actions, area.createActions(this));
    }
    return this as unknown as StoreSet<Stores & More, Actions & Groups>;
  }

  on(_event: 'dispatch', listener: DispatchListener) {
    this.listeners.add(listener);
  }

  /** Handles one action completely, listeners included, before the next may begin. */
  readonly dispatch = <Type extends ActionType>(type: Type, ...[payload]: PayloadOf<Type>) => {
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
