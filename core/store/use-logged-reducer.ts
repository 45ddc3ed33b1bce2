import { useReducer, useState, type Reducer } from 'react';
import { logDispatch } from './log-dispatch';

/** A reducer whose actions the console is told of by their names, and by what `detailOf` says of them: no bank details. */
export function useLoggedReducer<State, Action extends { type: string }>(
  reducer: Reducer<State, Action>,
  start: () => State,
  detailOf?: (action: Action) => string | undefined,
) {
  const [state, dispatch] = useReducer(reducer, undefined, start);
  const [loggedDispatch] = useState(() => (action: Action) => {
    logDispatch(action.type, detailOf?.(action));
    dispatch(action);
  });
  return [state, loggedDispatch] as const;
}
