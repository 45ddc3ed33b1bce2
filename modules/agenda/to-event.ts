import { Event } from './event';
import { rangeOf, type EventFormValues } from './event-form';

/** The event that a form describes. */
export const toEvent = (values: EventFormValues, id: string, experienceId?: string | null) =>
  Event.create({ id, experienceId, title: values.title, recurrence: values.recurrence, ...rangeOf(values) });
