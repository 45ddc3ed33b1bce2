/*
 * Wraps a title and ready markup into a complete HTML document that carries its own styles and so
 * needs no other file. The title serves both the browser tab and the heading.
 */
import { html } from 'hono/html';

/**
 * Derived from html, which may also return a promise. Plain strings put into its template are
 * escaped, while results of html go in as markup, hence this type for the content.
 */
type Content = ReturnType<typeof html>;

/** A plain page of somebody else's: of a mailbox, or of a service that people sign in with. */
export const plainPage = (title: string, content: Content | readonly Content[]) =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>${title}</title>
      <style>
        body {
          font: 16px/24px system-ui;
          max-width: 24rem;
          margin: 8vh auto;
          padding: 0 1rem;
          color: #4a4a4a;
        }
        h1 {
          line-height: 1.2;
        }
        a {
          color: #e71575;
        }
        button,
        .row input {
          display: block;
          box-sizing: border-box;
          width: 100%;
          margin: 0.5rem 0;
          padding: 0.75rem;
          font: inherit;
          border: 1px solid #767676;
          border-radius: 4px;
          background: none;
        }
        button {
          cursor: pointer;
        }
        .row {
          display: grid;
          grid-template-columns: 1fr auto;
          gap: 0 0.5rem;
          align-items: end;
        }
      </style>
      <h1>${title}</h1>
      ${content}
    </html>`;
