import type { OtherGuest, Trip } from 'core/records/trip';
import { ASKED_FOR_A_DAY } from './conversation';

/** A line of somebody's calendar. */
export interface PlannedTrip {
  readonly status: Trip['status'];
  /** The title of an experience; without one the host has made something to measure. */
  readonly title?: string;
  /** From today. */
  readonly days: number;
  readonly time: string;
  /** How many days ago it was booked; a fortnight, unless told otherwise. */
  readonly booked?: number;
  readonly adults: number;
  readonly children?: number;
  /** What the host asked for, where the price is an offer's. */
  readonly offered?: number;
  /** Euros to be paid on the day. */
  readonly cash?: number;
  readonly externalId?: string;
  readonly coupons?: readonly string[];
  /** Who comes along; for a partner's customers, the first one is the person whom the host meets. */
  readonly crew?: readonly Omit<OtherGuest, 'seqId'>[];
  readonly review?: { readonly rating: number; readonly title: string; readonly comment: string };
}

const SUPPER = 'Supplì at five, supper at eight';
const TRASTEVERE = 'Trastevere food tour, before the tables are laid';
const PANTHEON = 'Pantheon, pasta and a place to sit';

/** What the first guest and the first host of the seed have had, planned and called off: every status once. */
export const EMMA_AND_GIULIA: readonly PlannedTrip[] = [
  { status: 'RESERVATION', title: SUPPER, days: 19, time: '17:00', adults: 2 },
  { status: 'UNCONFIRMED', title: PANTHEON, days: 9, time: '11:00', booked: 7, adults: 2, children: 1 },
  { status: 'CONFIRMED', title: SUPPER, days: 16, time: '17:00', booked: 7, adults: 2 },
  { status: 'PAIDPROPOSAL', title: SUPPER, days: 23, time: '18:30', adults: 4, offered: 260 },
  { status: 'PROPOSAL', days: 30, time: '10:00', adults: 2, children: 2, offered: 310 },
  { status: 'CONFIRMED', title: SUPPER, days: 401, time: '17:00', adults: 2 },
  { status: 'COMPLETED', title: SUPPER, days: -12, time: '17:00', adults: 3 },
  {
    status: 'COMPLETED',
    title: PANTHEON,
    days: -190,
    time: '11:00',
    adults: 2,
    review: { rating: 10, title: 'We went back the next day', comment: 'For the artichokes, and because she had told us to.' },
  },
  { status: 'REJECTED', title: PANTHEON, days: 4, time: '11:00', adults: 8 },
  { status: 'CANCELLEDBYHOST', title: PANTHEON, days: -33, time: '11:00', adults: 2 },
  { status: 'CANCELLEDBYGUEST', title: SUPPER, days: -61, time: '17:00', adults: 2 },
  { status: 'CANCELLEDBYADMIN', title: PANTHEON, days: -88, time: '11:00', adults: 2 },
  { status: 'CANCELLEDBYCOUPON', title: SUPPER, days: -104, time: '17:00', adults: 1 },
  { status: 'EXPIRED', title: PANTHEON, days: -2, time: '11:00', adults: 2 },
  { status: 'DELETED', days: 12, time: '11:00', adults: 2, offered: 180 },
  { status: 'TIMEDOUT', title: SUPPER, days: 6, time: '17:00', adults: 2 },
];

const JONAS = [{ email: 'jonas.weber@example.com' }];

/** The first guest's trips with other hosts. */
export const EMMA_ELSEWHERE: readonly PlannedTrip[] = [
  { status: 'CONFIRMED', title: 'Rice balls before the school run', days: 3, time: '17:00', adults: 1 },
  {
    status: 'CONFIRMED',
    title: 'A private canal boat with bread on board',
    days: 44,
    time: '13:30',
    adults: 2,
    cash: 60,
    crew: JONAS,
  },
  { status: 'COMPLETED', title: 'Seventeen cheeses and one cow', days: -47, time: '15:00', adults: 2, coupons: ['summer10'] },
];

/** What the guest who reads French has booked for less. */
export const CAMILLES: readonly PlannedTrip[] = [
  { status: 'CONFIRMED', title: 'What the chimney man saw', days: 11, time: '10:00', adults: 2, coupons: ['welcome25'] },
  { status: 'COMPLETED', title: 'Inside the Colosseum before it fills', days: -20, time: '08:30', adults: 2, children: 1 },
];

/** What a partner's customers have booked with the first host. */
export const PARTNER_AND_GIULIA: readonly PlannedTrip[] = [
  {
    status: 'CONFIRMED',
    title: SUPPER,
    days: 5,
    time: '17:00',
    adults: 6,
    externalId: 'FNM-48213',
    crew: [
      { firstName: 'Birgit', phone: '+49 40 5550 1943', age: 58, photo: '/cloudinary/image/upload/faces/birgit.jpg' },
      { firstName: 'Klaus', age: 61 },
    ],
  },
  {
    status: 'COMPLETED',
    title: SUPPER,
    days: -26,
    time: '17:00',
    adults: 4,
    externalId: 'FNM-47102',
    crew: [{ firstName: 'Yusuf', phone: '+49 40 5550 1187', age: 33 }],
  },
];

/** What the first host leads today and in the next days, each with another guest. */
export const GIULIAS_WEEK: readonly PlannedTrip[] = [
  { status: 'CONFIRMED', title: TRASTEVERE, days: 0, time: '10:30', adults: 2 },
  { status: 'CONFIRMED', title: TRASTEVERE, days: 0, time: '15:00', adults: 2 },
  { status: 'CONFIRMED', title: SUPPER, days: 1, time: '17:00', adults: 2, children: 1, cash: 25, booked: 3 },
  { status: 'CONFIRMED', title: PANTHEON, days: 6, time: '11:00', adults: 2, children: 2, booked: 3 },
];

/** The first host's last two years: twice a month somebody came along, each time somebody else. */
export const GIULIAS_PAST: readonly PlannedTrip[] = Array.from({ length: 48 }, (_, at) => ({
  status: 'COMPLETED',
  title: at % 3 ? SUPPER : PANTHEON,
  days: -15 * (at + 1) - 5,
  time: at % 3 ? '17:00' : '11:00',
  adults: 2 + (at % 4),
}));

/** What waits for the first host's yes. */
export const REQUESTS: readonly PlannedTrip[] = ASKED_FOR_A_DAY.map(({ time, adults, children }, at) => ({
  status: 'UNCONFIRMED',
  title: PANTHEON,
  days: (at < 6 ? 32 : 33) + at, // she has a day off in between
  time,
  booked: 2 + at,
  adults,
  children,
}));
