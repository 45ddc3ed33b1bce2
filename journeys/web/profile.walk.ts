/*
 * Completes a new guest's profile in the card on the messages page, in two steps: the phone
 * number, then a picture. The first attempt at each goes wrong, by an empty field and by a refused
 * upload, and the card must let the guest carry on. At the end the account is read from the
 * backend to see what was really stored.
 */
import { expect, logIn, test } from '../walk';

/** One red pixel. */
const PICTURE = Buffer.from(
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8DwHwAFBQIAX8jx0gAAAABJRU5ErkJggg==',
  'base64',
);

test('a guest completes the profile with a phone number and a picture @phone', async ({ page, fail, recover }) => {
  await logIn(page, 'new-guest@example.com');
  await page.goto('/messages/');
  const card = page.getByTestId('ProfileCompletion');
  const save = card.getByRole('button', { name: 'Save & continue' });
  await save.click();
  await expect(card.getByLabel('Phone number')).toHaveAccessibleDescription('Field is required');
  await card.getByLabel('Country code').selectOption('Germany');
  // Typed the way people in Germany write it. The spaces and the leading 0 go and +49 comes in
  // front, which makes `+4915115550172`.
  await card.getByLabel('Phone number').fill('01511 555 01 72');
  await save.click();

  const choose = card.locator('input[type=file]');
  await expect(card.getByRole('button', { name: 'Upload a photo' })).toBeVisible();
  await fail({ path: '/api/v1/host/photo/signfors3', status: 403 });
  await choose.setInputFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(card.getByText("couldn't be uploaded")).toBeVisible();
  await recover();
  // The same file is chosen again after the failure, and that must start a new upload.
  await choose.setInputFiles({ name: 'me.png', mimeType: 'image/png', buffer: PICTURE });
  await expect(card.locator('img')).toHaveAttribute('src', /uploads/);
  await save.click();
  await expect(card.getByRole('heading', { name: 'All done!' })).toBeVisible();

  // An address alone doesn't tell whether a picture lies behind it. `decode()` rejects if the
  // image can't be loaded or read, so the text comes back only for a real picture.
  const account = (await (await page.request.get('/api/v1/account')).json()) as { phone: string; photo: string };
  expect(account.phone).toBe('+4915115550172');
  expect(
    await page.evaluate(
      (src) =>
        Object.assign(new Image(), { src })
          .decode()
          .then(() => 'a picture'),
      account.photo,
    ),
  ).toBe('a picture');
  await page.reload();
  await expect(page.getByText('No messages!')).toBeVisible();
  await expect(card).toBeHidden();
});
