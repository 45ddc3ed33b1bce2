import { useTranslation } from 'core/i18n/use-translation';
import { useForm } from 'modules/ui/components/forms/use-form';
import { validateEventForm, type EventFormValues } from './event-form';

/** The form of an event, with what is wrong in words. */
export function useEventForm(start: EventFormValues, send: (values: EventFormValues) => Promise<unknown>) {
  const { t } = useTranslation();
  const form = useForm({
    start,
    send,
    check: (values) => Object.fromEntries(Object.entries(validateEventForm(values)).map(([field, key]) => [field, t(key)])),
  });
  /** What is wrong may have its reason in another field, so that any change is a new beginning. */
  const change = (changes: Partial<EventFormValues>) => form.change({ ...form.values, ...changes });
  return { ...form, change };
}

export type EventForm = ReturnType<typeof useEventForm>;
