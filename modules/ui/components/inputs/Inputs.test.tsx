import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, expect, it, vi } from 'vitest';
import { AutoGrowTextArea } from './AutoGrowTextArea';
import { PasswordInput } from './PasswordInput';

afterEach(cleanup);

it('shows a password without sending the form, and keeps what was typed', () => {
  const onSubmit = vi.fn();
  render(
    <form onSubmit={onSubmit}>
      <PasswordInput placeholder="New password" showAsteriks value={7} />
    </form>,
  );
  const field = screen.getByLabelText<HTMLInputElement>('New password *');
  const eye = screen.getByRole('button', { hidden: true });
  fireEvent.change(field, { target: { value: 'secret' } });
  expect([field.type, eye.tabIndex]).toEqual(['password', -1]);
  fireEvent.click(eye);
  expect([field.type, field.value]).toEqual(['text', 'secret']);
  fireEvent.click(eye);
  expect(field.type).toBe('password');
  expect(onSubmit).not.toHaveBeenCalled();
});

it('grows by a row for each change that overflows, and never shrinks', () => {
  render(<AutoGrowTextArea aria-label="Message" />);
  const area = screen.getByRole<HTMLTextAreaElement>('textbox');
  const rows = [300, 300, 100].map((scrollHeight, change) => {
    Object.defineProperties(area, { scrollHeight: { value: scrollHeight, configurable: true }, clientHeight: { value: 192 } });
    fireEvent.change(area, { target: { value: `text ${change}` } });
    return Number(area.rows);
  });
  expect(rows).toEqual([8, 9, 9]);
});
