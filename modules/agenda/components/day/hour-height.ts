/** Pixels of an hour in the view of a day. */
export const HOUR_HEIGHT = 90;
/** How far below the top of its row the line of an hour lies. */
export const HOUR_LINE = 8;
