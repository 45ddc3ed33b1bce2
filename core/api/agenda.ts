import { address } from 'core/http/address';
import { apiClient } from 'core/http/api-client';
import type { AgendaItem, Availability, AvailabilityByHost, StartingTimesByHost } from 'core/records/agenda';

/** When an experience can start on a day ("yyyy-MM-dd"): with each of its hosts, or with one. */
export const getAgendaTimes = (experienceId: string, day: string, hostId?: string) =>
  apiClient(
    hostId
      ? address`/api/v2/experience/agenda/times/${experienceId}/${day}/${hostId}`
      : address`/api/v2/experience/agenda/times/${experienceId}/${day}`,
  ).get<StartingTimesByHost>();

export const getAvailability = (experienceId: string) =>
  apiClient(address`/api/v2/experience/agenda/availability/${experienceId}`).get<Availability>();

export const getAvailabilityByHost = (experienceId: string) =>
  apiClient(address`/api/v2/experience/agenda/availability-by-host/${experienceId}`).get<AvailabilityByHost>();

/** Whether the host has entered anything into the agenda yet. An empty answer is none. */
export const fetchCalendarEventExists = async () => (await apiClient(address`/api/v3/calendar-event/exists`).get()) === true;

/** One event of the host's own agenda. Its experience stands there by either name. */
export async function getAgendaItem(id: string): Promise<AgendaItem> {
  type Item = AgendaItem & { experience_id?: string | null };
  const { data } = await apiClient(address`/api/v3/agenda/${id}`).get<{ data: Item }>();
  return { ...data, experienceId: data.experience_id ?? data.experienceId };
}
