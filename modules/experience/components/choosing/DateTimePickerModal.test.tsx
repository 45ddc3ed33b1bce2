/*
 * Tests the modal from outside: it clicks days, times and buttons, and reads what the callbacks
 * were told. They all write to one list, so a test checks their order as well as their values. The
 * clock is fixed before anything loads, and the list, the page and the language are set anew
 * before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { format } from 'date-fns';
import { beforeEach, expect, it, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { browserHistory } from 'core/navigation/history';
import { DateTimePickerModal } from './DateTimePickerModal';

// Hoisted above the imports, so that modules which read the clock while loading get this time too.
// Months count from 0: this is 10 June 2025, 14:37.
vi.hoisted(() => vi.setSystemTime(new Date(2025, 5, 10, 14, 37)));

type Props = Parameters<typeof DateTimePickerModal>[0];

const calls: string[] = [];
/**
 * Makes a callback that logs its name and value: a Date becomes "day 16 June 10:30", text stays as
 * it is, and a call without a value leaves just "next".
 */
const note = (name: string) => (value?: Date | string) =>
  void calls.push([name, value instanceof Date ? format(value, 'd MMMM HH:mm') : value].filter(Boolean).join(' '));
const modal = (props: Partial<Props>) => (
  <DateTimePickerModal
    showModal
    onDateUpdate={note('save')}
    onNext={note('next')}
    onClose={note('close')}
    onDateChange={note('day')}
    onTimeChange={note('time')}
    {...props}
  />
);
const choose = (day: string) => fireEvent.click(screen.getByLabelText(day));
const press = (text: string) => fireEvent.click(screen.getByText(text));
/**
 * Matches buttons whose whole text is a time and keeps their order on the page, so sorting can be
 * checked.
 */
const offered = () => screen.getAllByText(/^\d\d:\d\d$/).map((button) => button.textContent);

beforeEach(async () => {
  document.body.innerHTML = '<div id="reactContainer"></div><div id="overlay-container"></div>';
  // Emptied in place, because the callbacks hold on to this very array.
  calls.length = 0;
  // Awaited, since the tests find buttons by their English words.
  await Translator.setLanguageCode('en');
});

it('keeps the time of a new day and the day of a new time', () => {
  render(modal({ initialDate: '2025-06-14T10:30', updateOnClose: true }));
  choose('2025-06-14');
  press('10:30');
  // Choosing the day and time that are already set reports nothing.
  expect(calls).toEqual([]);
  choose('2025-06-16');
  press('19:00');
  press('Save');
  fireEvent.click(screen.getByLabelText('Back'));
  const saved = 'save 2025-06-16T19:00';
  // The moment is saved twice: once by Save, and once by Back because of updateOnClose. In both
  // cases the save comes before the next or close call.
  expect(calls).toEqual(['day 16 June 10:30', 'time 16 June 19:00', saved, 'next', saved, 'close']);
});

// A missing date and an unreadable one must both lead to 18:37 on the fixed day.
it.each([undefined, 'some day'])('starts this evening when told %s', (initialDate) => {
  render(modal({ initialDate }));
  press('Save');
  expect(calls).toEqual(['save 2025-06-10T18:37', 'next']);
});

it('saves no time that is not offered', () => {
  // Given out of order on purpose: the buttons must be sorted, yet the caller's array must stay as
  // it was. As 10:30 is not on offer, the choice falls on 11:00, the first as given and not the
  // earliest.
  const availableTimes = ['11:00', '09:00'];
  const { rerender } = render(modal({ initialDate: '2025-06-14T10:30', availableTimes }));
  expect(offered()).toEqual(['09:00', '11:00']);
  expect(availableTimes).toEqual(['11:00', '09:00']);
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe('11:00');
  press('Save');
  // The times of another day arrive: the choice moves to one of them.
  rerender(modal({ availableTimes: ['16:00', '15:00'] }));
  press('Save');
  // The move to 11:00 at the start is not reported, but the later one to 16:00 is. The second
  // render has no initial date, and still 14 June is kept.
  expect(calls).toEqual(['save 2025-06-14T11:00', 'next', 'time 14 June 16:00', 'save 2025-06-14T16:00', 'next']);
});

it('offers the other hosts on a day without the chosen one', () => {
  const [noor, ...others] = ['Noor', 'Ada', 'Kenji'].map((firstName) => ({ id: firstName, firstName, photo: '' }));
  // The ids are the first names, so they match these keys. On this day Noor has no times, Ada has
  // one, and Kenji has no entry.
  const day = { preferredHost: noor, allHostTimes: { '2025-06-14': { data: { Noor: [], Ada: ['10:00'] } } } };
  const on = (hosts: (typeof others)[number][]) =>
    modal({ ...day, initialDate: '2025-06-14T10:30', experience: { data: { hosts, pretty_url: 'old-town-0a1b2c3d' } } });

  const { rerender } = render(on([noor!]));
  // With Noor as the sole host there is nobody else to offer, so no message appears.
  expect(screen.queryByText(/is not available/)).toBeNull();
  rerender(on([noor!, ...others]));
  // Kenji is offered although the table says nothing about him: an absent entry is not treated
  // like an empty list.
  expect(screen.getAllByAltText(/^Host/).map((photo) => photo.getAttribute('alt'))).toEqual(['Host Ada', 'Host Kenji']);
  expect(screen.getByText('You can connect with Ada or one other available local host')).toBeTruthy();
  press('Book different local');
  const { pathname, search } = browserHistory.location;
  // The way to the other hosts takes the day along but not the time.
  expect(pathname + search).toBe('/experience/old-town-0a1b2c3d/locals/?date=2025-06-14');
});
