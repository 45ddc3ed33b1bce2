/*
 * Gives functions that write an event's times and history in the reader's language. They share the
 * translation and the date writer of the hook that made them. The history lines go through
 * `writeMoment`, while `eventTimeText` writes the instance's own start and end.
 */
import { format, isSameDay } from 'date-fns';
import { useDateText } from 'core/i18n/date-text';
import { useTranslation } from 'core/i18n/use-translation';
import type { EventInstance } from './event-instance';

const timeOf = (time: Date) => format(time, 'HH:mm');

/** What the agenda says of events, in the reader's language. */
export function useEventTexts() {
  const { t, language } = useTranslation();
  const writeDate = useDateText();
  /** The backend's moments are in UTC, though they don't say so. */
  const writeMoment = (moment: string) => {
    // With the Z, 10:20 is read as UTC and then written in the device's zone, as 12:20 where that
    // is two hours ahead. A text that already had a Z would become an invalid date, on which
    // `format` throws.
    const time = new Date(`${moment}Z`);
    return `${language === 'en' ? format(time, 'LLL d, yyyy') : writeDate(time, 'short with year')} ${timeOf(time)}`;
  };
  return {
    writeMoment,
    eventTimeText({ start, end }: EventInstance, isFullDay = false) {
      // An end at midnight is on the next day, so 22:00 to 00:00 is written with both dates, and
      // `isFullDay` has no say.
      if (!isSameDay(start, end)) return [start, end].map((time) => `${writeDate(time, 'day')} ${timeOf(time)}`).join(' – ');
      return isFullDay ? t('HostAgenda.Event.Fullday') : `${timeOf(start)} – ${timeOf(end)}`;
    },
    eventHistoryLines: ({ event }: EventInstance) => [
      ...(event.created_at ? [t('HostAgenda.Event.created', { moment: writeMoment(event.created_at) })] : []),
      ...(event.last_modified_at ? [t('HostAgenda.Event.lastModified', { moment: writeMoment(event.last_modified_at) })] : []),
    ],
  };
}
