import type { Experience } from 'core/records/experience';

interface Scene {
  readonly host: string;
  readonly city: string;
  readonly first?: string;
  readonly last?: string;
}

/** A stop as it stands within a sentence; nothing when it's rather a chapter than a place. */
export function withinSentence(stop: string | undefined) {
  if (
    !stop ||
    /^(day|level|room|floor|division|line|last|first|second|third|to |then|from|afterwards|and |sweet|primo|\w+ half)\b/i.test(
      stop,
    )
  )
    return undefined;
  return stop.replace(/^The /, 'the ').replace(/^My /, 'the ').replace(/^Our /, 'their ');
}

export const sceneOf = ({ schedule, city }: Pick<Experience, 'schedule' | 'city'>, host: string): Scene => ({
  host,
  city,
  first: withinSentence(schedule[0]?.when),
  last: withinSentence(schedule.at(-1)?.when),
});

/** Puts names into a sentence with {host}, {city}, {first} and {last}; nothing when one of them is missing. */
export function tell(sentence: string, scene: Scene): string | undefined {
  let isWhole = true;
  const told = sentence.replace(/\{(host|city|first|last)\}/g, (_, name: keyof Scene) => {
    isWhole &&= scene[name] !== undefined;
    return scene[name] ?? '';
  });
  return isWhole ? told.replace(/(^|[.!?] )[a-z]/g, (start) => start.toUpperCase()) : undefined;
}
