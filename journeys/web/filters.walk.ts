/*
 * Searches by place, guests, dates and further filters, and compares the address after the
 * choices, because the address holds the whole search: place, tours and the family filter in its
 * path, numbers and dates in its query. The small helpers at the top build locators, which look
 * the element up anew at each use and so stay good when the page changes. Within a test the steps
 * build on one another, so an address contains what earlier steps chose. The last group repeats
 * the matter on a touch screen, where filters open as screens of their own.
 */
import type { Page } from '@playwright/test';
import { addMonths, setDate } from 'date-fns';
import { toDateString } from 'core/time/days';
import { expect, test } from '../walk';

const place = (page: Page) => page.getByTestId('LocationSearchInput');
const bar = (page: Page) => page.getByRole('navigation');
/**
 * Looks inside the navigation alone, so buttons of the same name in a panel or among the results
 * don't count. A name given as a string also matches part of a label: 'Filters' finds 'Filters:
 * 1'.
 */
const button = (page: Page, name: string | RegExp) => bar(page).getByRole('button', { name });

test('a place is found by keyboard, and guests and dates are added: the address says all of it', async ({ page }) => {
  await page.goto('/favorites/');
  await place(page).focus();
  // Typed key by key and misspelt on purpose of the search: Florence must come first all the same.
  await page.keyboard.type('florense');
  await expect(page.getByRole('option').first()).toHaveText('Florence, Italy');
  await place(page).fill('ital');
  await expect(page.getByRole('option', { name: 'Rome' })).toBeVisible();
  // Two steps down and one up come to a single step down, so the way back up is tried as well.
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowDown');
  await page.keyboard.press('ArrowUp');
  await expect(page.getByRole('option', { name: 'Rome' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page).toHaveURL('/s/italy/rome/');
  await expect(place(page)).toHaveValue('Rome, Italy');
  await expect(page.getByRole('heading', { name: 'Top 5 things to do in Rome' })).toBeFocused(); // the keyboard goes on there

  await button(page, '4 Adults').click();
  const people = page.getByTestId('peoplePopover');
  // From 4 adults to 2, and one child added: 3 people. The child also brings `family-friendly`
  // into the path.
  for (const _ of [1, 2]) await people.getByTestId('decreaseCounterButton').first().click();
  await people.getByTestId('increaseCounterButton').last().click();
  await people.getByRole('button', { name: 'Apply' }).click();
  await expect(button(page, '3 People')).toBeVisible();
  await expect(page).toHaveURL('/s/italy/rome/family-friendly/?adults=2&children=1');

  await button(page, 'Date').click();
  const calendar = page.getByTestId('agendaPopover');
  // The month is added before the day is set, so a walk on the 31st still lands on the 12th and
  // 14th of the next month. Both days exist in every month and lie ahead, and the same strings
  // name the cells and stand in the address.
  const [from, to] = [12, 14].map((day) => toDateString(setDate(addMonths(new Date(), 1), day)));
  await calendar.getByRole('gridcell', { name: from }).click();
  await calendar.getByRole('gridcell', { name: to }).click();
  await page.keyboard.press('Escape');
  await expect(calendar).toBeHidden();
  await expect(page).toHaveURL(`/s/italy/rome/family-friendly/?adults=2&children=1&date.from=${from}&date.to=${to}`);
});

test('further filters are added and taken away, and another language shows the same search', async ({ page }) => {
  await page.goto('/s/italy/rome/family-friendly/?adults=2&children=1');

  await button(page, /^Filters/).click();
  const more = page.getByRole('dialog', { name: 'Filters' });
  await expect(more).toBeVisible();
  await page.evaluate(() => new Promise((drawn) => requestIdleCallback(drawn))); // the panel hears the keyboard a moment after it is drawn
  await page.keyboard.press('Enter'); // applies, and doesn't press the button that the focus returns to
  await expect(more).toBeHidden();
  await expect(button(page, /^Filters/)).toBeFocused();
  // The focus is back on the Filters button, so this Enter opens the panel a second time.
  await page.keyboard.press('Enter');
  await more.getByRole('checkbox', { name: 'Food tours' }).check();
  await expect(more).toContainText(/Explore \d+ tours/);
  // A press beside the panel does what it says, and the choice holds beneath.
  await bar(page).getByRole('link', { name: 'Log in' }).click();
  await expect(page.getByTestId('LoginEmail')).toBeVisible();
  await page.keyboard.press('Escape');
  const address = '/s/italy/rome/tours/food-tours/family-friendly/?adults=2&children=1';
  await expect(page).toHaveURL(address);

  // Nobody who looks into the field for places and leaves it again has chosen anything.
  await place(page).click();
  await expect(page.getByRole('option').first()).toBeVisible();
  await page.locator('main').click({ position: { x: 10, y: 400 } });
  await expect(page.getByRole('option')).toHaveCount(0);
  await expect(page).toHaveURL(address);

  await button(page, 'English / EUR').click();
  await page.getByRole('checkbox', { name: 'Deutsch' }).click();
  // The language goes in front and the rest of the address stays as it was. Names on the page are
  // translated, the path is not.
  await expect(page).toHaveURL(`/de${address}`);
  await expect(place(page)).toHaveValue('Rom, Italien');
  // Pressing a filter that is in use takes it away: the tours leave the path while the guests
  // stay.
  await button(page, 'Food-Touren').click();
  await expect(page).toHaveURL('/de/s/italy/rome/family-friendly/?adults=2&children=1');
});

test.describe('on a phone', () => {
  // `tap` throws in a context without `hasTouch`, so these settings are needed for more than the
  // looks.
  test.use({ viewport: { width: 360, height: 740 }, hasTouch: true, isMobile: true });

  test('the filters are screens over the results, which stay where they were', async ({ page }) => {
    await page.goto('/s/italy/rome/');
    await expect(page.getByRole('heading', { name: /Rome/ }).first()).toBeVisible();
    await page.evaluate(() => window.scrollTo(0, 600));
    await button(page, 'Languages').tap();
    await page.getByRole('checkbox', { name: 'Italiano' }).tap();
    // Back leaves the screen without applying: Italiano was ticked, and the address doesn't have
    // it.
    await page.getByRole('button', { name: 'Back' }).tap();
    await expect(page).toHaveURL('/s/italy/rome/');
    // A precision of -1 allows a difference of less than 5 pixels, so anything between 595 and 605
    // will do.
    expect(await page.evaluate(() => window.scrollY)).toBeCloseTo(600, -1);

    await button(page, 'Languages').tap();
    for (const name of ['Deutsch', 'English']) await page.getByRole('checkbox', { name }).tap();
    await page.getByRole('button', { name: 'Apply' }).tap();
    await expect(page).toHaveURL('/s/italy/rome/deutsch/?language[]=english'); // the first one chosen stays first
    // One step back undoes both languages, so applying them may add just one entry to the history.
    await page.goBack();
    await expect(page).toHaveURL('/s/italy/rome/');

    await button(page, 'Filters').tap();
    await page.getByRole('button', { name: 'Food tours' }).tap();
    await page.getByRole('button', { name: /Explore \d+ tours/ }).tap();
    await expect(page).toHaveURL('/s/italy/rome/tours/food-tours/');
    await expect(button(page, 'Filters: 1')).toBeVisible();
    await page.goBack();
    await expect(page).toHaveURL('/s/italy/rome/');
  });

  test('another place is found on a screen of its own, and the menu under the logo', async ({ page }) => {
    await page.goto('/s/italy/rome/');
    await button(page, 'Rome, Italy').tap();
    await page.getByRole('textbox').fill('tusc');
    await page.keyboard.press('Enter');
    // Tuscany becomes a keyword in the query, where Rome had a path of its own. The change of
    // language below has to keep it.
    await expect(page).toHaveURL('/s/?keywords[]=tuscany');

    await button(page, 'menu').tap();
    await expect(page.getByTestId('mobileMenu').getByRole('link', { name: 'Become a host' })).toBeVisible();
    await page.getByRole('combobox', { name: 'Language' }).selectOption('nl');
    await expect(page).toHaveURL('/nl/s/?keywords[]=tuscany');
  });
});
