/*
 * Renders a page that shows the app in an iframe and steers it from outside. The buttons, the list
 * of places and the link form all produce a piece of JavaScript as text, which `run` evaluates
 * inside the iframe's window, because `owner` and `phone` live there and not on this page. That
 * needs both pages to share an origin, which the frame's relative address ensures. Without an
 * `owner` in the frame, `run` shows an alert instead. In the template, a plain `${` is filled in
 * on the server, while an escaped one is left for the browser.
 */
import { html, raw } from 'hono/html';
import { PLACES } from '../data/places';
import { createTrips, EMMA, GIULIA } from '../trips/seed';

/**
 * Looks the booking up among freshly made seed trips, by its guest and host, so that no id has to
 * be written down here. If the seed has no trip of these two, the result is undefined, and the
 * button's script would carry the word 'undefined' as its id.
 */
const bookingId = () => createTrips().find(({ guestId, hostId }) => guestId === EMMA && hostId === GIULIA)?.id;

/** What the owner of the phone can do, as the script of its button. */
const actions = (): Record<string, string> => ({
  Back: 'owner.pressBack()',
  'Put away': 'owner.putAway()',
  'Take out': 'owner.takeOut()',
  'Wake the app': 'owner.wake()',
  Settings: 'phone.permissions.openSettings()',
  'Message from Giulia': `owner.get('Giulia has written to you', { type: 'message', id: '${GIULIA}' })`,
  'News of a booking': `owner.get('Giulia has confirmed your booking', { type: 'booking', id: '${bookingId()}' })`,
  'A tip for Rome': `owner.get('Ten things to do in Rome', { type: 'search', country: 'Italy', city: 'Rome' })`,
});

/** The app in a frame of a phone's size, with everything beside it that one does with a phone. */
export const panel = () =>
  html`<!doctype html>
    <html lang="en">
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width" />
      <title>The phone and its owner</title>
      <style>
        body {
          display: flex;
          flex-wrap: wrap;
          gap: 32px;
          justify-content: center;
          margin: 32px;
          font: 16px/24px system-ui;
          color: #4a4a4a;
        }
        iframe {
          width: 375px;
          height: 740px;
          border: 8px solid #222;
          border-radius: 32px;
        }
        main {
          display: grid;
          gap: 8px;
          align-content: start;
          width: 260px;
        }
        button,
        select,
        input {
          box-sizing: border-box;
          width: 100%;
          padding: 8px 12px;
          font: inherit;
          border: 1px solid #767676;
          border-radius: 4px;
          background: none;
          text-align: start;
        }
      </style>
      <iframe src="/" title="The app"></iframe>
      <main>
        <h1>The phone</h1>
        ${Object.entries(actions()).map(([label, script]) => html`<button data-script="${script}">${label}</button>`)}
        <label>
          Where it is
          <select onchange="run(\`owner.goTo(\${this.value})\`)">
            ${PLACES.map(({ city, lat, lon }) => html`<option value="${lat}, ${lon}" ${city === 'Amsterdam' ? 'selected' : ''}>${city}</option>`)}
          </select>
        </label>
        <form onsubmit="run(\`owner.follow(\${JSON.stringify(this.link.value)})\`); return false">
          <label>Follow a link <input name="link" value="tavendi://favorites/" /></label>
        </form>
      </main>
      <script>
        ${raw(`const run = (script) => {
          const app = document.querySelector('iframe').contentWindow;
          if (app.owner) app.eval(script);
          else alert('This is the web build. Start the app: BUILD=app npm start');
        };
        for (const button of document.querySelectorAll('[data-script]')) button.onclick = () => run(button.dataset.script);`)};
      </script>
    </html>`;
