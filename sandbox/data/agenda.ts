import type { EventRecurrence } from 'core/records/agenda';
import { HOST_IDS } from './accounts';

/** A time that a host keeps free for something else than guests. */
export interface PlannedEvent {
  readonly summary: string;
  /** From today. */
  readonly day: number;
  /** The last of several days. */
  readonly lastDay?: number;
  /** Without times the whole day. */
  readonly from?: string;
  readonly to?: string;
  readonly recurrence?: EventRecurrence;
  /** When a series ends, from today. */
  readonly until?: number;
  /** The occurrence that doesn't take place, counted from 0. */
  readonly except?: number;
  /** The experience that is blocked, by its title, where it isn't the host. */
  readonly experience?: string;
}

const GIULIAS: readonly PlannedEvent[] = [
  { summary: 'My day off', day: -39, recurrence: 'WEEKLY', until: 60, except: 8 },
  { summary: 'The big market', day: -33, from: '08:00', to: '10:00', recurrence: 'WEEKLY' },
  { summary: 'Artichokes for the week', day: 1, from: '10:00', to: '12:00' },
  { summary: 'My mother', day: 1, from: '11:00', to: '12:30' },
  { summary: 'Spring cleaning', day: 6, from: '10:00', to: '13:00' },
  { summary: 'Parcel', day: 6, from: '10:00', to: '12:00' },
  { summary: 'Call the greengrocer', day: 6, from: '10:00', to: '10:30' },
  { summary: 'Dentist', day: 4, from: '14:30', to: '15:15' },
  { summary: '', day: 7, from: '18:00', to: '22:00' },
  { summary: 'Naples', day: 25, lastDay: 27 },
  { summary: 'The oven is being mended', day: 12, lastDay: 13, experience: "Grandmother's kitchen in Testaccio" },
];

export const PLANNED_EVENTS: Readonly<Record<string, readonly PlannedEvent[]>> = { [HOST_IDS.giulia]: GIULIAS };
