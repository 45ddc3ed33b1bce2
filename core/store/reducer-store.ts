/** A reducer's state that stands outside of the views, so that each press meets the state of its moment. */
export function createReducerStore<State, Action>(reducer: (state: State, action: Action) => State, start: State) {
  let state = start;
  const listeners = new Set<() => void>();
  return {
    read: () => state,
    dispatch(action: Action) {
      state = reducer(state, action);
      for (const listener of listeners) listener();
    },
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
