import { html } from 'hono/html';
import { plainPage } from '../page';
import { OUTCOMES } from './provider';

interface Question {
  method: string;
  bank?: string;
  title: string;
  euros: number;
}

/** The page of a payment provider that lets its visitor decide how things go. */
export function paymentPage({ method, bank, title, euros }: Question) {
  const buttons = Object.entries(OUTCOMES).map(
    ([outcome, text]) => html`<button name="outcome" value="${outcome}">${text}</button>`,
  );
  return plainPage(
    method,
    html`<p>${bank ?? ''}</p>
      <p>${title}</p>
      <p><strong>€${euros.toFixed(2)}</strong></p>
      <form method="post">${buttons}</form>`,
  );
}

/** Phones open the app again by its own address; on this machine the window of the program is still there. */
export const backToAppPage = (path: string) =>
  plainPage('Back to the app', html`<p><a href="tavendi:/${path}">Open Tavendi</a></p>`);
