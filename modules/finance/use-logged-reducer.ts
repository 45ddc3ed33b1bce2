import { useReducer, useState, type Reducer } from 'react';
import { logDispatch } from 'modules/profile/log-dispatch';

/** A reducer whose actions the console is told of by their names alone: what they carry may be bank details. */
export function useLoggedReducer<State, Action extends { type: string }, Start>(
  reducer: Reducer<State, Action>,
  start: Start,
  init: (start: Start) => State,
) {
  const [state, dispatch] = useReducer(reducer, start, init);
  const [loggedDispatch] = useState(() => (action: Action) => {
    logDispatch(action.type);
    dispatch(action);
  });
  return [state, loggedDispatch] as const;
}
