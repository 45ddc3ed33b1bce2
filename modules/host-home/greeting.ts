import { format, getHours } from 'date-fns';

const MOONS = ['🦉🌑', '🦉🌒', '🦉🌓', '🦉🌔', '🦉🌕🐺', '🦉🌖', '🦉🌗', '🦉🌘'] as const;
const LUNAR_MONTH = 29.5305882;

/** What an owl sees in the sky on a day. Months count from 1. */
export function getMoonPhaseEmoji(year: number, month: number, day: number) {
  const isEarly = month < 3;
  const days = 365.25 * (isEarly ? year - 1 : year) + 30.6 * ((isEarly ? month + 12 : month) + 1) + day - 694039.09;
  const months = days / LUNAR_MONTH;
  const phase = Math.round((months - Math.floor(months)) * MOONS.length) % MOONS.length;
  return MOONS[phase]!;
}

/** How the day greets a host, in two parts: "Good morning," and "Giulia". */
export function getGreeting(now: Date, firstName: string): readonly [words: string, name: string] {
  const hour = getHours(now);
  if (hour < 5) return ['Hi there,', `Night owl! ${getMoonPhaseEmoji(now.getFullYear(), now.getMonth() + 1, now.getDate())}`];
  return [`Good ${hour < 12 ? 'morning' : hour < 18 ? 'afternoon' : 'evening'},`, firstName];
}

/** "Saturday, 19 December" */
export const getGreetingDate = (now: Date) => format(now, 'cccc, d MMMM');
