/** A notice that a host can ask for. */
export interface BookAheadOption {
  hours: number;
  /** By how many percent bookings get likelier than with five hours. */
  chance: number;
}

const option = ([hours, chance]: readonly [number, number]): BookAheadOption => ({ hours, chance });

const FOR_ALL = [
  [0.5, 32],
  [1, 27],
  [2, 21],
  [3, 12],
  [4, 5],
  [5, 0],
  [6, -6],
  [8, -14],
  [10, -18],
  [12, -22],
  [24, -35],
] as const;

export const BOOK_AHEAD_OPTIONS = FOR_ALL.map(option);
/** One experience may need more than all of them. */
export const EXCEPTION_BOOK_AHEAD_OPTIONS = [
  ...BOOK_AHEAD_OPTIONS,
  ...[48, 72, 96, 168, 336].map((hours) => option([hours, -64])),
];

const DAY = 24;
const WEEK = 7 * DAY;

/** "30 minutes", "1 hour", "24 hours", "2 days", "1 week": the number, and the unit as the texts name it. */
export function toUnit(hours: number) {
  if (hours >= WEEK) return { value: hours / WEEK, unit: hours === WEEK ? 'week' : 'weeks' } as const;
  if (hours > DAY) return { value: hours / DAY, unit: 'days' } as const;
  if (hours < 1) return { value: hours * 60, unit: 'minutes' } as const;
  return { value: hours, unit: hours < 2 ? 'hour' : 'hours' } as const;
}

/**
 * The options up to a maximum, and the place of a value among them. One that is none of them stands with the first or with
 * the last one.
 */
export function findOption(options: readonly BookAheadOption[], hours: number, maximum = Infinity) {
  const within = options.filter((one) => one.hours <= (maximum || Infinity));
  const offered = within.length > 0 ? within : options.slice(0, 1);
  const place = offered.findIndex((one) => one.hours === hours);
  const nearest = hours < offered[0]!.hours ? 0 : offered.length - 1;
  return { offered, place: place < 0 ? nearest : place };
}
