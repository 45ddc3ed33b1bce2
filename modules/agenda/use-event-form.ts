import { useRef } from 'react';
import type { ChangeOptions } from 'core/queries/use-change';
import { useTranslation } from 'core/i18n/use-translation';
import { useForm } from 'modules/ui/components/forms/use-form';
import { lengthOf, validateEventForm, withEndAfter, type EventFormValues } from './event-form';

/** The form of an event, with what is wrong in words. */
export function useEventForm(start: EventFormValues, options: ChangeOptions<EventFormValues>) {
  const { t } = useTranslation();
  const form = useForm({
    ...options,
    start,
    check: (values) => Object.fromEntries(Object.entries(validateEventForm(values)).map(([field, key]) => [field, t(key)])),
  });
  /** Outlasts the moments in which a start that is being typed is none. */
  const length = useRef(lengthOf(start));

  /** What is wrong may have its reason in another field, so that any change is a new beginning. */
  function change(changes: Partial<EventFormValues>) {
    const values = { ...form.values, ...changes };
    const now = lengthOf(values);
    if (!Number.isNaN(now)) length.current = now;
    form.change(values);
  }
  const changeStart = (changes: Partial<EventFormValues>) =>
    form.change(withEndAfter({ ...form.values, ...changes }, length.current));
  return { ...form, change, changeStart };
}

export type EventForm = ReturnType<typeof useEventForm>;
