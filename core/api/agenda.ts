import { address, withQueryValues } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type {
  AgendaChange,
  AgendaItem,
  AgendaItemMap,
  Availability,
  AvailabilityByHost,
  BookAheadSetting,
  StartingTimesByHost,
} from 'core/records/agenda';
import { fillGaps } from './fill-gaps';

/** When an experience can start on a day ("yyyy-MM-dd"): with each of its hosts, or with one. */
export const getAgendaTimes = (experienceId: string, day: string, hostId?: string) =>
  apiClient(
    hostId
      ? address`/api/v2/experience/agenda/times/${experienceId}/${day}/${hostId}`
      : address`/api/v2/experience/agenda/times/${experienceId}/${day}`,
  ).get<StartingTimesByHost>();

export const getAvailability = async (experienceId: string) =>
  fillGaps<Availability>(await apiClient(address`/api/v2/experience/agenda/availability/${experienceId}`).get(), {
    availability: [],
  });

export const getAvailabilityByHost = async (experienceId: string) =>
  fillGaps<AvailabilityByHost>(await apiClient(address`/api/v2/experience/agenda/availability-by-host/${experienceId}`).get(), {
    availability: {},
  });

/** Whether the host has entered anything into the agenda yet. An empty answer is none. */
export const fetchCalendarEventExists = async () => (await apiClient(address`/api/v3/calendar-event/exists`).get()) === true;

const agendaAddress = address`/api/v3/agenda`;
const eventAddress = (id: string) => address`/api/v3/agenda/${id}`;

/** The events of the host's own agenda between two days ("yyyy-MM-dd"); with an experience, only its own. */
export const getAgenda = async (from: string, to: string, experienceId?: string) =>
  (await apiClient(withQueryValues(agendaAddress, { from, to, experienceId })).get<{ data: AgendaItem[] }>()).data;

export const createAgendaItem = (ical: string, experienceId?: string | null) =>
  apiClient(agendaAddress, { repeat: false }).post({ ical, experienceId });

/** Changes an event or a series of them. A series that is moved twice comes to stand elsewhere. */
export const changeAgendaItem = (id: string, change: AgendaChange) =>
  apiClient(eventAddress(id), { repeat: change.type !== 'update_recurring' }).put<AgendaItemMap>(change);

export const deleteAgendaItem = (id: string) => apiClient(eventAddress(id)).delete<AgendaItemMap>({});

/** One event of the host's own agenda. Its experience stands there by either name. */
export async function getAgendaItem(id: string): Promise<AgendaItem> {
  type Item = AgendaItem & { experience_id?: string | null };
  const { data } = await apiClient(eventAddress(id)).get<{ data: Item }>();
  return { ...data, experienceId: data.experience_id ?? data.experienceId };
}

const settingAddress = (accountId: string, experienceId?: string) =>
  withQueryValues(address`/api/v2/agenda/properties/`, { accountId, experienceId });

/**
 * How many hours before a tour guests have to book it: as the host wants it for all experiences, or for one, which may have
 * no time of its own.
 */
export async function getBookAheadTime(accountId: string, experienceId?: string) {
  const { bookAheadTimeMinutes } = await apiClient(settingAddress(accountId, experienceId)).get<BookAheadSetting>();
  return bookAheadTimeMinutes ? bookAheadTimeMinutes / 60 : null;
}

export const saveBookAheadTime = (accountId: string, hours: number, experienceId?: string) =>
  apiClient(settingAddress(accountId, experienceId)).put({ bookAheadTimeMinutes: hours * 60 });

/** The most hours that a host may ask for with an experience. */
export const getMaxBookAheadTime = async (experienceId: string) =>
  (await apiClient(address`/api/v1/experience/maximum-book-ahead-time-minutes/${experienceId}`).get<number>()) / 60;
