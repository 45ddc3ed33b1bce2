import { answerOrNothing } from 'core/api/answer-or-nothing';
import type { ActionPayloads, ActionType, Dispatcher } from './store-set';

/** The action types that begin a load: there is another one for its success. */
type LoadType = { [Type in ActionType]: `${Type}_SUCCESS` extends ActionType ? Type : never }[ActionType];
type Success<Type extends LoadType> = ActionPayloads[`${Type}_SUCCESS`];

type Question<Type extends LoadType> = ActionPayloads[Type] extends void ? null : ActionPayloads[Type] & object;
/** The request for what a success carries beside the question, under the name that it has there. */
type Request<Type extends LoadType> = ActionPayloads[Type] extends void
  ? Promise<Success<Type>>
  : { [Name in Exclude<keyof Success<Type>, keyof ActionPayloads[Type]>]: Promise<Success<Type>[Name]> };

type Ending = 'FAILED' | 'FAIL' | 'ERROR';
/** How the action type of the failure ends, unless it is FAILED, as it is for every new one. */
type OddEnding<Type extends LoadType> = `${Type}_FAILED` extends ActionType
  ? []
  : [{ [End in Ending]: `${Type}_${End}` extends ActionType ? End : never }[Ending]];

/**
 * Loads something into the stores: they learn what is asked for under the given action type, and what came of it under the
 * same type with _SUCCESS or _FAILED. The question goes along each time, so that a store can drop a late answer. Where
 * there is only one thing to ask for, the question is null and the answer goes alone. An answer that a store can't take has
 * failed, too: whoever waits for it is told.
 */
export async function load<Type extends LoadType>(
  dispatch: Dispatcher['dispatch'],
  type: Type,
  question: Question<Type>,
  request: Request<Type>,
  ...[ending]: OddEnding<Type>
) {
  const tell = dispatch as (type: string, payload: unknown) => void;
  tell(type, question);
  const [name, asked] = request instanceof Promise ? [null, request] : Object.entries<Promise<unknown>>(request)[0]!;
  const taken = asked.then((answer) => {
    if (answer) tell(`${type}_SUCCESS`, name ? { ...question, [name]: answer } : answer);
    return !!answer;
  });
  if (!(await answerOrNothing(taken, type))) tell(`${type}_${ending ?? 'FAILED'}`, question);
}
