/*
 * Moves the pin of a map and reads the result from the coordinates shown as text beside it, since
 * these tell where the pin has gone.
 */
import { expect, test } from '../walk';

test('a pin on a map is moved with the mouse and with the arrow keys', async ({ page }) => {
  await page.goto('/gallery/?only=Maps');
  // The parent of the caption bounds the search to this one example.
  const chosen = page.getByText('A place to choose', { exact: true }).locator('..');
  const position = chosen.getByText(/^\d+\.\d+, \d+\.\d+$/);
  const pin = chosen.getByRole('button', { name: /^You can drag the pin/ });
  const read = async () => (await position.innerText()).split(', ').map(Number) as [number, number];

  const [lat, lng] = await read();
  const { x, y } = (await pin.boundingBox())!;
  await page.mouse.move(x + 15, y + 15);
  await page.mouse.down();
  // The pin travels 60 to the right and 40 down: latitude must fall and longitude rise.
  await page.mouse.move(x + 75, y + 55, { steps: 5 });
  await page.mouse.up();
  await expect(position).not.toHaveText(`${lat}, ${lng}`);
  const [south, east] = await read();
  expect([south < lat, east > lng]).toEqual([true, true]);

  // One step to the west lowers the longitude, the second number.
  await pin.press('ArrowLeft');
  await expect.poll(async () => (await read())[1]).toBeLessThan(east);
});
