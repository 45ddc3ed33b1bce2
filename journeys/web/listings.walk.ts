/*
 * Follows a host's list of experiences through its changes: a recommendation is read, declined,
 * joined after a failure and then gone from the list, while an offer of the host's own is
 * unpublished and deleted. The locators are defined once and evaluated anew, so the same ones show
 * first that an entry is there and later that it isn't.
 */
import { expect, logIn, test } from '../walk';

test('a host reads a recommendation, joins it and takes a tour of their own off the market @phone', async ({
  page,
  fail,
  recover,
}) => {
  await logIn(page, 'host@example.com');
  await page.goto('/host/experiences/');
  // Only recommendations are expected to show a minimum price, which tells them from the host's
  // own offers in the same list.
  const recommended = page.getByRole('listitem').filter({ hasText: 'Min. price' });
  const card = recommended.filter({ hasText: 'Inside the Colosseum before it fills' });
  await card.getByRole('link', { name: 'View experience details' }).click();
  await expect(page.getByRole('heading', { name: 'Why host this tour?' })).toBeVisible();

  const join = page.getByRole('dialog', { name: 'join experience' });
  await page.getByRole('link', { name: 'Join experience' }).click();
  await join.getByRole('button', { name: 'Not yet, take me back!' }).click();
  await expect(join).toBeHidden();
  await page.getByRole('link', { name: 'Join experience' }).click();
  // Set without a number of times, so it needs the recover below before the second press can
  // succeed.
  await fail({ path: '/api/v1/portfolio/inventory/*', status: 500 });
  await join.getByRole('button', { name: 'Yes, let’s do it!' }).click();
  await expect(join.getByRole('alert')).toBeVisible();
  await recover();
  await join.getByRole('button', { name: 'Yes, let’s do it!' }).click();
  const joined = page.getByRole('dialog', { name: 'Experience successfully joined!' });
  await joined.getByRole('button', { name: 'close' }).click();
  await expect(page.getByRole('heading', { level: 1, name: 'Inside the Colosseum' })).toBeVisible();

  await page.goBack();
  const own = page.getByRole('listitem').filter({ hasText: 'Supplì at five' });
  await expect(own).toBeVisible();
  await expect(recommended.first()).toBeVisible();
  // Both kinds of entries are awaited first, since a count of zero would also pass on a list that
  // is still loading.
  await expect(card).toHaveCount(0);
  await own.getByRole('button', { name: 'Unpublish' }).click();
  await expect(own.getByRole('button', { name: /^Publish/ })).toBeVisible();
  await own.getByRole('button', { name: 'More options' }).click();
  await page.getByRole('button', { name: 'Delete offer' }).click();
  await expect(own).toHaveCount(0);
  // Asks the server again: the offer has to come back as deleted, not merely be missing from the
  // page.
  await page.reload();
  await page.getByRole('button', { name: 'Show deleted offers' }).click();
  await expect(own).toContainText('Deleted');
});
