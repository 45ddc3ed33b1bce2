/** Gives an object fields that no log, copy or report of the object shows. */
export function defineHidden(target: object, fields: Record<string, unknown>) {
  for (const [name, value] of Object.entries(fields)) Object.defineProperty(target, name, { value, enumerable: false });
}
