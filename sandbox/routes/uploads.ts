/*
 * Plays a storage service in the memory of this process. Signing creates an entry with a type and
 * a signature, the PUT fills in its bytes once, and the GET serves them from then on.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { badRequest, forbidden, notFound, notLoggedIn } from '../answers';
import { accountOf } from '../sessions';

interface Upload {
  type: string;
  /** Lets one picture in. */
  signature: string;
  /**
   * Missing until the upload succeeds; once set, the PUT route refuses the address.
   */
  bytes?: Uint8Array<ArrayBuffer>;
}

/** The storage service is one for all worlds: it gets no cookie that would name one. */
const uploads = new Map<string, Upload>();
/**
 * SVG is left out because it can carry scripts: image/png passes, image/svg+xml doesn't.
 */
const PICTURES = /^image\/(?!svg)[\w.+-]+$/;
const LARGEST = 20 * 1024 * 1024;

/** Takes the pictures that people upload, at addresses that the backend hands out. */
export const uploadRoutes = new Hono()
  .on('GET', ['/api/v1/host/photo/signfors3', '/api/v1/photo/signfors3/license'], (c) => {
    if (!accountOf(c)) return notLoggedIn(c);
    const type = c.req.query('s3_object_type') ?? '';
    if (!PICTURES.test(type)) return badRequest(c, 'This is no picture');
    // The id is part of the picture's lasting address, while the signature appears only in
    // signed_request, so knowing where a picture is doesn't allow writing there.
    const [id, signature] = [randomUUID(), randomUUID()];
    uploads.set(id, { type, signature });
    const url = `${new URL(c.req.url).origin}/sandbox/uploads/${id}`;
    return c.json({ signed_request: `${url}?signature=${signature}`, url });
  })
  .put('/sandbox/uploads/:id', async (c) => {
    const upload = uploads.get(c.req.param('id'));
    if (!upload || upload.bytes || c.req.query('signature') !== upload.signature) return forbidden(c);
    if (c.req.header('Content-Type') !== upload.type) return badRequest(c, 'This is not what the address was made for');
    const bytes = new Uint8Array(await c.req.arrayBuffer());
    // A refusal here leaves the entry unfilled, so the same address can be tried again.
    if (bytes.length === 0 || bytes.length > LARGEST) return badRequest(c, 'This picture is empty, or too large');
    upload.bytes = bytes;
    return c.body(null, 200);
  })
  .get('/sandbox/uploads/:id', (c) => {
    const upload = uploads.get(c.req.param('id'));
    if (!upload?.bytes) return notFound(c, 'There is no such picture');
    return c.body(upload.bytes, 200, { 'Content-Type': upload.type, 'X-Content-Type-Options': 'nosniff' });
  });
