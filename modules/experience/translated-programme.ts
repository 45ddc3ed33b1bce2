import type { ProgrammeItem } from 'core/records/experience';

interface Versions {
  written: readonly ProgrammeItem[];
  byMachine?: readonly ProgrammeItem[];
  byPerson?: readonly ProgrammeItem[];
}

/** A programme as the guest reads it. A person's translation goes before everything, a machine's shows on demand. */
export function translateProgramme({ written, byMachine = [], byPerson = [] }: Versions, language: string, translated: boolean) {
  const chosen = byPerson.length ? byPerson : translated ? byMachine : [];
  if (language === 'en') return written;
  return written.map((item, at) => ({ when: chosen[at]?.when || item.when, what: chosen[at]?.what || item.what }));
}

/** Whether there is something to switch: a person's translation can't be undone. */
export const offersTranslation = ({ byMachine = [], byPerson = [] }: Versions) => !byPerson.length && byMachine.length > 0;
