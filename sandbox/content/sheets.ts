/** Editors' texts lie in sheets: "= name marks", a few lines of facts, then blocks with blank lines between them. */
const sheets = import.meta.glob<string>('../data/content/*.txt', { query: '?raw', import: 'default', eager: true });

export interface Sheet {
  /** What follows "= ". */
  readonly names: readonly string[];
  readonly facts: readonly string[];
  readonly blocks: readonly (readonly string[])[];
}

export const linesOf = (name: string) => sheets[`../data/content/${name}.txt`]!.trim().split('\n');

export function sheetsOf(name: string): Sheet[] {
  return linesOf(name)
    .join('\n')
    .split(/^= /m)
    .slice(1)
    .map((text) => {
      const [first = '', ...blocks] = text.trim().split(/\n{2,}/);
      const [names = '', ...facts] = first.split('\n');
      return { names: names.split(' '), facts, blocks: blocks.map((block) => block.split('\n')) };
    });
}
