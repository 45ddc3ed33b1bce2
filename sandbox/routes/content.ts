import { readFile } from 'node:fs/promises';
import { Hono, type Context } from 'hono';
import { setCookie } from 'hono/cookie';
import { html } from 'hono/html';
import { notFound } from '../answers';
import { documentsOf, REPOSITORY_NAMES, searchDocuments, titleOf, writeDraft } from '../content/repositories';
import { plainPage } from '../page';
import { queryOf } from '../requests';

/** The state of the documents that readers see. */
const PUBLISHED = 'Z-published';

const previewPathOf = (name: string, id: string) => `/content/${name}/previews/${id}`;
const isPreview = (ref: string | null) => !!ref && URL.canParse(ref) && new URL(ref).pathname.includes('/previews/');

/** A title to change, and a look at the page that it then has. */
const desk = (c: Context) =>
  REPOSITORY_NAMES.flatMap((name) => [
    html`<h2>${name}</h2>`,
    ...documentsOf(c, name, true)
      .filter(({ type }) => type !== 'new-location-links')
      .map(
        (document) =>
          html`<form class="row" id="${document.id}" method="post" action="${previewPathOf(name, document.id)}">
            <label>
              ${document.type} ${document.uid} (${document.lang})
              <input name="title" value="${titleOf(document)}" />
            </label>
            <button>Preview</button>
          </form>`,
      ),
  ]);

/** The content service with its two repositories, and the desk at which editors write. */
export const contentRoutes = new Hono()
  .get('/content/', (c) => c.html(plainPage('Editors’ desk', desk(c))))
  // As the real service names the page on which a document is changed.
  .get('/content/:query{documents~[^/]+}/:id', (c) => c.redirect(`/content/#${c.req.param('id')}`))
  .get('/content/toolbar.js', async (c) =>
    c.body(await readFile('sandbox/content/toolbar.js', 'utf8'), 200, { 'Content-Type': 'text/javascript' }),
  )
  .get('/content/:repository/api/v2', (c) =>
    c.json({ refs: [{ id: 'master', ref: PUBLISHED, label: 'Master', isMasterRef: true }] }),
  )
  .get('/content/:repository/api/v2/documents/search', (c) => {
    const ref = queryOf(c).get('ref');
    if (ref !== PUBLISHED && !isPreview(ref)) return notFound(c, 'There is no such state of the documents');
    return c.json(searchDocuments(documentsOf(c, c.req.param('repository'), isPreview(ref)), queryOf(c)));
  })
  .get('/content/:repository/previews/:id', (c) => c.json({ mainDocument: c.req.param('id') }))
  .post('/content/:repository/previews/:id', async (c) => {
    const { repository: name, id } = c.req.param();
    const { title } = await c.req.parseBody();
    writeDraft(c, id, String(title));
    const token = new URL(previewPathOf(name, id), c.req.url).href;
    // Texts about places are read with the service's own cookie, which its toolbar sets.
    if (name === 'places') setCookie(c, 'io.prismic.preview', token);
    return c.redirect(`/prismic/${name === 'places' ? 'preview' : 'previewv2'}?token=${encodeURIComponent(token)}`, 303);
  });
