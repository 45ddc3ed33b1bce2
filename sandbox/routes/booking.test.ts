// @vitest-environment node
import { beforeEach, expect, test } from 'vitest';
import type { Availability, StartingTimesByHost } from 'core/records/agenda';
import type { Booking } from 'core/records/booking';
import type { ChatPage, ThreadPage } from 'core/records/message';
import type { FeeDryRun } from 'core/records/offer';
import type { PaymentResult } from 'core/records/payment';
import type { Experience } from 'core/records/experience';
import type { Review } from 'core/records/review';
import type { LoginReply } from 'core/records/session';
import type { OtherGuest, Trip } from 'core/records/trip';
import { PASSWORD, HOST_IDS } from '../data/accounts';
import { agendaOf, findHost, market, timesOf } from '../market/market';
import { app } from '../server';

/**
 * Goes into the sandbox cookie of each request. A new number before each test keeps what one test
 * books or pays out of the next.
 */
let world = 0;
beforeEach(() => void (world += 1));

/**
 * Logs in through the route itself and returns a sender that has the token bound to it. The sender
 * reads `world` at the time of each call, so it is of use only within the test that made it.
 */
async function logIn(username: string) {
  // The login goes out with an empty token, as there is none yet; later calls pass the one from
  // the reply.
  const send = (method: string, path: string, body?: unknown, token = '') =>
    app.request(path, {
      method,
      headers: { TavendiAuthenticator: token, Cookie: `sandbox=booking-${world}`, 'Content-Type': 'application/json' },
      body: body === undefined ? undefined : JSON.stringify(body),
    });
  const answer = await send('POST', '/api/v1/authentication/userpass', { username, password: PASSWORD });
  const { authenticator } = (await answer.json()) as LoginReply;
  return (method: string, path: string, body?: unknown) => send(method, path, body, authenticator.id);
}

/** A free start of a tour that the host leads alone, later than everything in the seed's calendars. */
function freeStart() {
  const host = findHost(HOST_IDS.giulia)!.record;
  // Hosts are compared as objects, not by id, so this relies on `findHost` and the offers sharing
  // the same records.
  const offer = market().offers.find(({ experience }) => experience.hosts.length === 1 && experience.hosts[0] === host)!;
  // Needs an agenda of at least two days, and a starting time on the last but one; the assertions
  // only quiet the type checker.
  const day = agendaOf(offer).days.at(-2)!;
  const time = timesOf(offer, host, day)[0]!;
  return { experience_id: offer.experience.id, host_id: host.id, dateTime: `${day}T${time}`, numberOfPeople: 2 };
}

/**
 * Takes a promise as well, so that a request can be passed in without awaiting it first. The type
 * is asserted and not checked against the body.
 */
const read = async <Answer>(answer: Response | Promise<Response>) => (await (await answer).json()) as Answer;

test('a reservation is made once, paid for once, and then stands in both calendars', async () => {
  const guest = await logIn('guest@example.com');
  const host = await logIn('host@example.com');
  const start = freeStart();
  const trip = await read<Trip>(guest('POST', '/api/v1/trips/reservation', start));
  // The same guest asking for the same start changes the reservation at hand: the id stays and the
  // number of people goes from 2 to 3.
  const again = await read<Trip>(guest('POST', '/api/v1/trips/reservation', { ...start, numberOfPeople: 3 }));
  expect(again).toMatchObject({ id: trip.id, status: 'RESERVATION', number_of_adults: 3 });
  // Every plain object inherits a property called `constructor`, so a careless lookup by code
  // would find a coupon there. It has to be unknown, while `summer10` is accepted.
  const coupons = ['constructor', 'summer10'].map((code) => guest('POST', `/api/v1/trips/${trip.id}/coupon/${code}`));
  expect((await Promise.all(coupons)).map(({ status }) => status)).toEqual([404, 200]);

  const rival = await logIn('french@example.com');
  // An unpaid reservation doesn't block the start, so a second guest can still reserve it. This
  // trip is needed below, to see what becomes of it once the first guest has paid.
  const late = await read<Trip>(rival('POST', '/api/v1/trips/reservation', start));

  const { responseUrl } = await read<PaymentResult>(guest('POST', `/api/v1/payment/trip/${trip.id}`, { brandCode: 'paypal' }));
  // Plays the guest who approves on the payment page. It goes round the helper because that page
  // takes a form, not JSON, and gets by with the cookie of this world.
  const paid = await app.request(responseUrl, {
    method: 'POST',
    headers: { Cookie: `sandbox=booking-${world}` },
    body: new URLSearchParams({ outcome: 'approve' }),
  });
  expect(paid.headers.get('Location')).toBe(`/confirmation/${trip.id}/details/success/`);
  // Paying a second time leads to the confirmation.
  const repeated = await read<PaymentResult>(guest('POST', `/api/v1/payment/trip/${trip.id}`, {}));
  expect(repeated.responseUrl).toContain(`/confirmation/${trip.id}/`);

  const booking = await read<{ data: Booking }>(host('GET', `/api/v3/booking/${trip.id}`));
  expect(booking.data).toMatchObject({ status: 'CONFIRMED', number_of_guest: 3 });
  const { your_price } = await read<Trip>(guest('GET', `/api/v1/trips/${trip.id}`));
  // Host and guest see the price from two sides: the total of the booking, less the coupon, must
  // be what the guest pays. The sums may have fractions, hence the comparison by closeness.
  expect(booking.data.price.total.value - booking.data.payment.coupon_discount).toBeCloseTo(your_price);
  // From here on the start is sold. A new reservation is refused with 400, paying for the older
  // one gives 409, and that older trip then reads as expired.
  const taken = await rival('POST', '/api/v1/trips/reservation', start);
  expect([taken.status, await taken.text()]).toEqual([400, 'This time is no longer free']);
  expect((await rival('POST', `/api/v1/payment/trip/${late.id}`, {})).status).toBe(409);
  expect(await read<Trip>(rival('GET', `/api/v1/trips/${late.id}`))).toMatchObject({ status: 'EXPIRED' });
  const [day, time] = start.dateTime.split('T');
  const left = await read<StartingTimesByHost>(guest('GET', `/api/v2/experience/agenda/times/${start.experience_id}/${day}`));
  // The host is missing from the answer if this was the last free start of the day, which is as
  // good as a list without it.
  expect(left[start.host_id] ?? []).not.toContain(time);
});

test('only the people of a trip see it, and each may do their own part', async () => {
  const guest = await logIn('guest@example.com');
  const host = await logIn('host@example.com');
  const stranger = await logIn('french@example.com');
  const upcoming = await read<{ data: Booking[] }>(guest('GET', '/api/v3/bookings/upcoming'));
  // Must be a trip that is led by the host logged in above, since that host approves it at the
  // end.
  const waiting = upcoming.data.find(({ status }) => status === 'UNCONFIRMED')!;
  // The order matters, as the statuses below are compared by position. Even the two people of the
  // trip are refused what belongs to the other: the guest can't approve, and the host can't open
  // or change the trip by the guest's routes. Only the id that doesn't exist gives 404.
  const statuses = await Promise.all([
    app.request(`/api/v3/booking/${waiting.id}`),
    stranger('GET', `/api/v3/booking/${waiting.id}`),
    stranger('DELETE', `/api/v2/trip/${waiting.id}`),
    guest('POST', `/api/v1/bookings/approve/${waiting.id}`),
    host('GET', `/api/v1/guest/trip/${waiting.id}`),
    host('GET', `/api/v1/trips/${waiting.id}`),
    host('PUT', `/api/v1/trips/${waiting.id}`, { trip_date: waiting.trip_date }),
    guest('GET', '/api/v3/booking/nothing'),
  ]);
  // Without the cookie of this world, the first one asks as a visitor.
  expect(statuses.map(({ status }) => status)).toEqual([401, 403, 403, 403, 403, 403, 403, 404]);

  // Comes after the refused calls, which also shows that none of them has changed the status: the
  // previous one is still `UNCONFIRMED`.
  await host('POST', `/api/v1/bookings/approve/${waiting.id}`);
  const after = await read<{ data: Booking }>(guest('GET', `/api/v3/booking/${waiting.id}`));
  expect(after.data).toMatchObject({ status: 'CONFIRMED', previous_status: 'UNCONFIRMED' });
});

test('a booking that has been moved can’t be called off by refusing the date that nobody asks for any more', async () => {
  const guest = await logIn('guest@example.com');
  const host = await logIn('host@example.com');
  const { data } = await read<{ data: Booking[] }>(guest('GET', '/api/v3/bookings/upcoming'));
  const { id } = data.find((booking) => booking.host_id === HOST_IDS.giulia && booking.status === 'CONFIRMED')!;
  const change = { change: 'CHANGEDATETIMEREQUEST', message: '', trip_id: id };
  // The host asks for another date, which leaves an open request that the guest could either
  // follow or refuse.
  const request = await read<{ id: string }>(host('POST', '/api/v1/userrequest/', change));
  const { availability } = await read<Availability>(guest('GET', `/api/v1/booking/reschedule/${id}/availabledays`));
  // The last day on offer, so a season with no free day at all would fail here.
  const day = availability.at(-1)!;
  const [time] = await read<string[]>(guest('GET', `/api/v1/booking/reschedule/${id}/availabletimes/${day}`));
  // Times come with seconds and a trip's date has none: `14:30:00` is cut to `14:30` before it is
  // joined to the day.
  const start = `${day}T${time!.slice(0, 5)}`;
  await guest('PUT', `/api/v1/trips/${id}`, { trip_date: start });
  // Moving the trip has settled the request, so refusing it now is a conflict and must leave the
  // booking confirmed at its new date.
  expect((await guest('DELETE', `/api/v1/userrequest/${request.id}`)).status).toBe(409);
  const booking = await read<{ data: Booking }>(guest('GET', `/api/v3/booking/${id}`));
  expect(booking.data).toMatchObject({ status: 'CONFIRMED', trip_date: start });
});

test('friends join by mail or with the link, each at a place of their own', async () => {
  const guest = await logIn('guest@example.com');
  const { data } = await read<{ data: Booking[] }>(guest('GET', '/api/v3/bookings/upcoming'));
  // Four adults are the guest and three friends, so there are exactly three places to give away,
  // numbered 0 to 2.
  const { id } = data.find((booking) => booking.number_of_adults === 4)!;
  const invite = (email: string) => guest('PUT', `/api/v3/trips/${id}/otherguest/0`, { seqId: 0, email });
  for (const _twice of [1, 2]) expect((await invite('Partner@Example.com')).status).toBe(200); // sent again after a lost answer
  // Place 0 already belongs to the partner, so another address can't take it over.
  expect((await invite('tom@example.com')).status).toBe(409);
  const invitation = await read<object>(guest('GET', `/api/v1/trip/${id}/other-guest/invitation`));
  expect(invitation).toMatchObject({ id, mainGuest: { firstname: 'Emma' }, host: { firstname: 'Giulia' } });

  const join = async (email: string) => (await logIn(email))('POST', `/api/v3/trips/invitation/${id}/otherguests`, [{}]);
  // The partner comes second and still gets place 0, which the invitation holds. `french` takes
  // place 1 and keeps it when joining again, `ambassador` takes the last one, `facebook` finds the
  // trip full with 409, and the host of the tour is turned away with 400.
  const answers = ['french', 'partner', 'french', 'ambassador', 'facebook', 'host'].map((name) => `${name}@example.com`);
  const statuses: number[] = [];
  // One after the other on purpose: places go by order of arrival, and requests sent at once would
  // make the crew below depend on timing.
  for (const email of answers) statuses.push((await join(email)).status);
  expect(statuses).toEqual([200, 200, 200, 200, 409, 400]);
  const crew = await read<OtherGuest[]>(guest('GET', `/api/v3/trips/${id}/otherguests`));
  expect(crew.map(({ seqId, firstName }) => [seqId, firstName])).toEqual([
    [0, 'Hanna'],
    [1, 'Camille'],
    [2, 'Kenji'],
  ]);
});

test('a new review is read by its host, and by everybody on the page of the experience', async () => {
  const guest = await logIn('guest@example.com');
  const host = await logIn('host@example.com');
  const { data } = await read<{ data: Booking[] }>(guest('GET', '/api/v3/bookings/previous'));
  const trip = data.find((booking) => booking.can_be_reviewed && booking.host_id === HOST_IDS.giulia)!;
  const reviewsOfTour = async () =>
    (await read<Experience>(guest('GET', `/api/v3/experience/${trip.experience_id}`))).reviews_count;
  // Has to be read before the review is sent, as the seed may hold reviews of this tour already.
  const before = await reviewsOfTour();
  await guest('POST', '/api/v2/review', { title: 'Again!', comment: '', trip_id: trip.id, rating: 9 });
  expect(await reviewsOfTour()).toBe(before + 1);
  // A page of one message, the newest in the chat between host and guest. It carries the id of the
  // review, which is how the host gets to it.
  const news = await read<ChatPage>(host('GET', `/api/v2/chat/${trip.guest_id}/0/1`));
  const review = await read<Review>(host('GET', `/api/v1/review/${news.hits[0]!.review_id}`));
  expect(review).toMatchObject({ title: 'Again!', rating: 9, scale: 10, host_id: HOST_IDS.giulia });
  // The public list has the newest review first, and shows the same record that the host reads.
  expect((await read<Review[]>(guest('GET', `/api/v1/review/experience/${trip.experience_id}`)))[0]).toEqual(review);
});

test('an offer answers its request and reaches the guest; a message is read once', async () => {
  const guest = await logIn('guest@example.com');
  const host = await logIn('host@example.com');
  // Asks for a trip made to order. The date lies so far ahead that it won't pass while this test
  // is in use.
  const request = await read<{ id: string; from: string }>(
    guest('POST', '/api/v1/messages', {
      to: HOST_IDS.giulia,
      body: 'A day with my mother?',
      requestType: 'NEWCUSTOMTRIP',
      date: '2999-05-06T14:30',
      number_of_people: 2,
    }),
  );
  // The host reads the request by its id; `from` is the guest's id, to which the offer below is
  // addressed.
  const asked = await read<object>(host('GET', `/api/v2/messages/offer/${request.id}`));
  expect(asked).toMatchObject({ from: request.from, to: HOST_IDS.giulia, parameters: { requestPeople: 2 } });
  const offer = {
    guest_id: request.from,
    trip_date: '2999-05-06T14:30',
    number_of_adults: 2,
    price: 150,
    trip_details: { title: 'For your mother', description: 'Her Rome', meeting_point: 'The fountain' },
    address: { components: {}, location: { lat: 41.9, lon: 12.5 } },
    user_request_id: request.id,
  };
  // `user_request_id` ties the offer to the request. The answer isn't read, because the guest has
  // to learn of the trip from the chat.
  await host('POST', '/api/v1/customtrips', offer);
  const news = await read<ChatPage>(guest('GET', `/api/v2/chat/${HOST_IDS.giulia}/0/1`));
  const id = news.hits[0]!.trip_id!;
  const trip = await read<Trip>(guest('GET', `/api/v1/trips/${id}`));
  expect(trip).toMatchObject({ status: 'PROPOSAL', title: 'For your mother', required_payment: 150 });
  // The fee is asked for and not written down here, so the test holds when the percentage changes.
  // With a fee of 20, the host would get 150 * (1 - 20 / 100) = 120.
  const { feePercentage } = await read<FeeDryRun>(host('POST', '/api/v1/customtrips/dryrun', { isOnline: false }));
  const booking = await read<{ data: Booking }>(host('GET', `/api/v3/booking/${id}`));
  expect(booking.data.payment.payment_to_host_amount).toBe(150 * (1 - feePercentage / 100));
  // The location is sent directly under `address` and comes back under `geometry`.
  expect(await read(host('GET', `/api/v2/bookings/${id}`))).toMatchObject({
    trip_details: { address: { geometry: { location: { lat: 41.9, lon: 12.5 } } } },
  });

  // A function, because the thread has to be fetched anew before and after it is marked as read.
  const thread = () => read<ThreadPage>(guest('GET', `/api/v3/messages/${HOST_IDS.giulia}`));
  expect((await thread()).data[0]!.unread).toBeGreaterThan(0);
  await guest('POST', `/api/v3/messages/readall/${HOST_IDS.giulia}`);
  expect((await thread()).data[0]!.unread).toBe(0);
});
