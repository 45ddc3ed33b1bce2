/*
 * Opens pages while optional fields are cut out of the backend's answers, and checks that a link
 * onward still shows and that no button to retry does. One test is made from each row of the list.
 * The cutting happens in the browser's route, which has to stand before the page is opened, and
 * the backend itself goes on answering in full.
 */
import { expect, test } from '../walk';

/** Pages, fields that the backend may leave out wherever they stand, and what the page then still leads to. */
const LEAST: readonly [path: string, missing: string, link: string][] = [
  ['/experiences/italy/rome/', 'pricing aggregates interlinks seapage otherThingsToDo titleKeys', '/experience/'],
  ['/s/italy/rome/', 'pricing aggregates attributes hosts aggregations created', '/experience/'],
  ['/overview/italy/rome/', 'hosts global top_tours top_second_subcategory_tours content', '/experience/'],
  ['/overview/italy/rome/', 'experiences', '/host/'],
  ['/locals/italy/rome/guides/english/', 'others aggregations personal_title contentSeo', '/host/'],
  ['/online/', 'pricing aggregates', '/experience/'],
  [
    '/experience/cod-fritters-number-37-510261e5/',
    'advertised_price_origin aggregates long_bio hosts lists meetingPoint created',
    '/experience/',
  ],
  ['/host/sanne-visser/', 'long_bio address extraInfo hostPhotos pricing', '/experience/'],
];

for (const [path, missing, link] of LEAST) {
  test(`${path} lives without ${missing}`, async ({ page }) => {
    const names = missing.split(' ');
    await page.route(/\/api\/v[1-3]\//, async (route) => {
      const response = await route.fetch();
      const text = await response.text();
      // JSON.parse calls this for nested values too, and a property for which it returns undefined
      // is left out, so a name disappears at whatever depth it stands.
      const least = (name: string, value: unknown) => (names.includes(name) ? undefined : value);
      // An empty body is passed on as it is, because JSON.parse would throw on it.
      await route.fulfill({ response, body: text && JSON.stringify(JSON.parse(text, least)) });
    });
    await page.goto(path);
    await expect(page.locator(`main a[href*="${link}"]`).first()).toBeVisible();
    await expect(page.getByRole('button', { name: 'Retry' })).toBeHidden();
  });
}
