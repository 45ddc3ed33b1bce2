import type { Page } from '@playwright/test';
import type { Availability, StartingTimesByHost } from 'core/records/agenda';
import type { Experience } from 'core/records/experience';
import type { Trip } from 'core/records/trip';
import { arrive } from './walk';

/** Confirmed at once, and so cheap for one that banks let a card pay without a question. */
const TEMPLES = '05a5e7a1';

interface Start {
  experienceId: string;
  hostId: string;
  date: string;
  time: string;
}

/** What can be booked: the starts of a tour's first host, from next week on. */
export async function* freeStarts({ request }: Page): AsyncGenerator<Start> {
  const read = async <Answer>(path: string) => (await (await request.get(path)).json()) as Answer;
  const { id, hosts } = await read<Experience>(`/api/v3/experience/${TEMPLES}?lang=en`);
  const { availability } = await read<Availability>(`/api/v2/experience/agenda/availability/${id}`);
  const hostId = hosts[0]!.id;
  for (const date of availability.slice(7)) {
    const times = await read<StartingTimesByHost>(`/api/v2/experience/agenda/times/${id}/${date}/${hostId}`);
    for (const time of times[hostId] ?? []) yield { experienceId: id, hostId, date, time };
  }
}

/** Logs the first guest in, without the form, and reserves a tour for them. */
export async function reserve(page: Page, people = 1, coupons: readonly string[] = []): Promise<Trip> {
  await arrive(page, 'guest@example.com');
  for await (const { experienceId, hostId, date, time } of freeStarts(page)) {
    const data = {
      experience_id: experienceId,
      host_id: hostId,
      dateTime: `${date}T${time}`,
      numberOfPeople: people,
      coupon_codes: coupons,
    };
    const answer = await page.request.post('/api/v1/trips/reservation', { data });
    if (answer.ok()) return (await answer.json()) as Trip;
  }
  throw new Error('There is no free start');
}
