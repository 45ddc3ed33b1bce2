/*
 * Feeds layoutOverlappingEvents with times written as text and checks sideways places and drawing
 * order.
 */
import { expect, test } from 'vitest';
import type { EventInstance } from './event-instance';
import { layoutOverlappingEvents } from './layout-overlapping-events';

const at = (time: string) => new Date(`2027-01-04T${time}`);
/**
 * The text of the times stands in for the instance, so that results can be told apart; percentages
 * are rounded.
 */
const place = (times: readonly string[]) =>
  layoutOverlappingEvents(
    times.map((time, top) => {
      const [start = '', end = ''] = time.split('-');
      return { top, height: 60, startDate: at(start), endDate: at(end), eventInstance: time as unknown as EventInstance };
    }),
  ).map(({ event, style }) => [event, Math.round(style.xOffset), Math.round(style.width)]);

// Where three start together, the columns are 100 / 3 wide. The first two are widened by 1.7 to
// 57, while the last keeps 33 and ends at the edge.
test.each([
  { name: 'nothing', places: [] },
  { name: 'one', places: [['09:00-11:00', 0, 100]] },
  {
    name: 'two that overlap',
    places: [
      ['09:00-11:00', 0, 85],
      ['10:00-12:00', 50, 50],
    ],
  },
  {
    name: 'three that start together',
    places: [
      ['10:00-13:00', 0, 57],
      ['10:00-12:00', 33, 57],
      ['10:00-11:00', 67, 33],
    ],
  },
  {
    name: 'two that only touch',
    places: [
      ['09:00-10:00', 0, 100],
      ['10:00-11:00', 0, 100],
    ],
  },
  {
    name: 'two within a third',
    places: [
      ['09:00-12:00', 0, 85],
      ['10:00-11:30', 50, 50],
      ['11:00-12:00', 50, 50],
    ],
  },
] as { name: string; places: [string, number, number][] }[])('places $name', ({ places }) => {
  expect(place(places.map(([time]) => time))).toEqual(places);
});

// The 10:00 event starts just as the first ends, so it is drawn before the 09:30 one. The 10:30
// event then moves into its place and is passed over for that round.
test('draws later events before one that overlaps', () => {
  expect(place(['09:00-10:00', '09:30-12:00', '10:00-11:00', '10:30-11:30']).map(([time]) => time)).toEqual([
    '09:00-10:00',
    '10:00-11:00',
    '09:30-12:00',
    '10:30-11:30',
  ]);
});
