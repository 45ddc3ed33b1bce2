/*
 * Moves carousels by button and by script, and compares their scroll position with whole steps;
 * the last one also reports its front card as text.
 */
import type { Locator } from '@playwright/test';
import { expect, test } from '../walk';

const scrolled = (list: Locator) => list.evaluate((element) => element.scrollLeft);
/**
 * One card's way is 280 pixels, so two presses must end at 560.
 */
const STEP = 256 + 24;

test('a carousel moves by one card, stops at its ends and tells which card is in front', async ({ page }) => {
  await page.goto('/gallery/?only=Carousel');
  const list = page.locator('#Carousel ul').first();
  const buttons = page.locator('#Carousel').getByRole('button', { name: 'Next' });
  await expect(buttons).toHaveCount(4); // the cards of the fifth fit
  const next = buttons.first();
  const previous = page.getByRole('button', { name: 'Previous' }).first();

  await expect(previous).toBeDisabled();
  // Both presses count, even if the second comes while the list is still moving.
  await next.dblclick();
  await expect.poll(() => scrolled(list)).toBe(2 * STEP);
  await expect(previous).toBeEnabled();
  // The browser stops at the furthest position it can scroll to.
  await list.evaluate((element) => element.scrollTo(9999, 0));
  await expect(next).toBeDisabled();

  const reporting = page.locator('#Carousel ul').last();
  const front = page.getByTestId('CarouselFront');
  // Read once, without polling: this carousel has to stand at its fourth card, 840 pixels along,
  // from the start.
  expect(await scrolled(reporting)).toBe(3 * STEP);
  await buttons.last().click();
  await expect(front).toHaveText('In front: Kyoto');
  await page.getByRole('button', { name: 'Back to the first' }).click();
  expect(await scrolled(reporting)).toBe(0);
});
