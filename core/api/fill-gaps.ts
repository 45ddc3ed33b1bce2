/** What stands for the fields that an answer may lack. */
export type Usual<Full> = Full extends readonly unknown[]
  ? Full
  : Full extends object
    ? { [Name in keyof Full]?: Usual<Full[Name]> }
    : Full;

const isRecord = (value: unknown): value is object => typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * An answer of the backend with everything in its place. A field that is missing or null has its usual value, at any depth, so
 * that no view needs to ask what is there. One without a usual value is then missing, never null.
 */
export function fillGaps<Full extends object>(sent: object | null | undefined, usual: Usual<Full>): Full {
  const known: Record<string, unknown> = Object.fromEntries(Object.entries(sent ?? {}).filter(([, value]) => value !== null));
  const filled = Object.entries(usual).map(([name, value]) => [
    name,
    isRecord(value) ? fillGaps(known[name] as object, value) : (known[name] ?? value),
  ]);
  return { ...known, ...Object.fromEntries(filled) } as Full;
}
