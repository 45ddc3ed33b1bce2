/*
 * Checks which text a guest reads for each item of a programme, and when there is a machine's
 * translation to switch to. Each set of versions is read twice, without and with the translation
 * on demand, and both readings are compared at once.
 */
import { expect, it } from 'vitest';
import { offersTranslation, translateProgramme } from './translated-programme';

const item = (what: string) => ({ when: 'First', what });
const written = [item('Meet'), item('Eat')];
const byMachine = [item('Begegne'), item('Iss')];
const byPerson = [item('Wir treffen uns'), item('Wir essen')];

// English gives the written items even with both translations there. In the last case the person's
// list ends after one item, so the second falls back to the written "Eat".
it.each([
  { language: 'en', versions: { written, byMachine, byPerson }, reads: ['Meet', 'Eat'], onDemand: ['Meet', 'Eat'] },
  { language: 'de', versions: { written, byMachine }, reads: ['Meet', 'Eat'], onDemand: ['Begegne', 'Iss'] },
  {
    language: 'de',
    versions: { written, byMachine, byPerson },
    reads: ['Wir treffen uns', 'Wir essen'],
    onDemand: ['Wir treffen uns', 'Wir essen'],
  },
  {
    language: 'de',
    versions: { written, byPerson: byPerson.slice(0, 1) },
    reads: ['Wir treffen uns', 'Eat'],
    onDemand: ['Wir treffen uns', 'Eat'],
  },
])('reads $reads in $language, and $onDemand on demand', ({ language, versions, reads, onDemand }) => {
  const read = (translated: boolean) => translateProgramme(versions, language, translated).map(({ what }) => what);
  expect([read(false), read(true)]).toEqual([reads, onDemand]);
});

it('has something to switch only where a machine translated', () => {
  expect([{ written, byMachine }, { written, byMachine, byPerson }, { written }].map(offersTranslation)).toEqual([
    true,
    false,
    false,
  ]);
});
