/*
 * Starts searches from the home page and checks what it remembers, where it sends hosts, how it
 * previews content and whether it is accessible. What a visitor does leaves traces that later
 * pages use: a search comes back under another language, a date still holds at an address without
 * one, and a host's wish to stay lasts. The order of the visits within a test is therefore part of
 * what is tested.
 */
import { addDays, format } from 'date-fns';
import { accessibilityFaults } from '../accessibility-faults';
import { expect, logIn, test } from '../walk';

test('leads from a place, days and a party to what there is', async ({ page, fail }) => {
  await fail({ path: '/api/v1/locations/approved', delay: 2500, times: 1 }); // the names of places come late
  await page.goto('/');
  await page.getByRole('combobox', { name: 'Where are you going?' }).fill('rom');
  await page.getByRole('combobox').press('Enter');

  // Counted from today, so the days lie ahead whenever the walk is taken. The same strings name
  // the cells and are expected in the query.
  const [first, last] = [7, 9].map((days) => format(addDays(new Date(), days), 'yyyy-MM-dd'));
  await page.getByTestId('openDatePicker').click();
  for (const name of [first, last]) await page.getByRole('gridcell', { name }).click();
  await page.getByLabel('open groupsize selector').click(); // which applies the days
  await page.getByTestId('increaseCounterButton').last().click();
  await page.getByRole('button', { name: 'Apply' }).click();

  await page.getByTestId('SearchButton').click();
  await expect(page).toHaveURL(/\/s\/italy\/rome\/family-friendly\/\?/);
  // Compares single parameters, so their order is free and others may stand beside them.
  expect(Object.fromEntries(new URL(page.url()).searchParams)).toMatchObject({
    'date.from': first,
    'date.to': last,
    children: '1',
  });
  await expect(page.getByTestId('ExperienceCard').first()).toBeVisible();

  await page.goto('/de/');
  await page.locator('section', { hasText: 'Letzte Suchen' }).getByRole('link', { name: 'Rom, Italien' }).click();
  // The link brings back more than the place: the child's `family-friendly` and the dates are
  // there again.
  await expect(page).toHaveURL(/\/de\/s\/italy\/rome\/family-friendly\/\?.*date\.from/);
});

test('waits with a search for a place until it knows the places', async ({ page, fail }) => {
  await fail({ path: '/api/v1/locations/approved', delay: 2500, times: 1 });
  await page.goto('/');
  await page.getByRole('combobox', { name: 'Where are you going?' }).fill('am'); // not the Amalfi coast, which is known before
  await page.getByTestId('SearchButton').click();
  // The press fell into the 2.5 seconds of waiting. The search has to be held until 'am' can be
  // matched with Amsterdam.
  await expect(page).toHaveURL('/s/the-netherlands/amsterdam/');
});

test('shows whole places on a phone, and says when there is nothing in one @phone', async ({ page, isMobile }) => {
  if (isMobile) {
    await page.goto('/?utm_campaign=autumn&noHostRedirect');
    await page.getByTestId('SearchButton').click();
    // The campaign goes along to the next page, while `noHostRedirect` is dropped.
    await expect(page).toHaveURL(/\/overview\/\?utm_campaign=autumn$/);
  }
  await page.goto('/overview/italy/palermo/');
  await expect(page.getByRole('heading', { name: 'Things to do in Palermo' })).toBeVisible();
  // The page itself loads and shows a heading, so this tag is what says that there is nothing
  // here.
  await expect(page.locator('meta[name="render:status_code"]')).toHaveAttribute('content', '404');
  const florence = page.getByRole('link', { name: 'Florence', exact: true });
  await expect(florence).toHaveAttribute('href', '/overview/italy/florence/');

  // The day that the device remembers may be why.
  await page.goto(`/s/italy/rome/?date.from=${format(addDays(new Date(), 7), 'yyyy-MM-dd')}`);
  await expect(page.getByTestId('ExperienceCard').first()).toBeVisible();
  await page.goto('/overview/italy/palermo/');
  await expect(page.getByText('Nothing available for')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Experiences', exact: true })).toBeVisible();
  await expect(florence).toBeHidden();
  await page.getByRole('button', { name: 'Clear dates' }).click();
  await expect(florence).toBeVisible();
});

test('sends a host home, who may still see what guests see', async ({ page }) => {
  await logIn(page, 'host@example.com');
  await page.goto('/');
  await expect(page).toHaveURL(/\/host\/home\//);
  await page.goto('/?noHostRedirect');
  await expect(page.getByTestId('SearchButton')).toBeVisible();
  // The same address that led to the host's home above now stays, because the visit with
  // `noHostRedirect` is remembered.
  await page.goto('/');
  await expect(page.getByTestId('SearchButton')).toBeVisible();
  // Read once without waiting, so it comes after the button has shown that the page is there.
  expect(new URL(page.url()).pathname).toBe('/');
});

test('shows editors what they have not published yet, and readers what they have', async ({ page }) => {
  const headline = 'Stand in the Colosseum before it fills';
  await page.goto('/content/');
  await page.getByLabel('new-location-page italy_rome (en-us)').fill('Be there before the lions');
  await page.getByRole('button', { name: 'Preview' }).first().click();
  await expect(page).toHaveURL(/\/prismic\/italy\/rome\/$/);
  await expect(page.getByText('1: Be there before the lions')).toBeVisible();
  await page.getByRole('button', { name: 'Leave it' }).click();
  // Leaving the preview brings back the published headline in the same place.
  await expect(page.getByText(`1: ${headline}`)).toBeVisible();
});

test('can be read, named and reached @phone', async ({ page }) => {
  await page.goto('/');
  // Waits for content first: a page that is still empty would have few faults to find.
  await expect(page.getByRole('heading', { name: 'Popular Experiences' })).toBeVisible();
  expect(await accessibilityFaults(page)).toEqual([]);
});
