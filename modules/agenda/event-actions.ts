/*
 * Passes changes of events on to the agenda's store and reports how they went. Each action starts
 * the change and gives its promise to `told`, which waits for it and speaks to the host. A caller
 * gets a promise that rejects with the store's own error.
 */
import { announce } from 'core/browser/announce';
import { Translator, type TextKey } from 'core/i18n/translator';
import { showNativeToast } from 'platform/native-toast';
import { agendaStore } from './agenda-store';

const toast = (message: string) => void showNativeToast({ message });

/** Tells the host how a change went: by a toast on a phone, and by voice. Why one failed stands on the page that asked. */
async function told(change: Promise<unknown>, done: TextKey, failed?: TextKey) {
  try {
    await change;
  } catch (failure) {
    console.error('eventActions', failure);
    if (failed) toast(Translator.i18n(failed));
    // Throwing again keeps the success messages below from running and lets the page show the
    // reason, so callers have to handle the rejection.
    throw failure;
  }
  toast(Translator.i18n(done));
  announce(Translator.i18n(done));
}

type Store = ReturnType<typeof agendaStore>;
/**
 * The arguments are taken from the store's methods, so a changed signature there shows up as a
 * type error at the callers here.
 */
type ValuesOf<Name extends 'createNew' | 'update' | 'updateRecurring' | 'delete' | 'markAsException' | 'endRecurrence'> =
  Parameters<Store[Name]>[0];

const SAVED = 'HostAgenda.Toast.eventSaved';
const DELETED = 'HostAgenda.Toast.eventDeleted';
const DELETE_ERROR = 'HostAgenda.Toast.deleteError';

/**
 * The store is fetched anew for each action. The two updates name no text for a failure: their
 * errors are logged and rethrown without a toast.
 */
export const eventActions = {
  saveNewEvent: (event: ValuesOf<'createNew'>) => told(agendaStore().createNew(event), SAVED, 'HostAgenda.Toast.saveError'),
  updateEvent: (change: ValuesOf<'update'>) => told(agendaStore().update(change), SAVED),
  updateRecurringEvent: (change: ValuesOf<'updateRecurring'>) => told(agendaStore().updateRecurring(change), SAVED),
  deleteEvent: (event: ValuesOf<'delete'>) => told(agendaStore().delete(event), DELETED, DELETE_ERROR),
  deleteOccurrence: (occurrence: ValuesOf<'markAsException'>) =>
    told(agendaStore().markAsException(occurrence), DELETED, DELETE_ERROR),
  endRecurrenceFrom: (occurrence: ValuesOf<'endRecurrence'>) =>
    told(agendaStore().endRecurrence(occurrence), DELETED, DELETE_ERROR),
};
