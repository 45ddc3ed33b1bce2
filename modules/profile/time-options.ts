import { minutesOf } from './weekly-hours';

/** The bounds between which a time may lie, as "H:mm". */
interface Bounds {
  min?: string;
  max?: string;
}

const hourOf = (time: string) => time.split(':')[0]!;
const minuteTextOf = (time: string) => time.split(':')[1]!;
const range = (first: number, last: number, step = 1) =>
  Array.from({ length: Math.max(0, Math.floor((last - first) / step) + 1) }, (_, at) => first + at * step);

/** The hours to choose from: "0" to "23". */
export const getHours = ({ min = '0:00', max = '23:59' }: Bounds) => range(Number(hourOf(min)), Number(hourOf(max))).map(String);

/** The minutes to choose from within an hour. A day without an upper bound ends at 23:59. */
export function getMinutes({ stepSize, min, max, selectedHour }: Bounds & { stepSize: number; selectedHour: string }) {
  const first = min && hourOf(min) === selectedHour ? Number(minuteTextOf(min)) : 0;
  const last = max && hourOf(max) === selectedHour ? Number(minuteTextOf(max)) : 59;
  const minutes = range(first, last, stepSize).map((minute) => String(minute).padStart(2, '0'));
  return !max && selectedHour === '23' && !minutes.includes('59') ? [...minutes, '59'] : minutes;
}

/** The time that is chosen at first: the one that stands there, unless it lies before the lower bound. */
function initialTime({ defaultValue, min }: { defaultValue?: string; min?: string }) {
  if (!defaultValue || !min) return defaultValue || min || '0:00';
  return minutesOf(defaultValue) > minutesOf(min) ? defaultValue : min;
}
export const getInitialHour = (of: { defaultValue?: string; min?: string }) => hourOf(initialTime(of));
export const getInitialMinutes = (of: { defaultValue?: string; min?: string }) => minuteTextOf(initialTime(of));
