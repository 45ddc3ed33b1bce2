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
    expect(await screen.findByRole('dialog', { name: title })).toBeTruthy();
  }
});
