/** How far a clock is from UTC, as moments are written: "+02:00". The backend leaves out the "+" now and then. */
export const withSign = (offset: string) => (/^\d/.test(offset) ? `+${offset}` : offset);
