/*
 * Fills in the profile of a new host from nothing to the last section, then adds, edits and
 * removes licences for another host. In the first test a progress bar counts the finished
 * sections, so its steps depend on their order, and each begins on the overview to which the one
 * before returned. The helpers inside it open a section, find the save button and check the count.
 * Both tests also break the connection to the server on the way, to see that entries survive and
 * that nothing is stored twice.
 */
import { expect, logIn, test } from '../walk';

/** One red pixel. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==',
  'base64',
);
/**
 * Used in the paths of the API, to make one save fail and to read at the end what was stored.
 */
const HOST = 'a0000000-0000-4000-8000-000000000014';

test('a new host completes a profile, and is asked before changes are lost @phone', async ({ page, fail, recover }) => {
  // Triples the time that the test may take.
  test.slow(); // seven forms
  await logIn(page, 'new-host@example.com');
  await page.goto('/host/profile/');
  const progress = page.getByRole('progressbar');
  const back = page.getByRole('button', { name: 'Back', exact: true });
  // Matches the whole name, so 'Save changes' in the question about leaving is not meant.
  const save = page.getByRole('button', { name: /^Save( selection)?$/ });
  const saved = page.getByRole('main').getByText('Your changes have been saved!');
  const dialog = page.getByRole('dialog');
  // Works from the overview of sections alone, so a step has to leave its form before the next one
  // opens.
  const open = (section: string) =>
    page.getByRole('listitem').filter({ hasText: section }).getByRole('link', { name: 'Update now' }).click();
  const isCompletedTo = async (sections: number) => {
    // The attribute is text, hence `String`. The check repeats until the bar has caught up.
    await expect(progress).toHaveAttribute('aria-valuenow', String(sections));
  };
  await isCompletedTo(0);

  await test.step('languages: leaving asks, and a failed save loses nothing', async () => {
    await open('Languages');
    await expect(page.getByLabel('Türkçe (tr)')).toBeVisible();
    // With nothing selected the question is a different one from that about unsaved changes, which
    // comes after the first tick.
    await back.click();
    await expect(dialog).toContainText("you don't have any option selected");
    await dialog.getByRole('button', { name: 'Return to selection' }).click();
    await page.getByLabel('Türkçe (tr)').check();
    await back.click();
    await expect(dialog).toContainText('you have some unsaved changes');
    await page.keyboard.press('Escape');
    await expect(dialog).toBeHidden();
    // Escape means staying: the form is still there, with the choice that was not saved.
    await expect(page.getByLabel('Türkçe (tr)')).toBeChecked();

    await fail({ path: `/api/v1/portfolio/host/${HOST}/languages`, status: 500 });
    await back.click();
    await dialog.getByRole('button', { name: 'Save changes' }).click();
    await expect(dialog).toContainText("Couldn't save details");
    await recover();
    // The dialog stayed open with its message, so the same button can be pressed again.
    await dialog.getByRole('button', { name: 'Save changes' }).click();
    await expect(dialog).toBeHidden();
    await expect(saved).toBeVisible();

    await page.getByLabel('English (en)').check();
    await back.click();
    // English was ticked after the save and is dropped here. The section still counts, through the
    // Turkish that was stored before.
    await dialog.getByRole('button', { name: 'Discard changes' }).click();
    await isCompletedTo(1);
    await expect(page.getByRole('listitem').filter({ hasText: 'Languages' })).toContainText('Currently selected:tr');
  });

  await test.step('basic and contact information', async () => {
    await open('Basic information');
    await expect(page.getByRole('heading', { level: 1 })).toBeFocused(); // the keyboard goes on there
    await page.getByLabel('Date of birth').fill('1990-05-17');
    await page.getByLabel('Gender').selectOption('Female');
    await page.getByLabel('Your personal title').fill('Istanbul from ferry to ferry');
    await page.getByLabel('Your personal description').fill('I grew up between two continents.');
    // The file is given to the input from memory, without a file on disk or the system's file
    // window.
    await page.locator('input[type=file]').setInputFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
    // The button changes its name once the picture is taken in. Saving before that could leave it
    // out.
    await expect(page.getByRole('button', { name: 'Change picture' })).toBeVisible();
    await save.click();
    await expect(saved).toBeVisible();
    await back.click();
    await isCompletedTo(2);

    await open('Contact information');
    await page.getByLabel('Phone number').fill('+902125550184');
    await page.getByLabel('Email address').fill('nowhere');
    await save.click();
    // Checks that the message is tied to the field itself, where a screen reader finds it, and not
    // merely shown nearby.
    await expect(page.getByLabel('Email address')).toHaveAccessibleDescription('Your email is not valid');
    await page.getByLabel('Email address').fill('aylin@example.com');
    await save.click();
    await expect(saved).toBeVisible();
    await back.click();
    await isCompletedTo(3);
  });

  await test.step('transport, expertise and licences', async () => {
    await open('Transportation mode');
    await page.getByLabel('Boat').check();
    // Counts towards the size of the boat, which is found stored as 5 at the end.
    await page.getByTestId('increaseCounterButton').click();
    await page.getByRole('button', { name: 'Add other mode' }).click();
    await page.getByPlaceholder('segway').fill('Ferry');
    await page.keyboard.press('Enter');
    await save.click();
    await page.getByRole('button', { name: 'Exit' }).click();
    await isCompletedTo(4);

    await open('Expertise');
    await page.getByLabel('History tours').check();
    await save.click();
    await expect(saved).toBeVisible();
    await back.click();
    await isCompletedTo(5);

    await open('Licenses');
    // Having no licence is an answer too, and completes the section.
    await page.getByText('No', { exact: true }).click();
    await save.click();
    await page.getByRole('button', { name: 'Exit' }).click();
    await isCompletedTo(6);
  });

  await test.step('hosting hours, by keyboard', async () => {
    await open('Hosting hours');
    await expect(dialog).toContainText('Good to see you here!');
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('ArrowRight');
    await dialog.getByRole('button', { name: "Let's get started" }).click();
    await page.getByLabel('Monday, Start').click();
    await expect(dialog).toContainText('Set start time');
    // Nine steps down lead to 9:00, so the picker starts at hour 0.
    for (let hour = 0; hour < 9; hour++) await page.keyboard.press('ArrowDown');
    await page.keyboard.press('Enter');
    await expect(page.locator('[name=monday-start]')).toHaveValue('9:00');
    await page.keyboard.press('Enter'); // opens the picker again and sends nothing
    await expect(dialog).toContainText('Set start time');
    await page.keyboard.press('Escape');
    await save.click();
    // Monday has a start but no end yet, so nothing can be saved.
    await expect(page.getByText('Please fill in the required fields!')).toBeVisible();

    await page.locator('[name=monday-end]').click();
    // Moves from the hours to the minutes, where one step down is half an hour. From 9:00 to 9:30
    // makes the 0.5 hours per week below.
    await page.keyboard.press('ArrowRight');
    await page.keyboard.press('ArrowDown');
    await dialog.getByRole('button', { name: 'Save' }).click();
    await expect(page.locator('[name=monday-end]')).toHaveValue('9:30');
    await save.click();
    await expect(dialog).toContainText('0.5 hours per week');
    await dialog.getByRole('button', { name: 'Done' }).click();
  });

  await expect(page.getByText('This information will help us match you with fitting experiences.')).toBeVisible();
  // Asks the server, since the page could show a choice that was not stored.
  const stored = await page.request.get(`/api/v1/portfolio/host/${HOST}/transport-modes`);
  // Walking and public transport were not ticked above and are in the list all the same. The typed
  // mode is kept as 'Other', with its name in `what`.
  expect(await stored.json()).toEqual({
    transportModes: [
      { type: 'Walking', size: null, what: null },
      { type: 'PublicTransport', size: null, what: null },
      { type: 'Boat', size: 5, what: null },
      { type: 'Other', size: null, what: 'Ferry' },
    ],
  });
});

test('a host keeps licences with their photos', async ({ page, fail, recover }) => {
  await logIn(page, 'host@example.com');
  await page.goto('/host/profile/license/');
  const dialog = page.getByRole('dialog');
  await page.getByRole('link', { name: 'Add another license' }).click();
  await dialog.getByLabel('License number').fill('RM-2');
  await dialog.locator('input[type=file]').setInputFiles({ name: 'card.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(dialog.getByRole('img', { name: 'Image: 1' })).toBeVisible();

  // The licence is there although its answer is lost, and before its photo fails: no further try makes a second one.
  await page.route('**/license', (route) => route.fetch().then(() => route.abort()), { times: 1 });
  await dialog.getByRole('button', { name: 'Add license' }).click();
  await expect(dialog).toContainText("Couldn't save details");
  // The second try gets as far as the photo and fails there, so the third has just the photo left
  // to send.
  await fail({ path: '*/photo', status: 500 });
  await dialog.getByRole('button', { name: 'Add license' }).click();
  await expect(dialog).toContainText("Couldn't save details");
  await recover();
  await dialog.getByRole('button', { name: 'Add license' }).click();
  await expect(dialog).toBeHidden();
  // A list of texts also fixes the number of headings: a licence stored twice would show up as a
  // fourth.
  await expect(page.getByRole('heading', { name: /^License \d/ })).toHaveText(['License 1', 'License 2', 'License 3']);
  await expect(page.getByRole('listitem').filter({ hasText: 'RM-2' })).not.toContainText('Missing license image');

  await page.getByRole('link', { name: 'Edit options' }).click();
  await dialog.getByLabel('Sail a boat with tourists').check();
  // `dispatchEvent` returns false when a listener prevents the event, which is how a page asks the
  // browser to hold on to unsaved changes.
  expect(await page.evaluate(() => dispatchEvent(new Event('beforeunload', { cancelable: true })))).toBe(false);
  // Not awaited yet: the question appears while going back, so listening has to start first.
  const question = page.waitForEvent('dialog');
  await page.evaluate(() => history.back());
  // Dismissing means staying, so the form is still open with its tick and can be saved.
  await (await question).dismiss();
  await dialog.getByRole('button', { name: 'Save' }).click();
  await expect(dialog).toContainText('Your changes have been saved!');
  await page.keyboard.press('Escape');

  await page.getByRole('link', { name: 'Remove license(s)' }).click();
  await dialog.getByRole('button', { name: 'Yes, remove my licenses' }).click();
  await expect(page.getByRole('heading', { name: 'Do you hold an official' })).toBeVisible();
});
