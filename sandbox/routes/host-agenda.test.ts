// @vitest-environment node
import { expect, test } from 'vitest';
import type { AgendaItem, StartingTimesByHost } from 'core/records/agenda';
import type { Experience } from 'core/records/experience';
import type { LoginReply } from 'core/records/session';
import { HOST_IDS, PASSWORD } from '../data/accounts';
import { VEvent } from '../agenda/vevent';
import { agendaOf, market, timesOf } from '../market/market';
import { app } from '../server';

/**
 * Counted up with each series and written into the cookie, so that no case meets the events of
 * another.
 */
let world = 0;

/** A host with a series on Mondays at ten, whose third occurrence (18 January 2027) is the one that is changed. */
async function openSeries() {
  world += 1;
  // The login is the one request that goes out with the empty default token; the others go through
  // `ask`, which adds the session's.
  const send = (method: string, path: string, body?: unknown, token = '') =>
    app.request(path, {
      method,
      headers: { TavendiAuthenticator: token, Cookie: `sandbox=agenda-${world}`, 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
  const login = await send('POST', '/api/v1/authentication/userpass', { username: 'host@example.com', password: PASSWORD });
  const { authenticator } = (await login.json()) as LoginReply;
  const ask = (method: string, path: string, body?: unknown) => send(method, path, body, authenticator.id);
  const fields = { id: 'series', begin: '2027-01-04T10:00', end: '2027-01-04T11:00', summary: 'Yoga' };
  await ask('POST', '/api/v3/agenda', { ical: VEvent.create({ ...fields, recurrence: 'WEEKLY' }).ical });
  const starts = async () => {
    const answer = await ask('GET', '/api/v3/agenda?from=2027-01-04&to=2027-01-31');
    const { data } = (await answer.json()) as { data: AgendaItem[] };
    // The agenda may hold other things of this host, so just the two names that the series and its
    // changes use are counted.
    const own = data.map(({ ical }) => new VEvent(ical!)).filter(({ ical }) => /SUMMARY:(Yoga|Swim)/.test(ical));
    // `spans` unrolls a series up to the given end, and the slice keeps day and time:
    // '2027-01-18T10:00' becomes '18T10:00'. Within one month, sorting these as text is sorting by
    // time.
    return own.flatMap((event) => event.spans('2027-02-01').map(({ start }) => start.slice(8, 16))).sort();
  };
  return { ask, starts };
}

/**
 * Written with seconds and milliseconds, while the series was created with minutes only. The cases
 * therefore also show that an occurrence is found whichever way its start is written.
 */
const THIRD = '2027-01-18T10:00:00.000';
/**
 * Moves the occurrence by a day and two hours and makes it half an hour longer. The cases add
 * whether this concerns one occurrence or the series.
 */
const later = {
  begin: '2027-01-19T12:00:00.000',
  end: '2027-01-19T13:30:00.000',
  summary: 'Swim',
  recurrence: 'WEEKLY',
  from: THIRD,
  type: 'update_recurring',
};

// 'multi' shifts the occurrences before `from` too: the 4th at ten becomes the 5th at twelve, and
// the 11th, 18th and 25th become the 12th, 19th and 26th. 'single' moves the 18th alone. Without a
// recurrence, 'multi' leaves just the changed occurrence.
test.each([
  { change: { type: 'add_exception', exception: THIRD }, left: ['04T10:00', '11T10:00', '25T10:00'] },
  { change: { type: 'stop_recurrence', from: THIRD }, left: ['04T10:00', '11T10:00'] },
  { change: { type: 'stop_recurrence', from: '2027-01-04T10:00:00.000' }, left: [] },
  { change: { ...later, recurrenceChange: 'single' }, left: ['04T10:00', '11T10:00', '19T12:00', '25T10:00'] },
  { change: { ...later, recurrenceChange: 'multi' }, left: ['05T12:00', '12T12:00', '19T12:00', '26T12:00'] },
  { change: { ...later, recurrenceChange: 'multi', recurrence: '' }, left: ['19T12:00'] },
])('changes a series: $change.type $change.recurrenceChange', async ({ change, left }) => {
  const { ask, starts } = await openSeries();
  expect((await ask('PUT', '/api/v3/agenda/series', change)).status).toBe(200);
  // The status isn't looked at this time, because a repeated move is refused: nothing starts on
  // the 18th at ten any more.
  await ask('PUT', '/api/v3/agenda/series', change); // changes nothing more
  expect(await starts()).toEqual(left);
});

test('guests can book neither what comes too soon for a host nor what is blocked, and nothing while the host is on leave', async () => {
  const { ask } = await openSeries();
  const offer = market().offers.find(({ experience }) => experience.title.startsWith('Supplì'))!;
  const { id } = offer.experience;
  // The offer's last day is the one furthest away, so a notice of one hour can't rule it out.
  const day = agendaOf(offer).days.at(-1)!;
  const [time] = timesOf(offer, offer.experience.hosts[0]!, day);
  const read = async <Answer>(path: string) => (await (await ask('GET', path)).json()) as Answer;
  const times = () => read<StartingTimesByHost>(`/api/v2/experience/agenda/times/${id}/${day}`);
  const days = async () => (await read<Experience>(`/api/v3/experience/${id}`)).availabledates;
  // `time` was worked out for the offer's first host and is looked for under `HOST_IDS.giulia`, so
  // the seed has to keep the two in step.
  expect((await times())[HOST_IDS.giulia]).toContain(time);
  expect(await days()).toContain(day);
  const wantNotice = (minutes: number) =>
    ask('PUT', `/api/v2/agenda/properties/?accountId=${HOST_IDS.giulia}`, { bookAheadTimeMinutes: minutes });
  // 200 days, or 288000 minutes, reach beyond the last day on offer, so neither times nor days may
  // be left.
  await wantNotice(200 * 24 * 60);
  expect([await times(), await days()]).toEqual([{}, []]);
  // Bringing the day back shows that the notice alone had emptied the agenda, and gives the next
  // step a bookable day to block.
  await wantNotice(60);
  expect(await days()).toContain(day);

  // The block names no experience and lasts from noon to six. That no time is left afterwards
  // depends on the offer's starting times that day being ruled out by this span.
  const { ical } = VEvent.create({ id: 'nap', begin: `${day}T12:00`, end: `${day}T18:00`, summary: '' });
  await ask('POST', '/api/v3/agenda', { ical });
  expect(await times()).toEqual({});
  expect(await days()).not.toContain(day);

  // Other days must still be free here, or the empty list after the change of status would prove
  // nothing.
  expect(await days()).not.toEqual([]);
  await ask('PUT', `/api/v1/portfolio/host/${HOST_IDS.giulia}/status`, { status: { type: 'OutOfOffice' }, reason: 'studies' });
  expect(await days()).toEqual([]);
});
