import { Translator } from './translator';

/** Every card tells a duration: the browser's own number formats take a phone a tenth of a second to make. */
const formatNumber = (n: number) =>
  String(Math.round(n * 100) / 100).replace('.', Translator.getLanguageCode() === 'en' ? '.' : ',');

/** How long something takes: "2 days", "2.5 hours", "40 minutes". */
export function formatDuration(hours: number, days = 0) {
  const isOne = (n: number) => n === 1 || (n < 2 && Translator.getLanguageCode() === 'fr'); // "1,5 heure"
  const part = (n: number, unit: 'nDay' | 'nHour' | 'nMinute') =>
    n ? [Translator.translateText(`Experience.Duration.${unit}${isOne(n) ? '' : 's'}`, { n: formatNumber(n) })] : [];
  const minutes = Math.round(hours * 60);
  const hasMinutes = minutes < 60 || minutes % 30 !== 0;
  const rest = hasMinutes ? minutes % 60 : 0;
  return [...part(days, 'nDay'), ...part((minutes - rest) / 60, 'nHour'), ...part(rest, 'nMinute')].join(' ');
}
