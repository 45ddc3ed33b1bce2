/*
 * Checks how paths lead to documents and back, which link addresses are let through, and how
 * documents, place pages and previews are read. No request leaves the tests: `serve` puts a table
 * of answers in the place of `fetch` and returns the list of addresses that were asked for. Tests
 * read that list afterwards to check how many requests went out, in which order and with which
 * parameters.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { ContentDocument } from 'core/records/content';
import { serviceSettings } from 'core/settings/services';
import { getArticleByUid } from './cms-service';
import { linkTarget } from './link-target';
import { cmsLinkResolver, uidFromPath } from './links';
import { CmsSliceParser, getLocationPageDocument } from './location-page';
import { initPreview } from './preview';

const document = (type: string, uid: string, data: object = {}): ContentDocument =>
  ({ id: `id-${uid}`, uid, type, lang: 'en-us', data }) as ContentDocument;

/** Answers by what a request's address contains; the first that fits counts. */
function serve(answers: Record<string, object>) {
  // The caller gets this very array, so it goes on filling with each later request.
  const asked: URL[] = [];
  vi.stubGlobal('fetch', async (address: string) => {
    asked.push(new URL(address));
    // `decodeURIComponent` leaves a plus as it is, so pluses become spaces first. Decoding brings
    // back the quotes around names, which keys such as '"late"' rely on.
    const text = decodeURIComponent(address.replaceAll('+', ' '));
    const found = Object.entries(answers).find(([part]) => text.includes(part));
    // When no key fits, the answer has a master ref as well as an empty list, so it can serve as a
    // repository's description and as a search without a hit.
    return Response.json(found?.[1] ?? { refs: [{ ref: 'master', isMasterRef: true }], results: [] });
  });
  return asked;
}

afterEach(() => void vi.unstubAllGlobals());

// Bangkok shows that redirects match the whole path: with the final slash the address is replaced,
// without it the name comes straight from the path. In the last case the split at "/experiences/"
// gives '', 'a' and 'b/', of which the second part counts.
test.each([
  ['/experiences/italy/rome/', 'italy_rome'],
  ['/experiences/italy/rome/tours/walking/', 'italy_rome_tours_walking-tours'],
  ['/experiences/thailand/bangkok/', 'thailand_bangkok_things-to-do'],
  ['/experiences/thailand/bangkok', 'thailand_bangkok'],
  ['/nl/experiences/italy/rome/', 'italy_rome'],
  ['/locals/italy/rome/', 'italy_rome'],
  ['/info/about/', 'about'],
  ['/info/', ''],
  ['/experiences/a/experiences/b/', 'a'],
])('names the texts of %s', (path, uid) => {
  expect(uidFromPath(path)).toBe(uid);
});

// A travel document has a page only as an article or a destination, so the category "draft" falls
// back to the address by id, just like an unknown type.
test.each([
  [document('new-location-page', 'italy_rome'), '/prismic/italy/rome/'],
  [document('info_page', 'about_us'), '/info/about/us/'],
  [document('travel_safely', 'italy', { category: 'destination' }), '/travel-safely/destinations/italy/'],
  [document('travel_safely', 'x', { category: 'draft' }), '/doc/id-x'],
  [document('td_live', 'x'), '/learning-center/preview-article/td_live/x/'],
  [document('course', 'x'), '/doc/id-x'],
])('leads to the page of a document (%#)', (shown, path) => {
  expect(cmsLinkResolver(shown)).toBe(path);
});

// "/info/a:b/" passes because a slash comes before its colon. The line break in the last refused
// address matters, as browsers drop it and would read "javascript:".
test('follows no link that could run something', () => {
  const safe = ['https://a.example/', 'mailto:a@b.example', 'tel:+31', '/info/a:b/', 'rome'];
  expect(safe.map(linkTarget)).toEqual(safe);
  expect(['javascript:alert(1)', ' JAVASCRIPT:x', 'data:text/html,x', 'java\nscript:x'].map(linkTarget)).toEqual(
    Array(4).fill(undefined),
  );
});

// Pair 2 has no address and drops out. Sorted as text, 10 would come before 3; the expected order
// 1, 3, 10 needs numbers.
test('keeps the order and the pairs of links', () => {
  const url = (path: string) => ({ link_type: 'Web' as const, url: path });
  const column = {
    title1: 'One',
    url1: url('/a'),
    title2: 'Two',
    title10: 'Ten',
    url10: url('/c/'),
    title3: 'Three',
    url3: url('/b'),
  };
  const links = { ...document('new-location-links', 'rome'), data: { links: [column] } };
  expect(CmsSliceParser.parseInterlinkingDocument(links).linkColumns).toEqual([
    [
      { title: 'One', url: '/a/' },
      { title: 'Three', url: '/b/' },
      { title: 'Ten', url: '/c/' },
    ],
  ]);
});

// "late" is named first and has to stay first, whichever answer arrives earlier. The web link and
// the whole second list are left out.
test('reads a place with the links of its first list, and nothing of a place that is only alike', async () => {
  const block = (uid: string) => ({ link_type: 'Document', uid });
  const banner = { title: [{ text: 'See it' }], description: [], background: { url: 'x' } };
  const page = document('new-location-page', 'italy_rome', {
    title: [{ text: 'Top' }],
    topitems: [
      { slice_type: 'banner', value: [banner] },
      { slice_type: 'interlink', value: [{ a: block('late'), b: { link_type: 'Web' }, c: block('early') }] },
      { slice_type: 'interlink', value: [{ a: block('other') }] },
    ],
  });
  const links = (title: string) => ({ results: [document('new-location-links', title, { title, links: [] })] });
  serve({ '"late"': links('late'), '"early"': links('early'), '"new-location-page"': { results: [page] } });
  const content = await getLocationPageDocument('italy_rome');
  expect(content).toMatchObject({ documentId: 'id-italy_rome', topThingsTitle: 'Top', topThingsDescription: '' });
  expect(content.topThingsToDo.map(({ title }) => title)).toEqual(['See it']);
  expect(content.interlinking.map(({ title }) => title)).toEqual(['late', 'early']);
  // The stub answers this spelling with the same page, so only the comparison of names in
  // `getLocationPageDocument` makes it count as missing.
  expect(await getLocationPageDocument('Italy_Rome')).toMatchObject({ topThingsToDo: [], articles: [] });
});

test('reads what an editor has left half done', async () => {
  const blocks = [
    { type: 'heading1', text: 'Us' },
    { type: 'paragraph', spans: null },
    { type: 'image', url: 'x' },
  ];
  serve({ '"new"': { results: [{ uid: 'new' }] }, '"about"': { results: [document('info_page', 'about', { title: blocks })] } });
  expect(await getArticleByUid('new', 'en', 'info_page')).toMatchObject({ data: {} });
  const { data } = (await getArticleByUid('about', 'en', 'info_page'))!;
  // Missing text becomes an empty string and `spans` becomes an empty list, so the image block is
  // expected with both.
  expect(data.title).toEqual(blocks.map((block) => ({ text: '', ...block, spans: [] })));
});

test('falls back to English once, and resolves when the service fails', async () => {
  const asked = serve({ 'lang=en-us': { results: [document('info_page', 'about', { description: null })] } });
  expect(await getArticleByUid('about', 'nl', 'info_page')).toEqual(document('info_page', 'about'));
  // Requests without a language, such as one for the refs, are dropped here. What remains shows
  // one try in Dutch and one in English.
  expect(asked.flatMap(({ searchParams }) => searchParams.get('lang') ?? [])).toEqual(['nl-nl', 'en-us']);
  vi.stubGlobal('fetch', () => Promise.reject(new Error('offline')));
  vi.spyOn(console, 'error').mockReturnValue();
  // Null stands for a failed service; a document that exists in neither language would give
  // undefined.
  expect(await getArticleByUid('about', 'en', 'info_page')).toBeNull();
});

test('previews what the service names, and asks nobody else', async () => {
  const token = `${new URL(serviceSettings.articlesContent).origin}/vizavozezidoro/previews/1`;
  const preview = (address: string) => initPreview(new URLSearchParams({ token: address }));
  // "document.id" has to stand before "previews": the token itself contains "previews", so a
  // request that carries it would fit both keys.
  const asked = serve({
    'document.id': { results: [{ ...document('info_page', 'about'), lang: 'de-de' }] },
    previews: { mainDocument: 'id-about' },
  });
  expect(await preview('https://thief.example/vizavozezidoro')).toBe('/');
  expect(await preview('')).toBe('/');
  // These checks come before the valid token, which is the one that may cause requests and set the
  // cookie.
  expect(asked).toEqual([]);
  expect(window.document.cookie).toBe('');
  expect(await preview(token)).toBe('/de/info/about/');
  expect(window.document.cookie).toContain('Prismic-token=');
  await getArticleByUid('about', 'en', 'info_page');
  // The cookie that the preview left behind is read again by `getArticleByUid` and sent as the
  // ref.
  expect(asked.at(-1)!.searchParams.get('ref')).toBe(token);
});
