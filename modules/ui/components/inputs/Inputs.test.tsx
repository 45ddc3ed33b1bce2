/*
 * Tests the password field, the growing text area and the searchable select by firing events at
 * them and reading the page or the recorded calls.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, it, vi } from 'vitest';
import { AutoGrowTextArea } from './AutoGrowTextArea';
import { PasswordInput } from './PasswordInput';
import { SearchableSelect } from './SearchableSelect';

it('shows a password without sending the form, and keeps what was typed', () => {
  const onSubmit = vi.fn();
  // The 7 isn't a string, so `PasswordInput` passes on no value and the field keeps the typed
  // "secret" by itself.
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
    // The test page has no layout, so the heights are set by hand. `scrollHeight` must be
    // configurable to change between rounds; `clientHeight` is given the same 192 each time, which
    // is allowed. 300 overflows 192 and adds a row, 100 doesn't.
    Object.defineProperties(area, { scrollHeight: { value: scrollHeight, configurable: true }, clientHeight: { value: 192 } });
    // The text differs in each round, because React reports no change for an equal value.
    fireEvent.change(area, { target: { value: `text ${change}` } });
    return Number(area.rows);
  });
  expect(rows).toEqual([8, 9, 9]);
});

it('finds a choice by typing, adds it by the keys alone, and takes the last one away again', () => {
  const onChange = vi.fn();
  const options = ['Česko', 'Curaçao', 'Cuba'].map((label) => ({ label, value: label }));
  render(<SearchableSelect isMulti name="places" labelName="Places" options={options} chosen={['Cuba']} onChange={onChange} />);
  const field = screen.getByRole('combobox', { name: 'Places' });
  fireEvent.click(field);
  expect(screen.getAllByRole('option').map(({ textContent }) => textContent)).toEqual(['Česko', 'Curaçao']);
  fireEvent.keyDown(field, { key: 'Backspace' });
  fireEvent.change(field, { target: { value: 'c' } });
  fireEvent.keyDown(field, { key: 'ArrowDown' });
  fireEvent.keyDown(field, { key: 'Enter' });
  fireEvent.change(field, { target: { value: 'ces' } });
  fireEvent.keyDown(field, { key: 'Enter' });
  // `chosen` stays ['Cuba'] throughout, as nothing renders the new list, so each call starts from
  // it. "ces" finds "Česko" despite the accent.
  expect(onChange.mock.calls).toEqual([[[]], [['Cuba', 'Curaçao']], [['Cuba', 'Česko']]]);
  fireEvent.keyDown(field, { key: 'Escape' });
  expect(screen.queryByRole('listbox')).toBeNull();
});
