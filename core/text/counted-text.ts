/**
 * The text of a key. Where it counts something, it may have a sibling for one of that, whose key ends in "_one": "{n} hosts" and
 * "{n} host". What counts as one is up to the language: in French, none does.
 */
export function countedText(
  table: Readonly<Record<string, string>>,
  key: string,
  values: Readonly<Record<string, unknown>>,
  language: string,
) {
  const one = table[`${key}_one`];
  const isOne = (value: unknown) => value !== '' && new Intl.PluralRules(language).select(Number(value)) === 'one';
  return one && Object.values(values).some(isOne) ? one : table[key];
}
