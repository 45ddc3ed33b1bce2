import { useState } from 'react';

/** A single chosen day is a start without an end, or with the same day as its end. */
export interface DayRange {
  from?: Date;
  to?: Date;
}

/** The range after another press: the first one starts it, a later day ends it, and whatever comes then starts anew. */
export function pickDay({ from, to }: DayRange, day: Date): DayRange {
  if (!from || to || day < from) return { from: day };
  return day > from ? { from, to: day } : { from };
}

/**
 * The range that is being picked in a calendar; it belongs to the view until it is applied. `startsAnew` lets the first
 * press begin a new range whatever was chosen before.
 */
export function useDayRange(initial: DayRange = {}, { startsAnew = false } = {}) {
  const [opened] = useState(initial);
  const [range, setRange] = useState(initial);
  const isChanged = range.from !== opened.from || range.to !== opened.to;

  /** Gives the new range back, to be reported or applied at once. */
  const pick = (day: Date) => {
    const next = pickDay(startsAnew && !isChanged ? {} : range, day);
    setRange(next);
    return next;
  };
  return { ...range, isChanged, pick, clear: () => setRange({}) };
}
