/*
 * Checks the requests that the API functions send and how they read the answers, with a mock in
 * the place of the global `fetch`. Each test calls a function and then either looks at the last
 * request through `sent` or compares what came back. The mock is set up anew before each test, so
 * a test may give it another answer without touching the next.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getExperience } from './experiences';
import { getBooking, getBookingsForContacts, getUpcomingBookings } from './bookings';
import { deleteUserRequest, postMessage, postRescheduleRequest } from './messages';
import { getReviewsByShortIds, postReview } from './reviews';
import { addTripCoupon, postReservation, postTripDryRun } from './trips';

const backend = vi.fn<(url: string, request: RequestInit) => Promise<Response>>();
// Makes a new `Response` for each call, since a body can be read only once. The `packageId` in the
// page's address is the `p1` that the dry run of a reservation is expected to send.
beforeEach(() => {
  backend.mockImplementation(() => Promise.resolve(Response.json({ id: 'a' })));
  vi.stubGlobal('fetch', backend);
  window.history.replaceState(null, '', '/?packageId=p1');
});
afterEach(() => {
  vi.unstubAllGlobals();
  backend.mockReset();
});

/**
 * Describes the last request without its origin. `new URL` needs an absolute address and would
 * throw on a bare path. A text body is parsed as JSON, and any other is handed back untouched.
 */
function sent() {
  const [url, { method, body }] = backend.mock.lastCall!;
  const { pathname, search } = new URL(url);
  return { request: `${method} ${pathname}${search}`, body: typeof body === 'string' ? (JSON.parse(body) as object) : body };
}

// Some rows pin down how values are written: a slash in an id is escaped and stays within its
// segment, contact ids repeat their parameter while short ids are joined by a comma, and
// `#Summer#10` loses its first `#`, goes to lower case and has the second one escaped.
test.each([
  [() => getExperience('a/../b', 'en', true), 'GET /api/v3/experience/a%2F..%2Fb?lang=en&live=true'],
  [
    () => getUpcomingBookings({ page: 1, pageSize: 4, onlyConfirmed: true }),
    'GET /api/v3/bookings/upcoming?page=1&per_page=4&only_confirmed=1',
  ],
  [
    () => getBookingsForContacts({ contactIds: ['a', 'b'] }),
    'GET /api/v3/bookings?ids=a&ids=b&include=booking&page=1&per_page=10',
  ],
  [
    () => getReviewsByShortIds({ shortIds: ['a', 'b'], language: 'en', maxCommentLength: 300 }),
    'GET /api/v1/review/by-experience-short-ids?ids=a%2Cb&lang=en&max_comment_length=300',
  ],
  [() => addTripCoupon('t', '#Summer#10'), 'POST /api/v1/trips/t/coupon/summer%2310'],
  [() => postRescheduleRequest({ bookingId: 'b', message: 'Later?' }), 'POST /api/v1/userrequest/'],
  [() => deleteUserRequest({ requestId: 'r' }), 'DELETE /api/v1/userrequest/r'],
])('%s', async (send, expected) => {
  await send();
  expect(sent().request).toBe(expected);
});

test('what the backend sends as null counts as missing', async () => {
  const account = { id: 'h', firstName: 'Giulia', pretty_url: '', video: null };
  backend.mockResolvedValue(Response.json({ id: '0123456789', menu: null, lists: null, account, hosts: [], extras: [{}] }));
  // The default for `menu` works for undefined but not for null, so an empty list here proves that
  // the null was dropped.
  const { menu = [], lists, hosts, extras } = await getExperience('e', 'en');
  expect([menu, lists.included, extras![0]!.items]).toEqual([[], [], []]);
  // The empty `hosts` gives way to the account, whose empty page address becomes its id, `h`.
  expect(hosts).toEqual([expect.objectContaining({ firstName: 'Giulia', photo: '', pretty_url: 'h' })]);
  expect('video' in hosts[0]!).toBe(false);
});

// Each row pairs a sparse booking with what must be derived from it. Of 3 guests with 1 child, 2
// are adults; of 3 guests with 2 adults, 1 is a child. A bare `duration` of 1.5 counts as hours,
// and an offset without a sign gets a plus.
test.each([
  [
    { tripDuration: { hours: 2 }, duration: 2, zoneOffset: '09:00' },
    { tripDuration: { days: 0, hours: 2, minutes: 0 }, zoneOffset: '+09:00' },
  ],
  [
    { duration: 1.5, zoneOffset: '-05:00' },
    { tripDuration: { days: 0, hours: 1.5, minutes: 0 }, zoneOffset: '-05:00' },
  ],
  [{}, { tripDuration: { days: 0, hours: 0, minutes: 0 }, zoneOffset: '', number_of_children: 0 }],
  [{ number_of_guest: 3, number_of_children: 1 }, { number_of_adults: 2 }],
  [{ numberOfGuestsIncludingChildren: 3, number_of_adults: 2 }, { number_of_children: 1 }],
  [{ location: null }, { location: { location: { lat: 0, lon: 0 } } }],
])('a booking of which the backend only tells %j', async (told, known) => {
  backend.mockResolvedValue(Response.json({ data: { id: 'b', ...told } }));
  expect((await getBooking('b')).data).toMatchObject(known);
});

const booking = { experienceId: 'e', hostId: 'h', dateTime: '2030-05-01T10:00', numberOfPeople: 2, numberOfChildren: 0 };

test('a reservation says more than the question for its price', async () => {
  const common = { dateTime: '2030-05-01T10:00', experience_id: 'e', host_id: 'h', trip_type: 'PRIVATE', packageDate: null };
  await postReservation({ ...booking, packageId: 'own' });
  expect(sent().body).toMatchObject({
    ...common,
    coupon_codes: null,
    packageId: 'own',
    abTests: expect.stringMatching(/^t\d+v\d/),
  });
  // Given the same package, the dry run sends the one from the page's address, an empty list of
  // coupons instead of null, and no `abTests`.
  await postTripDryRun({ ...booking, packageId: 'own' });
  expect(sent().body).toMatchObject({ ...common, coupon_codes: [], packageId: 'p1' });
  expect(sent().body).not.toHaveProperty('abTests');
});

test('what must not happen twice is sent once, even when the line fails', async () => {
  // `fetch` rejects with a `TypeError` when the network fails, which is the case where a repeat
  // could be tempted.
  backend.mockImplementation(() => Promise.reject(new TypeError('Failed to fetch')));
  await expect(postReservation(booking)).rejects.toThrow('Failed to fetch');
  await expect(postReview({ title: '', comment: '', trip_id: 't', rating: '8' })).rejects.toThrow('Failed to fetch');
  // Has to stand before the next call, because `sent` sees only the last request. The rating went
  // in as the text `8` and must leave as a number.
  expect(sent().body).toMatchObject({ rating: 8 });
  await expect(postMessage({ to: 'h', message: 'Hello' })).rejects.toThrow('Failed to fetch');
  await expect(postRescheduleRequest({ bookingId: 'b', message: 'Later?' })).rejects.toThrow('Failed to fetch');
  // Four calls make four requests; a single repeat would bring the count to five.
  expect(backend).toHaveBeenCalledTimes(4);
});
