import deepEqual from 'fast-deep-equal';
import { useRef } from 'react';
import { trackEvent } from 'core/analytics/track-event';
import { getAgenda, getAgendaItem } from 'core/api/agenda';
import { ReadableError } from 'core/i18n/failure-text';
import { useTranslation } from 'core/i18n/use-translation';
import { browserHistory } from 'core/navigation/history';
import { question } from 'core/queries/question';
import { useChange } from 'core/queries/use-change';
import type { AgendaEntry, AgendaItem, SeriesChange } from 'core/records/agenda';
import { blankIfMissing } from './agenda-store';
import { Event } from './event';
import { eventActions } from './event-actions';
import { rangeOf, valuesOf, withOwnChanges, type EventFormValues } from './event-form';
import type { EventInstance } from './event-instance';
import { toEvent } from './to-event';
import type { EventForm } from './use-event-form';

export const agendaItem = question(getAgendaItem);

type Which = SeriesChange['recurrenceChange'];

const trackChange = (action: 'Remove' | 'Update', eventId: string) =>
  trackEvent(
    { type: 'click', subject: `agenda ${action.toLowerCase()} event`, value: { eventId }, valueString: eventId },
    { category: 'Host agenda', action: 'Click', label: `${action} event` },
  );

const instanceOf = ({ ical, ...entry }: AgendaEntry, time: Date) =>
  ical ? Event.fromEntry({ ical, ...entry }).instanceAt(time) : undefined;

/** Whether an event, or one occurrence of it, stands in the agenda just as a form has it. */
function isLike(entry: AgendaEntry, values: EventFormValues) {
  const found = instanceOf(entry, rangeOf(values).begin);
  return !!found && deepEqual(toEvent(valuesOf(found), '').change, toEvent(values, '').change);
}

interface Options {
  item: AgendaItem;
  /** The occurrence that is meant. */
  instance: EventInstance;
  form: EventForm;
  /** From the dialog that asks before a change back to the form. */
  closeDialog: () => void;
  leadOn: () => void;
}

/**
 * Changes and removes an event, which is read once more before that. What was changed elsewhere meanwhile stays; where that
 * leaves open what is meant, as with every series, nothing is sent, and the form shows how things stand.
 */
export function useEventChanges({ item, instance, form, closeDialog, leadOn }: Options) {
  const { t } = useTranslation();
  const { id } = item;
  const isSeries = instance.event.recurrence !== '';
  /** What was sent at each try, and what the form held then: it may be stored although nobody said so. */
  const tries = useRef<{ which: Which; typed: EventFormValues; values: EventFormValues }[]>([]);

  const readNow = async (): Promise<AgendaItem> => ({ ...item, ...(await getAgendaItem(id).catch(blankIfMissing)) });

  /** The title that was typed stays. */
  function showInstead(now: AgendaItem, isStillHere: () => boolean): never {
    if (isStillHere()) closeDialog();
    const there = instanceOf(now, instance.start);
    const { title } = form.values;
    if (there) form.change({ ...valuesOf(there), ...(title !== instance.event.summary && { title }) });
    agendaItem(id).hold(now);
    throw new ReadableError(t('HostAgenda.EventForm.changedElsewhere'));
  }

  /** What is to be stored of an event as it stands now. */
  function valuesOver(now: AgendaItem) {
    if (now.ical === item.ical) return form.values;
    const there = instanceOf(now, instance.start);
    if (!there || isSeries || there.event.recurrence !== '') return undefined;
    const before = [valuesOf(instance), ...tries.current.map(({ typed }) => typed)];
    return withOwnChanges(valuesOf(there), before, form.values);
  }

  const update = useChange<Which>({
    async send(which) {
      trackChange('Update', id);
      const isStillHere = browserHistory.here();
      const now = await readNow();
      const values = valuesOver(now);
      if (!values) return showInstead(now, isStillHere);
      tries.current.push({ which, typed: form.values, values });
      const { change } = toEvent(values, id, now.experienceId);
      if (!isSeries) return eventActions.updateEvent(change);
      return eventActions.updateRecurringEvent({ ...change, recurrenceChange: which, from: instance.from });
    },
    async hasArrived(which) {
      const { values, ...wish } = tries.current.at(-1) ?? {};
      if (!values || !deepEqual(wish, { which, typed: form.values })) return false;
      const now = await readNow();
      if (!isSeries || which === 'multi') return isLike(now, values);
      // The series leaves the day out, and an event of its own stands there.
      if (instanceOf(now, instance.start)) return false;
      const day = await getAgenda(values.dateStart, values.dateStart);
      return day.some((one) => one.id !== id && isLike(one, { ...values, recurrence: '' }));
    },
    leadOn,
    failed: t('HostAgenda.EventForm.updateFailed'),
  });

  const removal = useChange<Which>({
    async send(which) {
      trackChange('Remove', id);
      const isStillHere = browserHistory.here();
      const now = await readNow();
      if (now.ical && now.ical !== item.ical) return showInstead(now, isStillHere);
      const occurrence = { id, from: instance.from };
      if (which === 'multi') return eventActions.endRecurrenceFrom(occurrence);
      return isSeries ? eventActions.deleteOccurrence(occurrence) : eventActions.deleteEvent(occurrence);
    },
    leadOn,
    failed: t('HostAgenda.Toast.deleteError'),
  });

  return { update, removal, isSeries };
}

export type EventChanges = ReturnType<typeof useEventChanges>;
