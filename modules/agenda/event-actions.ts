import { ReadableError } from 'core/i18n/failure-text';
import { Translator, type TextKey } from 'core/i18n/translator';
import { showNativeToast } from 'platform/native-toast';
import { agendaStore } from './agenda-store';
import { Event } from './event';

const toast = (key: TextKey) => void showNativeToast({ message: Translator.i18n(key) });

/** Tells the host on a phone how a change went. What rejects says it in words, for the form that asked. */
async function told(change: Promise<unknown>, done: TextKey, failed: TextKey, hasToast = true) {
  try {
    await change;
  } catch (failure) {
    console.error(failed, failure);
    if (hasToast) toast(failed);
    throw new ReadableError(Translator.i18n(failed));
  }
  toast(done);
}

const SAVED = 'HostAgenda.Toast.eventSaved';
const DELETED = 'HostAgenda.Toast.eventDeleted';

type Store = ReturnType<typeof agendaStore>;
type ValuesOf<Name extends 'update' | 'updateRecurring' | 'delete' | 'markAsException' | 'endRecurrence'> = Parameters<
  Store[Name]
>[0];

export const eventActions = {
  saveNewEvent: (event: Parameters<typeof Event.create>[0]) =>
    told(agendaStore().createNew(Event.create(event)), SAVED, 'HostAgenda.Toast.saveError'),
  updateEvent: (change: ValuesOf<'update'>) =>
    told(agendaStore().update(change), SAVED, 'HostAgenda.EventForm.updateFailed', false),
  updateRecurringEvent: (change: ValuesOf<'updateRecurring'>) =>
    told(agendaStore().updateRecurring(change), SAVED, 'HostAgenda.EventForm.updateFailed', false),
  deleteEvent: (event: ValuesOf<'delete'>) => told(agendaStore().delete(event), DELETED, 'HostAgenda.Toast.deleteError'),
  deleteOccurrence: (occurrence: ValuesOf<'markAsException'>) =>
    told(agendaStore().markAsException(occurrence), DELETED, 'HostAgenda.Toast.deleteError'),
  endRecurrenceFrom: (occurrence: ValuesOf<'endRecurrence'>) =>
    told(agendaStore().endRecurrence(occurrence), DELETED, 'HostAgenda.Toast.deleteError'),
};
