import deepEqual from 'fast-deep-equal';

/**
 * A record as it stands now, with what somebody has changed of it since they read it. All else stays, also what was changed in
 * another window. For what the backend replaces as a whole: read it right before it is sent.
 */
export function withChangedFields<Fields extends object>(now: Fields, before: Fields, after: Fields): Fields {
  const names = Object.keys(after) as (keyof Fields)[];
  const changed = names.filter((name) => !deepEqual(after[name], before[name]));
  return { ...now, ...Object.fromEntries(changed.map((name) => [name, after[name]])) };
}
