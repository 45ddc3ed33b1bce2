/** The hour of the day and the minutes, as numbers or as digits. */
export interface ClockTime {
  hour?: number | string;
  minutes?: number | string;
}

/** By how many degrees the hands turn: the long one from twelve o'clock, the short one from three. Nothing turns them without a time. */
export function getHandAngles({ hour = NaN, minutes = NaN }: ClockTime) {
  const long = Math.floor((Number(minutes) / 60) * 360);
  const short = Math.floor((Number(hour) / 12) * 360 - 90);
  // A little aside, so that the short hand doesn't vanish under the long one.
  const isCovered = short === 270 || (short === 90 && long === 180);
  return { long, short: isCovered ? short + 4 : short };
}

/** Turns a hand around the middle of its clock. */
export const turn = (angle: number, middle: number) => (Number.isNaN(angle) ? undefined : `rotate(${angle} ${middle} ${middle})`);
