import { Hono } from 'hono';
import { html } from 'hono/html';

/** The player that other sites put into their pages. It has one film for every place. */
export const playerRoutes = new Hono().get('/sandbox/player/:id', (c) =>
  c.html(
    html`<!doctype html>
      <html lang="en">
        <title>${c.req.param('id')}</title>
        <style>
          body {
            margin: 0;
          }
          video {
            display: block;
            width: 100vw;
            height: 100vh;
            object-fit: cover;
          }
        </style>
        <video
          controls
          loop
          muted
          playsinline
          preload="none"
          poster="/cloudinary/image/upload/w_1280,h_720,c_fill/${c.req.param('id').replace(/^tavendi-/, '')}/header.jpg"
          src="/cloudinary/video/upload/website/brand/film.webm"
        ></video>
      </html>`,
  ),
);
