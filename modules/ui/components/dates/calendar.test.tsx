/*
 * Checks the states that describeDay gives a day, the month's columns and clicks, the carousel's
 * sliding, and the keys in both pickers. The clock is set in a hoisted block, which runs before
 * the imports, so modules that read the time while loading get the same day as the tests. Days are
 * found in the rendered page by their data-date, and a month counts as on show when it has no
 * inert ancestor.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { format } from 'date-fns';
import { beforeEach, expect, it, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { toDateString } from 'core/time/days';
import { describeDay, toLookup } from './calendar';
import { CalendarMonth } from './CalendarMonth';
import { DatePickerCarousel } from './DatePickerCarousel';
import { DateRangePicker } from './DateRangePicker';

/** The program starts on Tuesday, 10 June 2025, in the afternoon. */
vi.hoisted(() => vi.setSystemTime(new Date(2025, 5, 10, 14, 37)));

const june = (day: number, hour = 0) => new Date(2025, 5, day, hour);
/**
 * The `!` hides a missing day: the lookup then gives null, and a test fails where it uses the
 * result.
 */
const day = (name: string) => document.querySelector<HTMLElement>(`[data-date="${name}"]`)!;
/**
 * The key goes to whatever has the focus, so a row of presses continues from the day that the last
 * one reached.
 */
const press = (key: string) => fireEvent.keyDown(document.activeElement!, { key });
const focused = () => (document.activeElement as HTMLElement).dataset.date;

// The language is shared state, and the German case below leaves it changed, while later tests
// look for English labels.
beforeEach(() => Translator.setLanguageCode('en'));

// `is` lists the flags that hold, in the order in which describeDay returns them. An empty lookup
// differs from none: toLookup([]) gives an object without days, so 12 June is disabled. A range
// from 13 to 13 June is a single day, hence neither start nor end.
it.each([
  { of: 9, choice: { markedDays: toLookup(['2025-06-09']) }, is: 'Disabled' },
  { of: 10, choice: {}, is: '' },
  { of: 12, choice: { availableDays: toLookup([]), markedDays: toLookup(['2025-06-12']) }, is: 'Disabled Marked' },
  { of: 12, choice: { availableDays: toLookup(['2025-06-12']) }, is: '' },
  // A start that carries a time of day is that day all the same.
  { of: 13, choice: { startDate: june(13, 18) }, is: 'Selected' },
  { of: 13, choice: { startDate: june(13), endDate: june(13) }, is: 'Selected' },
  { of: 13, choice: { startDate: june(13, 18), endDate: june(16) }, is: 'Selected Start' },
  { of: 15, choice: { startDate: june(13), endDate: june(16) }, is: 'Selected Between' },
  { of: 16, choice: { startDate: june(13), endDate: june(16) }, is: 'Selected End' },
  { of: 17, choice: { startDate: june(13), endDate: june(16) }, is: '' },
])('describes June $of as $is', ({ of, choice, is }) => {
  const { name, ...states } = describeDay(june(of), choice);
  // Flags that are false vanish and the others lose their prefix: isSelected and isStart become
  // "Selected Start".
  const held = Object.entries(states).flatMap(([state, holds]) => (holds ? state.replace(/^(is|in)/, '') : []));
  expect([name, held.join(' ')]).toEqual([toDateString(june(of)), is]);
});

it.each(['en', 'de'])('puts days under their weekdays, also when the language changes to %s', async (language) => {
  // Drawn in English first, so the German case also proves that a month on the page lays itself
  // out anew, from Sunday first to Monday first.
  render(<CalendarMonth month={june(1)} onSelect={() => {}} showDayHeader />);
  await act(async () => Translator.setLanguageCode(language));
  const [names, ...weeks] = screen.getAllByRole('row').map((row) => [...row.children]);
  expect(names![0]!.textContent).toBe(language === 'de' ? 'Mo.' : 'Sun');
  for (const week of weeks) {
    week.forEach((cell, column) => {
      const date = cell.getAttribute('data-date');
      if (!date) return;
      // With a time the string is read as local time. The bare date would mean midnight in UTC,
      // which is still the day before in zones west of it.
      const weekday = format(new Date(`${date}T12:00`), 'EEEE', { locale: Translator.getDateLocale()! });
      expect(names![column]!.getAttribute('aria-label')).toBe(weekday);
    });
  }
});

it('takes clicks on days that can be chosen', () => {
  const onSelect = vi.fn<(day: Date) => void>();
  render(<CalendarMonth month={june(1)} onSelect={onSelect} availableDays={toLookup(['2025-06-09', '2025-06-20'])} />);
  // 9 June is available but past, 19 June is to come but not available; only 20 June passes both
  // conditions.
  for (const name of ['2025-06-09', '2025-06-19', '2025-06-20']) fireEvent.click(day(name));
  expect(onSelect.mock.calls).toEqual([[june(20)]]);
});

it('slides on without an end, and back to the first month', () => {
  render(<DatePickerCarousel startDate={new Date(2025, 9, 3)} onSelectDate={() => {}} />);
  // `hidden` also counts months outside the accessibility tree, which the query would otherwise
  // leave out.
  const months = () => screen.getAllByRole('grid', { hidden: true });
  const shown = () => months().filter((month) => !month.closest('[inert]'));
  expect(months()).toHaveLength(7);
  expect(within(shown()[0]!).getByLabelText('2025-10-03')).toBeTruthy();

  fireEvent.click(screen.getByLabelText('Next'));
  expect(months()).toHaveLength(8);
  // One step on from October is November, and five back from there end in June, the month of the
  // current day.
  for (let step = 0; step < 5; step++) fireEvent.click(screen.getByLabelText('Previous'));
  expect(within(shown()[0]!).getByLabelText('2025-06-10')).toBeTruthy();
  expect(screen.queryByLabelText('Previous')).toBeNull();
  // fireEvent.click moves no focus itself, so the carousel must have put it on the button that is
  // left.
  expect(document.activeElement).toBe(screen.getByLabelText('Next'));
});

it('opens the carousel where there is something to choose', () => {
  render(<DatePickerCarousel availableDays={['2025-12-24']} onSelectDate={() => {}} />);
  expect(day('2025-12-24').closest('[inert]')).toBeNull();
});

it.each([
  { name: 'carousel', picker: <DatePickerCarousel startDate={june(30)} onSelectDate={() => {}} /> },
  { name: 'column', picker: <DateRangePicker startDate={june(10)} selectedFrom={june(30)} onSelectDay={() => {}} /> },
])('leads through the $name by keys, over the edge of what is shown', ({ picker }) => {
  const { container } = render(picker);
  const stops = container.querySelectorAll<HTMLElement>('[data-date][tabindex="0"]');
  expect([...stops].map((stop) => stop.dataset.date)).toEqual(['2025-06-30']);
  stops[0]!.focus();
  // English weeks start on Sunday. From 30 June the road goes to 1 and 8 July, to Sunday the 6th
  // and Saturday the 12th, then by months to 12 November and up a week to the 5th.
  const road = ['ArrowRight', 'ArrowDown', 'Home', 'End', 'PageDown', 'PageDown', 'PageDown', 'PageDown', 'ArrowUp'];
  const days = road.map((key) => {
    press(key);
    expect(document.activeElement!.closest('[inert]')).toBeNull();
    return focused()!.slice(5);
  });
  expect(days).toEqual(['07-01', '07-08', '07-06', '07-12', '08-12', '09-12', '10-12', '11-12', '11-05']);
  // Five presses lead from 5 November to 5 June. The sixth would reach 5 May and is held at the
  // start of the earliest month, a day that takes the focus although it is past.
  for (let step = 0; step < 6; step++) press('PageUp');
  expect(focused()).toBe('2025-06-01');
});
