import deepEqual from 'fast-deep-equal';

/**
 * A record as it stands now, with what somebody has changed of it since they read it. All else stays, also what was changed in
 * another window. For what the backend replaces as a whole: read it right before it is sent.
 * `before` is the record as they read it, and what each failed try has held since: it may have been stored all the same, so that
 * what differs from any of them counts as changed.
 */
export function withChangedFields<Fields extends object>(now: Fields, before: readonly Fields[], after: Fields): Fields {
  const names = Object.keys(after) as (keyof Fields)[];
  const changed = names.filter((name) => before.some((known) => !deepEqual(after[name], known[name])));
  return { ...now, ...Object.fromEntries(changed.map((name) => [name, after[name]])) };
}
