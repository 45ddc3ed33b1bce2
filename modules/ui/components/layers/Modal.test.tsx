/*
 * Renders the dialog into a bare page and checks its name for screen readers and where the focus
 * goes as it opens and closes.
 */
import { render, screen } from '@testing-library/react';
import { expect, it } from 'vitest';
import { Modal } from './Modal';

it('is named after its heading, also when that comes late or changes', async () => {
  document.body.innerHTML = '<div id="reactContainer"></div><div id="overlay-container"></div>';
  const { rerender } = render(<Modal show>…</Modal>);
  for (const title of ['Your booking', 'Your tour']) {
    rerender(
      <Modal show>
        <h2 key={title}>{title}</h2>
      </Modal>,
    );
    // Waiting is needed: the heading's key makes React put in a new element, and a
    // MutationObserver names the dialog after it only once that is done.
    expect(await screen.findByRole('dialog', { name: title })).toBeTruthy();
  }
});

it('gives the focus back to what opened it, and to the heading of the page where that has gone', () => {
  document.body.innerHTML =
    '<main><h2>Before you go</h2><h1>Rome</h1><button>Open</button></main><div id="overlay-container"></div>';
  const opener = document.querySelector('button')!;
  // The button is removed for good, so that round comes last.
  for (const isGone of [false, true]) {
    opener.focus();
    const { rerender } = render(<Modal show>…</Modal>);
    expect(document.activeElement).toBe(screen.getByRole('dialog'));
    if (isGone) opener.remove();
    rerender(<Modal>…</Modal>);
    expect(document.activeElement).toBe(isGone ? document.querySelector('h2') : opener);
  }
});
