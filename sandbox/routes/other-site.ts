import { Hono } from 'hono';

const page = (
  path: string,
) => `<!doctype html><html lang="en"><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>Tavendi</title><style>body{font:16px/24px system-ui;max-width:32rem;margin:20vh auto;padding:0 1rem;color:#4a4a4a}a{color:#e71575}</style>
<h1>Tavendi's other web site</h1><p><code>${path.replace(/[&<>"]/g, '')}</code> belongs to the product's other web site, which this machine doesn't serve.</p>
<p><a href="/">Back to the program</a></p></html>`;

/** Pages of the product's other web site: the program links to them, so that a click must not end in nothing. */
export const otherSiteRoutes = new Hono().get('*', (c, next) =>
  /^\/(api|cloudinary|sandbox|content|pdfs)\//.test(c.req.path) ? next() : Promise.resolve(c.html(page(c.req.path))),
);
