/*
 * Tests two overlays, the one for dates and the one for people, by pressing what a guest would
 * press. Handlers made by note write their names into the shared list of calls, which is compared
 * at the end, so both the number of calls and their order count. The list is emptied before each
 * test.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { beforeEach, expect, it, vi } from 'vitest';
import { Translator } from 'core/i18n/translator';
import { DatePickerOverlay } from 'modules/ui/components/dates/DatePickerOverlay';
import { PeopleSelectorOverlay } from 'modules/search/components/guests/PeopleSelectorOverlay';

const calls: string[] = [];
/**
 * Drops whatever the overlay passes along; only the name is kept.
 */
const note = (name: string) => () => void calls.push(name);
const press = (text: string) => fireEvent.click(screen.getByText(text));

beforeEach(async () => {
  // Replacing the whole body also removes what an earlier test left there, which the text queries
  // would find again.
  document.body.innerHTML = '<div id="reactContainer"></div><div id="overlay-container"></div>';
  calls.length = 0;
  // The tests look for English words such as 'Save', so the language has to be set before anything
  // is rendered.
  await Translator.setLanguageCode('en');
});

it.each([
  { options: { show: true, showNow: true }, offered: ['Now', 'Today', 'Tomorrow'] },
  { options: { show: true, showNow: false }, offered: ['Today', 'Tomorrow'] },
  { options: { show: false, showNow: true }, offered: [] },
])('offers $offered, each answering once', ({ options, offered }) => {
  render(
    <DatePickerOverlay
      startDate={new Date()}
      onSelectDay={note('day')}
      resetDates={note('Reset')}
      showAvailabilityOptions={options}
      onClickNow={note('Now')}
      onClickToday={note('Today')}
      onClickTomorrow={note('Tomorrow')}
      onClose={note('close')}
    />,
  );
  expect(screen.queryAllByRole('radio')).toHaveLength(offered.length);
  for (const text of [...offered, 'Reset', 'Save']) press(text);
  // The press on 'Save' shows up as 'close'. As 'day' is missing from the list, the shortcuts must
  // not report a selected day as well.
  expect(calls).toEqual([...offered, 'Reset', 'close']);
});

it('tells what each of a party pays, and takes 20 people at most', () => {
  vi.stubGlobal('fetch', async () => Response.json({ base: 'EUR', rates: {} }));
  const party = { adults: 18, children: 1 };
  // Writes into the party itself; the overlay sees the new numbers only when it is rendered again
  // with them.
  const change = (adults: number, children: number) => Object.assign(party, { adults, children });
  const pricing = { searchable_price: { 18: 40 }, advertised_price_origin: { amount: { value: 49, centValue: 4900 } } };
  const experience = { is_family_friendly: true, pricing };
  const overlay = () => (
    <PeopleSelectorOverlay {...party} experience={experience} onNumberOfPeopleChanged={change} onClose={note('close')} />
  );
  const { rerender } = render(overlay());
  // The price listed for 18 adults. For 19 there is no entry, and the advertised €49 is expected
  // below.
  expect(screen.getByText('€40')).toBeTruthy();
  const [moreAdults] = document.querySelectorAll('[data-test-id="increaseCounterButton"]');
  for (let step = 0; step < 3; step++) fireEvent.click(moreAdults!);
  rerender(overlay());
  // 19 adults and 1 child make 20, so of the three presses only one may count.
  expect(party).toEqual({ adults: 19, children: 1 });
  expect(screen.getByText('€49')).toBeTruthy();
  press('Save');
  expect(calls).toEqual(['close']);
});
