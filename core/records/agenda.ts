/** From host id to the host's starting times on the asked day ("HH:mm", sometimes "H:mm"), in the experience's zone. */
export type StartingTimesByHost = Record<string, string[]>;

/** The bookable days ("yyyy-MM-dd"), earliest first. */
export interface Availability {
  availability: string[];
}

/** The same by host id. */
export interface AvailabilityByHost {
  availability: Record<string, string[]>;
}

/** How an event repeats; "" for not at all. */
export type EventRecurrence = '' | 'DAILY' | 'WEEKLY' | 'MONTHLY' | 'YEARLY';

/** An event of a host's agenda without its id. Moments are in UTC, though they don't say so. */
export interface AgendaEntry {
  /** One VEVENT; empty for an event that is gone. */
  ical: string | null;
  /** The experience that is blocked meanwhile, where it isn't the host. */
  experienceId: string | null;
  created_at: string | null;
  last_modified_at: string | null;
  deleted_at: string | null;
}

export interface AgendaItem extends AgendaEntry {
  /** Also the UID of the VEVENT. */
  id: string;
}

/** Events by id, as they stand after a change. */
export type AgendaItemMap = Record<string, AgendaEntry>;

/** A wall-clock time, "yyyy-MM-dd'T'HH:mm:00.000". */
export type EventTime = string;

/** A changed event. */
export interface EventChange {
  begin: EventTime;
  end: EventTime;
  recurrence: EventRecurrence;
  summary: string;
  experienceId?: string | null;
  /** The new start in UTC. */
  dateStart: string;
}

/** The same for one occurrence of an event that repeats, or for all of them. */
export interface SeriesChange extends EventChange {
  recurrenceChange: 'single' | 'multi';
  /** When the occurrence started before. */
  from: EventTime;
}

/** What a PUT asks for. */
export type AgendaChange =
  | ({ type: 'update' } & EventChange)
  | ({ type: 'update_recurring' } & SeriesChange)
  | { type: 'add_exception'; exception: EventTime }
  | { type: 'stop_recurrence'; from: EventTime };

/** How long before a tour guests have to book it. */
export interface BookAheadSetting {
  /** Null for an experience without a time of its own. */
  bookAheadTimeMinutes: number | null;
}
