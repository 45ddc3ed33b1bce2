/*
 * Compares the lower edges of two neighbouring examples, one with an error, which must be equal.
 */
import { expect, test } from '../walk';

test('what stands below a field keeps its place when an error appears', async ({ page }) => {
  await page.goto('/gallery/?only=Inputs');
  const end = async (example: string) => {
    const { y, height } = (await page.getByText(example, { exact: true }).locator('+ div').boundingBox())!;
    return y + height;
  };
  // A font that arrives late could change heights between the two measurements.
  await page.evaluate(() => document.fonts.ready);
  // Side by side in one row
  expect(await end('Input with an error')).toBe(await end('Input: label above on narrow screens only'));
});
